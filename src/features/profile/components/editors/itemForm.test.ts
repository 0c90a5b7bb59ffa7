import type { ProfileItems } from '../../model';
import { buildItem, checkForm, openForm } from './itemForm';
import {
  activityEditor,
  certificateEditor,
  courseEditor,
  educationEditor,
  experienceEditor,
  productEditor,
  projectEditor,
} from './itemKinds';

/** As it goes over the wire. */
const sent = (value: unknown) => JSON.parse(JSON.stringify(value));
const shown = (errors: object) => Object.fromEntries(Object.entries(errors).filter(([, message]) => message));

const experience: ProfileItems['experiences'] = {
  ...{ id: 7, company_id: 3, company_name: 'Lụa Xanh', company_logo: '3.svg', position_name: 'Lập trình viên' },
  ...{ start_month: '03', start_year: '2021', end_month: 'present', end_year: 'present' },
};

test('an item that was only opened goes back as it was, with its months as numbers', () => {
  const form = openForm(experienceEditor.fields, experience);
  expect(form.present).toBe(true);
  expect(sent(buildItem(experienceEditor.fields, form))).toEqual({ ...experience, start_month: 3, start_year: 2021 });
});

test('texts are tidied, and one that was never written stays away', () => {
  const { fields } = projectEditor;
  const form = { ...openForm(fields, { id: 1, team_size: 4 }), project_name: '  Sổ   chi tiêu\n\nmới ', description: '   ' };
  expect(sent(buildItem(fields, form))).toEqual({ id: 1, team_size: '4', project_name: 'Sổ chi tiêu mới', description: '' });
});

test('a certificate without an end never expires, whichever way it is stored', () => {
  const { fields } = certificateEditor;
  for (const end of [{}, { end_month: null, end_year: null }, { end_month: 'present', end_year: 'present' }]) {
    const form = openForm(fields, { title: 'TOEIC', start_month: 3, start_year: 2023, ...end });
    expect(shown(checkForm(fields, form))).toEqual({});
    expect(buildItem(fields, form)).toMatchObject({ end_month: null, end_year: null });
    // The box is taken out again: an end is needed now.
    expect(shown(checkForm(fields, { ...form, present: false }))).toEqual({ end_date: 'Thời gian hết hạn không được để trống' });
  }
});

test('pictures go first, then links, then what the form does not show', () => {
  const [video, link, picture] = [{ type: 'video' as const }, { type: 'link' as const }, { type: 'image' as const }];
  const form = openForm(productEditor.fields, { attachments: [video, link, picture, { ...link, url: '2' }] });
  expect(buildItem(productEditor.fields, form).attachments).toEqual([picture, link, { ...link, url: '2' }, video]);
});

test('a school without a logo keeps empty texts, the user’s own words have none', () => {
  const { fields } = educationEditor;
  const form = openForm(fields, { id: 1, school_name: 'Sông Xanh' });
  expect(buildItem(fields, form)).toMatchObject({ school_logo: '', school_logo_url: '' });
});

const early = 'Thời gian bắt đầu phải sớm hơn thời gian kết thúc';
const month = (start_month: number, end_month: number) => ({ start_month, start_year: 2020, end_month, end_year: 2020 });
test.each([
  [
    'an empty experience',
    experienceEditor,
    {},
    {
      company: 'Tên công ty không được để trống',
      position: 'Vị trí làm việc không được để trống',
      start_date: 'Thời gian làm việc không được để trống',
      end_date: 'Thời gian làm việc không được để trống',
    },
  ],
  ['a course of one month', courseEditor, { name: 'A', organization: 'B', ...month(5, 5) }, {}],
  ['a course that ends first', courseEditor, { name: 'A', organization: 'B', ...month(6, 5) }, { start_date: early, end_date: early }],
  [
    'blanks, and an end that is still to come',
    activityEditor,
    { organization: '  ', position_name: 'A', start_month: 1, start_year: 2020, present: true },
    { organization: 'Tên tổ chức không được để trống' },
  ],
  ['a product with its month as texts', productEditor, { name: 'A', category: 'B', release_month: '3', release_year: '2021' }, {}],
])('the check of %s', (_, { fields }, form, errors) => {
  expect(shown(checkForm(fields, form))).toEqual(errors);
});
