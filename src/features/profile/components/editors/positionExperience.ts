import { ProfessionalProfileExperienceWithPositionType as Type } from '../../professionalCodes';
import type { ExperienceWithPosition } from '../../professionalModel';

/** A position with its years of experience. The current one stands first, earlier ones follow. */
export type Row = ExperienceWithPosition;

export const newRow: Row = { type: Type.PREVIOUS_POSITIONS };

/** The rows that a form starts with: at least the current position and one before. */
export function rowsOf(stored?: Row[] | null): Row[] {
  return stored && stored.length > 1 ? stored : [stored?.[0] ?? { type: Type.CURRENT_POSITION }, newRow];
}

const isBlank = ({ position_name, experience }: Row) => !position_name && !experience;

/** What was typed before the stored rows came: a current position stays, earlier ones follow the stored ones. */
export function joined([storedCurrent, ...stored]: Row[], [typedCurrent, ...typed]: Row[]): Row[] {
  const earlier = [...stored, ...typed].filter(row => !isBlank(row));
  return [isBlank(typedCurrent) ? storedCurrent : typedCurrent, ...(earlier.length ? earlier : [newRow])];
}

export function checkRow({ position_name, experience }: Row, index: number) {
  if (position_name && experience) return undefined;
  if (index === 0) return 'Vui lòng nhập vị trí và số năm kinh nghiệm của bạn';
  if (position_name) return 'Vui lòng nhập số năm kinh nghiệm';
  return experience ? 'Vui lòng nhập vị trí làm việc' : undefined;
}
