import type { CLDocument } from '#/features/upload-cv/model';
import { blockRows, problemOf, toggled } from './letter';

const clStructure = {
  template: {
    ...{ name: 'thu_tay', title: 'Thư tay', lang: 'vi' as const },
    masterLayout: {
      groups: [
        { name: 'header', blocks: ['profile'], fixed: true },
        { name: 'main', blocks: ['receiver', 'content', 'signature'] },
      ],
    },
  },
};
const profile = { fullname: 'Minh Anh', address: 'Hà Nội', email: 'a@b.vn', phone: '0912345678' };
const letter = (cvoData: CLDocument, clActionType = 'create') => ({
  clStructure,
  clActionType,
  cvoData: { global: { cv_title: 'Thư' }, profile, ...cvoData },
});

test('a block that is hidden and shown again returns to its place, and takes no other with it', () => {
  const layout = { aside: ['content', 'receiver'], main: ['signature'] };
  const hidden = toggled(letter({ layout }), 'receiver');
  expect(hidden).toEqual({ main: ['content', 'signature'] });
  expect(blockRows(letter({ layout: hidden }))).toEqual([
    { block: 'profile', fixed: true, show: false },
    { block: 'receiver', fixed: false, show: false },
    { block: 'content', fixed: false, show: true },
  ]);
  expect(toggled(letter({ layout: hidden }), 'receiver')).toEqual({ main: ['receiver', 'content', 'signature'] });
  expect(blockRows({ ...letter({}), clStructure: {} })).toEqual([]);
});

const layout = { first: ['receiver'], last: ['signature', 'content'] };
test.each([
  ['no sender at all', { profile: undefined }, 'create', /^Đã có lỗi/, undefined],
  ['a blank title', { global: { cv_title: '  ' } }, 'create', /tiêu đề/, undefined],
  [
    'a sender without a phone, even when the letter hides him',
    { profile: { ...profile, phone: '' } },
    'create',
    /số điện thoại/,
    'profile',
  ],
  ['two empty blocks', { layout }, 'create', /"Nội dung thư" để có thể tạo CV$/, 'content'],
  ['an empty receiver', { layout, content: { subject: '' } }, 'edit', /"Thông tin người nhận" để có thể sửa CV$/, 'receiver'],
])('a letter is not saved with %s', (_, cvoData, mode, message, block) => {
  expect(problemOf(letter(cvoData, mode))).toEqual({ message: expect.stringMatching(message), block });
});
test('empty blocks that the letter hides are no problem', () => {
  expect(problemOf(letter({ layout: { last: ['content'] }, content: { subject: '' } }))).toBeUndefined();
});
