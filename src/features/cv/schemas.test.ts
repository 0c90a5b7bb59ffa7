import type { Schema, ValidationError } from 'yup';
import type { CVBlockKey, CVDocument } from './model';
import { isBlockValid, VALIDATOR_OF_BLOCK, validateCLReceiver, validateExperience, validateProject } from './schemas';

const text = (length: number) => 'a'.repeat(length);
const contact = { fullname: 'Minh Anh', address: 'Hà Nội', phone: '0912000111', email: 'a_b@velka.example' };
const project = Object.fromEntries(Object.keys(validateProject.fields).map(name => [name, 'x']));

const messagesOf = (schema: Schema, record: object) =>
  schema.validate(record, { abortEarly: false }).then(
    () => [],
    ({ errors }: ValidationError) => errors,
  );

test.each<[CVBlockKey, object, ...messages: string[]]>([
  ['profile', contact],
  ['profile', { ...contact, fullname: ' ', phone: '0912' }],
  [
    'profile',
    {},
    'Tên không được để trống',
    'Địa chỉ không được để trống',
    'Số điện thoại không được để trống',
    'Email không được để trống',
  ],
  ['profile', { ...contact, fullname: text(65) }, 'Tên quá dài, vui lòng nhập tên không quá 64 ký tự'],
  ['profile', { ...contact, address: text(1025) }, 'Vượt quá số lượng ký tự cho phép (1025 / 1024)'],
  ['profile', { ...contact, phone: '+84 1' }, 'Số điện thoại không đúng định dạng'],
  ['profile', { ...contact, phone: `-${text(256)}` }, 'Số điện thoại không đúng định dạng', 'Vượt quá số lượng ký tự cho phép (257 / 256)'],
  ['profile', { ...contact, email: 'a@b' }, 'Định dạng email không hợp lệ'],
  ['experience', { company: '  ' }, 'Vui lòng điền tên công ty'],
  ['experience', { company: ` ${text(512)} ` }],
  ['experience', { company: ` ${text(513)} ` }, 'Vượt quá số lượng ký tự cho phép (513 / 512)'],
  ['skillgroup', { area: text(1025) }, 'Quá số lượng ký tự cho phép (1025 / 1024)'],
  ['research_experience', { organization: text(513) }, 'Quá số lượng ký tự cho phép (513 / 512)'],
  ['project', project],
  ['project', { ...project, team_size: 4, start: text(129) }, 'Vượt quá số lượng ký tự cho phép (128)'],
  ['skillrate', { title: null }, 'Tên kỹ năng không được để trống'],
])('%s, case %#', async (block, record, ...messages) => {
  expect(await messagesOf(VALIDATOR_OF_BLOCK[block], record)).toEqual(messages);
});

test('what a letter need not say may be missing', async () => {
  expect(await validateCLReceiver.validate({ fullname: null, company: 'Sao Mai' })).toEqual({ fullname: '', company: 'Sao Mai' });
});

test('a form gets trimmed texts and every field it does not know', async () => {
  const item = { company: ' Lụa Xanh ', rate: 3, id: 7 };
  expect(await validateExperience.validate(item)).toEqual({ company: 'Lụa Xanh', rate: 3, id: 7 });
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
  expect(isBlockValid(block, cvoData)).toBe(isValid);
});
