import { isCVBlock, screenOfBlock } from './blockScreens';
import { language } from './language';
import { type CVBlockKey, CVBlockKeys, type CVDocument, type CVLayout } from './model';
import type { CVState } from './state/cvState';

export type LayoutBlock = { name: string; title: string; screen?: ReturnType<typeof screenOfBlock> };
/** The blocks of each group, in their order. Those of a fixed group cannot be moved. */
export type LayoutView = Record<string, { blocks: LayoutBlock[]; fixed?: boolean }>;
type CV = Pick<CVState, 'cvoData' | 'cvStructure' | 'lang'>;

const masterOf = ({ cvStructure }: CV) => cvStructure.template?.masterLayout;
const fixedText = (name: string, { lang }: CV) => language[lang][`block.${name}`] ?? '';
const storedTitle = (name: string, { cvoData }: CV) => (isCVBlock(name) ? cvoData[`${name}_meta`]?.blocktitle : undefined);

export function layoutBlock(name: string, cv: CV): LayoutBlock {
  const isFixed = masterOf(cv)?.fixed_title_blocks?.includes(name);
  return { name, title: (!isFixed && storedTitle(name, cv)) || fixedText(name, cv), screen: screenOfBlock(name) };
}

/** What the CV shows. */
export function layoutView(cv: CV): LayoutView {
  const groups = masterOf(cv)?.groups ?? [];
  return Object.fromEntries(
    Object.entries(cv.cvoData.layout ?? {}).map(([group, names]) => [
      group,
      { blocks: (names ?? []).map(name => layoutBlock(name, cv)), fixed: groups.find(({ name }) => name === group)?.fixed },
    ]),
  );
}

/** All that its template can show. */
export const masterView = (cv: CV): LayoutView =>
  Object.fromEntries(
    (masterOf(cv)?.groups ?? []).map(({ name, blocks, fixed }) => [
      name,
      { blocks: (blocks ?? []).map(block => layoutBlock(block, cv)), fixed },
    ]),
  );

/** Blocks without a title of their own, with the one they should get. A language may have none for a block. */
export function missingTitles(cv: CV) {
  const views = [layoutView(cv), masterView(cv)].flatMap(view => Object.values(view));
  const names = new Set([CVBlockKeys.profile, ...views.flatMap(({ blocks }) => blocks.map(({ name }) => name))]);
  return [...names].filter(isCVBlock).flatMap(name => {
    const blocktitle = fixedText(name, cv);
    return blocktitle && !storedTitle(name, cv) ? [{ key: `${name}_meta` as const, value: { blocktitle } }] : [];
  });
}

/** Leaves out the titles that nobody has chosen, whatever their language. */
export function withoutDefaultTitles(cvoData: CVDocument): CVDocument {
  const isDefault = (name: CVBlockKey, title?: string) => Object.values(language).some(texts => texts[`block.${name}`] === title);
  const defaults = Object.values(CVBlockKeys).filter(name => isDefault(name, cvoData[`${name}_meta`]?.blocktitle));
  return { ...cvoData, ...Object.fromEntries(defaults.map(name => [`${name}_meta`, undefined])) };
}

/** A view as the document holds it. */
export const writtenLayout = (view: LayoutView): CVLayout =>
  Object.fromEntries(Object.entries(view).map(([group, { blocks }]) => [group, blocks.map(({ name }) => name)]));

/** Where the groups stand on the screen. Others are not drawn. */
export const sections = {
  top: ['header', 'top', 'center'],
  columns: [
    ['top_left', 'col_left', 'left', 'bottom_left'],
    ['middle', 'main', 'content'],
    ['top_right', 'col_right', 'right', 'bottom_right'],
  ],
  bottom: ['content_bottom', 'footer'],
};
const drawnGroups = [sections.top, ...sections.columns, sections.bottom].flat();

export const showsContact = (view: LayoutView) =>
  drawnGroups.some(group => view[group]?.blocks.some(({ name }) => name === CVBlockKeys.profile));
