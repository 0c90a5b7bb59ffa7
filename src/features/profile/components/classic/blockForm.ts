import type { TextInputProps } from 'react-native';
import { isValidDuration } from '#/services/utilities/time';
import { type AnyItem, monthOf, type TextName } from '../editors/itemForm';

// What the classic forms ask for, how they check it and what they save of it.

type Words = { label: string; placeholder: string /** Asks for the value; without it the field may stay empty. */; missing?: string };
type TextField<Name> = Words & {
  kind: 'text';
  name: Name;
  keyboardType?: TextInputProps['keyboardType'];
  /** Blanks count as a text. */
  takesBlanks?: boolean;
};
export type PickField = Words & { kind: 'company' | 'school' | 'position' | 'major' };
export type MonthField = {
  of: 'start' | 'end' | 'release';
  caption?: string;
  /** In place of the month while there is none */
  text: string;
  missing?: string;
};
export type MonthsField = {
  kind: 'months';
  label: string;
  months: MonthField[];
  /** The box for an item without an end, and how such an end is stored. */
  ongoing?: { label: string; stored: 'present' | null };
};
export type BlockField<Name = TextName<AnyItem>> = TextField<Name> | PickField | MonthsField;
export type AttachmentWords = {
  hint: string;
  /** The placeholder for an address */
  link?: string;
  /** The placeholder for the address of a film, where films are taken too */
  video?: string;
  /** Shows the first one alone; a new photo takes its place. */
  isSingle?: boolean;
};
export type BlockFormKind<Field = BlockField> = {
  fields: Field[];
  /** The placeholder of the description */
  description?: string;
  attachments?: AttachmentWords;
};

/** The field that holds the name of what was picked. */
export const namesOfPicks = { company: 'company_name', school: 'school_name', position: 'position_name', major: 'title' } as const;

/** Whether an opened item goes on, in the way that its section stores that. */
export function isOngoing(fields: BlockField[], { end_month, end_year }: AnyItem) {
  const ongoing = fields.find(field => field.kind === 'months')?.ongoing;
  if (!ongoing) return false;
  return [end_month, end_year].includes('present') || (ongoing.stored === null && !end_month);
}

/** The first thing that is wrong, in the order of the fields. */
export function faultOf(fields: BlockField[], item: AnyItem, goesOn: boolean) {
  for (const field of fields) {
    const fault = field.kind === 'months' ? faultOfMonths(field, item, goesOn) : faultOfText(field, item);
    if (fault) return fault;
  }
  return undefined;
}

function faultOfText(field: TextField<TextName<AnyItem>> | PickField, item: AnyItem) {
  const value = String(item[field.kind === 'text' ? field.name : namesOfPicks[field.kind]] ?? '');
  return (field.kind === 'text' && field.takesBlanks ? value : value.trim()) ? undefined : field.missing;
}

function faultOfMonths({ months }: MonthsField, item: AnyItem, goesOn: boolean) {
  const missing = months.find(
    ({ of, missing }) => missing && !(of === 'end' && goesOn) && !monthOf(item[`${of}_month`], item[`${of}_year`]),
  );
  if (missing) return missing.missing;
  const { start_month, start_year, end_month, end_year } = item;
  return isValidDuration(start_month, start_year, end_month, end_year) ? undefined : 'Thời gian bắt đầu phải trước thời gian kết thúc';
}

/** The item as it is saved: what the form asks for, as it was typed, and nothing else. */
export const savedItem = ({ fields, ...form }: BlockFormKind, item: AnyItem, goesOn: boolean): AnyItem => ({
  ...Object.assign({}, ...fields.map(field => valuesOf(field, item, goesOn))),
  ...(form.description && { description: item.description ?? '' }),
  ...(form.attachments && { attachments: item.attachments ?? [] }),
});

function valuesOf(field: BlockField, item: AnyItem, goesOn: boolean): AnyItem {
  if (field.kind === 'text') return { [field.name]: String(item[field.name] ?? '') };
  if (field.kind === 'company') return { id: item.id ?? null, company_id: item.company_id, company_name: item.company_name };
  if (field.kind === 'school') return { id: item.id, school_id: item.school_id, school_name: item.school_name };
  if (field.kind !== 'months') return { [namesOfPicks[field.kind]]: item[namesOfPicks[field.kind]] ?? '' };
  const { start_month = null, start_year = null, end_month = null, end_year = null, release_month, release_year } = item;
  if (field.months[0].of === 'release') return { release_month, release_year };
  const { stored } = field.ongoing ?? {};
  return { start_month, start_year, ...(goesOn ? { end_month: stored, end_year: stored } : { end_month, end_year }) };
}
