import type { Action } from '@reduxjs/toolkit';
import { startStage } from '#/app/testStage';
import { cvActions } from './cvState';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage('ungvien@velka.example');
});
afterAll(() => app.close());

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';
const lists = ['GET /upload-cv/list', 'GET /user/cvs'];
const listsAndUser = [...lists, 'GET /user/profile'];
const cvFile = { uri: 'data:application/pdf;base64,AAAA', name: 'CV Đẹp.pdf', type: 'application/pdf' };
const run = async (action: Action) => {
  app.messages.length = 0;
  await app.forget();
  app.dispatch(action);
  await app.settle();
};

test.each<[path: string, Action, messages: string[], reloads: string[], brokenOff: string[]]>([
  ['/cv/set-primary', cvActions.setPrimaryCV({ cv_id: 2002 }), ['Đặt CV chính thành công'], ['GET /profile', ...listsAndUser], [noReply]],
  [
    '/upload-cv/set-primary',
    cvActions.setPrimaryUploadCV({ id: 2004 }),
    ['Đặt CV chính thành công'],
    ['GET /profile', ...listsAndUser],
    [noReply],
  ],
  [
    '/cv/uptop',
    cvActions.pushCvToTop({ cv_id: 2001 }),
    ['Đẩy top cho CV thành công'],
    [],
    [noReply, 'Đã xảy ra lỗi trong quá trình up top CV, xin vui lòng thử lại'],
  ],
  [
    '/upload-cv/update',
    cvActions.updateUploadCV({ id: 2004, title: 'Mới' }),
    ['Cập nhật tiêu đề CV thành công'],
    lists,
    [noReply, 'Cập nhật tiêu đề CV không thành công!'],
  ],
  ['/upload-cv/upload', cvActions.uploadCV({ cvFile }), [], listsAndUser, ['Tải lên CV không thành công!']],
  [
    '/cv/delete',
    cvActions.deleteCV({ cv_id: 2002 }),
    [],
    listsAndUser,
    [noReply, 'Đã xảy ra lỗi trong quá trình xóa CV, vui lòng thử lại sau'],
  ],
  [
    '/upload-cv/delete',
    cvActions.deleteUploadCV({ id: 2004 }),
    [],
    listsAndUser,
    [noReply, 'Đã xảy ra lỗi trong quá trình xóa CV, vui lòng thử lại sau'],
  ],
])('%s', async (path, action, messages, reloads, brokenOff) => {
  await app.rules([
    { path, body: { status: 'failed', message: 'Không được' }, times: 1 },
    { path, status: 0, times: 1 },
  ]);
  await run(action);
  expect(app.messages).toEqual(['Không được']);
  await run(action);
  expect(app.messages).toEqual(brokenOff);
  // What was to be deleted may be gone all the same.
  expect((await app.asked()).sort()).toEqual([...(path.endsWith('/delete') ? reloads : []), `POST ${path}`]);
  await run(action);
  expect(app.messages).toEqual(messages);
  const [first, ...later] = await app.asked();
  expect([first, later.filter(request => request.startsWith('GET')).sort()]).toEqual([`POST ${path}`, reloads]);
});

test('nothing is asked for without a CV, a file or a title', async () => {
  const empty = [
    cvActions.setPrimaryCV({}),
    cvActions.setPrimaryUploadCV({}),
    cvActions.updateUploadCV({ id: 1, title: '' }),
    cvActions.uploadCV({}),
  ];
  for (const action of empty) {
    await run(action);
    expect(await app.asked()).toEqual([]);
  }
});
