import { isCVBlock } from '../../blockScreens';
import { CVBlockKeys, type CVDocument } from '../../model';

/** Blocks that the CV shows and that say nothing yet, and the contact block when nobody could answer. */
export function emptyBlocks({ layout, ...cvoData }: CVDocument): string[] {
  const { address, email, fullname, phone } = cvoData.profile ?? {};
  const isReachable = address && email && fullname && phone;
  const shown = Object.values(layout ?? {}).flatMap(names => names ?? []);
  const empty = shown.filter(isCVBlock).filter(name => !Object.keys(cvoData[name] ?? {}).length);
  return isReachable ? empty : [CVBlockKeys.profile, ...empty];
}
