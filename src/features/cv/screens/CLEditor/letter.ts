import type { CLDocument, CLStructure } from '#/features/upload-cv/model';
import { configs } from '#/services/configs';
import { layoutOf } from '../../documents';
import type { CVLayout } from '../../model';
import type { CLState } from '../../state/clState';

/** The blocks that a letter can have. `name` is for messages, whatever the letter's language. */
export const letterBlocks = {
  profile: { icon: 'icon-personal-information', screen: 'CLProfile', name: 'Thông tin liên hệ' },
  receiver: { icon: 'icon-profile', screen: 'CLReceiver', name: 'Thông tin người nhận' },
  content: { icon: 'icon-text', screen: 'CLContent', name: 'Nội dung thư' },
} as const;
export type CLBlockKey = keyof typeof letterBlocks;
const isKnown = (block: string): block is CLBlockKey => Object.hasOwn(letterBlocks, block);

type Letter = { cvoData: CLDocument; clStructure: Partial<CLStructure> };

const masterGroups = ({ clStructure }: Letter) =>
  (clStructure.template?.masterLayout?.groups ?? []).map(group => ({ ...group, blocks: group.blocks ?? [] }));
const shownBlocks = ({ cvoData, clStructure }: Letter) => Object.values(cvoData.layout ?? layoutOf(clStructure.initialData ?? {})).flat();

export type CLBlockRow = { block: CLBlockKey; fixed: boolean; show: boolean };

/** The blocks of the template, whether the letter shows them or not. */
export function blockRows(letter: Letter): CLBlockRow[] {
  const shown = shownBlocks(letter);
  return masterGroups(letter).flatMap(({ blocks, fixed = false }) =>
    blocks.filter(isKnown).map(block => ({ block, fixed, show: shown.includes(block) })),
  );
}

/** The layout with the block shown or hidden. Each block stands in the group that the template gives it. */
export function toggled(letter: Letter, block: CLBlockKey): CVLayout {
  const shown = new Set(shownBlocks(letter));
  if (!shown.delete(block)) shown.add(block);
  const groups = masterGroups(letter).map(({ name, blocks }) => [name, blocks.filter(other => shown.has(other))] as const);
  return Object.fromEntries(groups.filter(([, blocks]) => blocks.length > 0));
}

export const isFilled = ({ cvoData }: Pick<Letter, 'cvoData'>, block: CLBlockKey) => Object.keys(cvoData[block] ?? {}).length > 0;

type Problem = { message: string; block?: CLBlockKey };

/** The first thing that keeps the letter from being saved. */
export function problemOf(letter: Letter & Pick<CLState, 'clActionType'>): Problem | undefined {
  const { profile, global, layout = {} } = letter.cvoData;
  if (!profile) return { message: 'Đã có lỗi xảy ra, vui lòng thử lại sau' };
  if (!global?.cv_title?.trim()) return { message: 'Vui lòng điền tiêu đề Cover letter!' };
  if (!profile.fullname || !profile.address || !profile.email || !profile.phone)
    return {
      message: 'Vui lòng điền tối thiểu các thông tin về: Họ tên, địa chỉ, email và số điện thoại trong mục Thông tin liên hệ',
      block: 'profile',
    };
  // What is missing furthest down is told first.
  const block = Object.values(layout)
    .reverse()
    .flat()
    .filter(isKnown)
    .find(shown => !isFilled(letter, shown));
  if (!block) return undefined;
  const verb = letter.clActionType === configs.cvActionType.EDIT ? 'sửa' : 'tạo';
  return { message: `Vui lòng điền đầy đủ thông tin ở mục "${letterBlocks[block].name}" để có thể ${verb} CV`, block };
}
