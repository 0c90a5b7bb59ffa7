import type { TextInputProps } from 'react-native';
import { trimAndRemoveMultipleSpace } from '#/services/utilities/text';
import type { ProfileAttachment, ProfileItems, ProfileMoment, ProfileSection } from '../../model';

/** Whatever section it is of, an item's fields mean the same. */
export type AnyItem = ProfileItems['educations'] &
  ProfileItems['experiences'] &
  ProfileItems['certificates'] &
  ProfileItems['awards'] &
  ProfileItems['skills'] &
  ProfileItems['courses'] &
  ProfileItems['projects'] &
  ProfileItems['products'] &
  ProfileItems['social_activities'];

/** The item as the form stands. While it goes on (`present`), its last end is kept for the case that it does not. */
export type ProfileItemForm = AnyItem & { present?: boolean };
/** Messages by field; dates under `start_date` and `end_date`. */
export type ProfileItemFormErrors = { [field: string]: string | undefined };

/** The fields that hold a text */
export type TextName<Item> = { [Name in keyof Item]-?: string extends Item[Name] ? Name : never }[keyof Item];
type Words = { label: string; placeholder: string /** Says that it must be filled in. */; missing?: string };
type TextField<Name> = Words & {
  kind: 'text';
  name: Name;
  keyboardType?: TextInputProps['keyboardType'];
  /** Goes to the server without any tidying. */
  asTyped?: boolean;
  /** Only members of the Plyx edition see it. */
  forMembers?: boolean;
};
export type PickField = Words & { kind: 'company' | 'position' | 'school' | 'major' | 'organization' };
export type PeriodField = {
  kind: 'period';
  label: string;
  start?: string;
  end?: string;
  missing: string;
  missingEnd?: string;
  /** The box for an item without an end, and how such an end is stored. */
  ongoing?: { label: string; stored: 'present' | null };
};
export type ReleaseField = Words & { kind: 'release' };
type DescriptionField = { kind: 'description'; placeholder: string };
export type ItemField<Name = TextName<AnyItem>> = TextField<Name> | PickField | PeriodField | ReleaseField | DescriptionField;

/** What tells the editor of a section from the others. */
export type ItemEditorKind<Section = ProfileSection, Field = ItemField> = {
  section: Section;
  /** What one item is called inside titles and messages */
  noun: string;
  fields: Field[];
  hasAttachments?: boolean;
};
export type ItemEditorOf<Section extends ProfileSection> = ItemEditorKind<
  Section,
  ItemField<TextName<ProfileItems[Section]> & TextName<AnyItem>>
>;

const numberOf = (value?: ProfileMoment) => Number.parseInt(String(value), 10) || undefined;

/** The first day of a month, when there is one. */
export function monthOf(month?: ProfileMoment, year?: ProfileMoment) {
  const [wholeMonth, wholeYear] = [numberOf(month), numberOf(year)];
  return wholeMonth && wholeYear ? new Date(wholeYear, wholeMonth - 1) : undefined;
}

const periodOf = (fields: ItemField[]) => fields.find(field => field.kind === 'period');

export function openForm(fields: ItemField[], item?: AnyItem): ProfileItemForm {
  if (!item) return {};
  const { end_month = null } = item;
  const ongoing = periodOf(fields)?.ongoing;
  return {
    ...item,
    // Schools come with a text for the logo, an empty one if need be.
    ...(item.school_name && { school_logo: item.school_logo ?? '', school_logo_url: item.school_logo_url ?? '' }),
    present: ongoing !== undefined && (end_month === 'present' || end_month === ongoing.stored),
  };
}

export function checkForm(fields: ItemField[], form: ProfileItemForm): ProfileItemFormErrors {
  return Object.fromEntries(fields.flatMap(field => Object.entries(check(field, form))));
}

function check(field: ItemField, form: ProfileItemForm): ProfileItemFormErrors {
  if (field.kind === 'description') return {};
  if (field.kind === 'period') return checkPeriod(field, form);
  const { missing } = field;
  if (field.kind === 'release') return monthOf(form.release_month, form.release_year) ? {} : { release_date: missing };
  const [name, value] = field.kind === 'text' ? [field.name, form[field.name]] : [field.kind, form[namesOfPicks[field.kind]]];
  return String(value ?? '').trim() ? {} : { [name]: missing };
}

/** The field that holds the name of what was picked. */
export const namesOfPicks = {
  company: 'company_name',
  position: 'position_name',
  school: 'school_name',
  major: 'title',
  organization: 'organization',
} as const;

function checkPeriod({ missing, missingEnd = missing }: PeriodField, form: ProfileItemForm): ProfileItemFormErrors {
  const start = monthOf(form.start_month, form.start_year);
  const end = monthOf(form.end_month, form.end_year);
  if (start && end && start > end && !form.present) {
    const message = 'Thời gian bắt đầu phải sớm hơn thời gian kết thúc';
    return { start_date: message, end_date: message };
  }
  return { start_date: start ? undefined : missing, end_date: end || form.present ? undefined : missingEnd };
}

/** The item as it is saved: fields that the form does not show stay as they were loaded. */
export function buildItem(fields: ItemField[], { present, ...form }: ProfileItemForm): AnyItem {
  let item: AnyItem = form;
  for (const field of fields) item = { ...item, ...valuesOf(field, form, present) };
  return item.attachments ? { ...item, attachments: inOrder(item.attachments) } : item;
}

function valuesOf(field: ItemField, form: AnyItem, present?: boolean): AnyItem {
  const { start_month, start_year, end_month, end_year, release_month, release_year } = form;
  if (field.kind === 'release') return { release_month: numberOf(release_month), release_year: numberOf(release_year) };
  if (field.kind === 'period') {
    const start = { start_month: numberOf(start_month), start_year: numberOf(start_year) };
    if (present && field.ongoing) return { ...start, end_month: field.ongoing.stored, end_year: field.ongoing.stored };
    return { ...start, end_month: numberOf(end_month), end_year: numberOf(end_year) };
  }
  if (field.kind === 'position' || field.kind === 'major' || (field.kind === 'text' && field.asTyped)) return {};
  const name = field.kind === 'text' ? field.name : field.kind === 'description' ? field.kind : namesOfPicks[field.kind];
  const value = form[name];
  return { [name]: value == null ? undefined : trimAndRemoveMultipleSpace(String(value)) };
}

/** Pictures, then links, then what the forms do not show. */
export const inOrder = (attachments: ProfileAttachment[]) => [
  ...attachments.filter(({ type }) => type === 'image'),
  ...attachments.filter(({ type }) => type === 'link'),
  ...attachments.filter(({ type }) => type !== 'image' && type !== 'link'),
];
