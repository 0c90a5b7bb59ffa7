import type { Schema, ValidationError } from 'yup';
import type { CVDocument } from './model';
import * as schemas from './schemas';

const text = (length: number) => 'a'.repeat(length);
const contact = { fullname: 'Minh Anh', address: 'Hà Nội', phone: '0912000111', email: 'a_b@velka.example' };
const project = Object.fromEntries(Object.keys(schemas.validateProject.fields).map(name => [name, 'x']));

const messagesOf = (schema: Schema, record: object) =>
  schema.validate(record, { abortEarly: false }).then(
    () => [],
    ({ errors }: ValidationError) => errors,
  );

test.each<[keyof typeof schemas, object, ...messages: string[]]>([
  ['validateProfileInfo', contact],
  ['validateProfileInfo', { ...contact, fullname: ' ', phone: '0912' }],
  [
    'validateProfileInfo',
    {},
    'Tên không được để trống',
    'Địa chỉ không được để trống',
    'Số điện thoại không được để trống',
    'Email không được để trống',
  ],
  ['validateProfileInfo', { ...contact, fullname: text(65) }, 'Tên quá dài, vui lòng nhập tên không quá 64 ký tự'],
  ['validateProfileInfo', { ...contact, address: text(1025) }, 'Vượt quá số lượng ký tự cho phép (1025 / 1024)'],
  ['validateProfileInfo', { ...contact, phone: '+84 1' }, 'Số điện thoại không đúng định dạng'],
  [
    'validateProfileInfo',
    { ...contact, phone: `-${text(256)}` },
    'Số điện thoại không đúng định dạng',
    'Vượt quá số lượng ký tự cho phép (257 / 256)',
  ],
  ['validateProfileInfo', { ...contact, email: 'a@b' }, 'Định dạng email không hợp lệ'],
  ['validateExperience', { company: '  ' }, 'Vui lòng điền tên công ty'],
  ['validateExperience', { company: ` ${text(512)} ` }],
  ['validateExperience', { company: ` ${text(513)} ` }, 'Vượt quá số lượng ký tự cho phép (513 / 512)'],
  ['validateSkillGroup', { area: text(1025) }, 'Quá số lượng ký tự cho phép (1025 / 1024)'],
  ['validateResearchExperience', { organization: text(513) }, 'Quá số lượng ký tự cho phép (513 / 512)'],
  ['validateProject', project],
  ['validateProject', { ...project, team_size: 4, start: text(129) }, 'Vượt quá số lượng ký tự cho phép (128)'],
  ['validateSkillRate', { title: null }, 'Tên kỹ năng không được để trống'],
])('%s of %j', async (name, record, ...messages) => {
  const schema = schemas[name];
  if (!('validate' in schema)) throw new Error(`${name} is no schema`);
  expect(await messagesOf(schema, record)).toEqual(messages);
});

test('a form gets trimmed texts and every field it does not know', async () => {
  const item = { company: ' Lụa Xanh ', rate: 3, id: 7 };
  expect(await schemas.validateExperience.validate(item)).toEqual({ company: 'Lụa Xanh', rate: 3, id: 7 });
});

test.each<[block: string, cvoData: CVDocument, isValid: boolean]>([
  ['experience', { experience: [{ company: 'A' }, { company: 'B' }] }, true],
  ['experience', { experience: [{ company: 'A' }, { company: '' }] }, false],
  ['experience', { experience: [] }, false],
  ['experience', {}, false],
  ['objective', {}, false],
  ['objective', { objective: { objective: '<p>A</p>' } }, true],
  ['toString', {}, true],
])('block %s in %j: %s', (block, cvoData, isValid) => {
  expect(schemas.isBlockValid(block, cvoData)).toBe(isValid);
});
