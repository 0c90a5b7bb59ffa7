import { startStage } from '#/app/testStage';
import { authActions } from '#/features/auth/state/authState';
import type { CLTemplate } from '#/features/upload-cv/model';
import { cvLibraryByIndustryActions } from '#/features/upload-cv/state/cvLibraryByIndustryState';
import { clActions } from './clState';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage('ungvien@velka.example');
});
afterAll(() => app.close());
beforeEach(async () => {
  await app.rules([]);
  await app.settle();
  await app.forget();
  app.show();
});

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';
const letter = () => app.state().clState;
const sent = async (path: string) => (await app.requests()).filter(request => request.path.endsWith(path));

/** As the list of letters does. */
const open = async (cl_id: number, template_name: string) => {
  app.dispatch(clActions.resetCLData());
  app.dispatch(clActions.getEditCL({ cl_id, template_name }));
  await app.settle();
};
/** As the choice of a template does. */
const start = async (template_name: string) => {
  app.dispatch(clActions.resetCLData());
  app.dispatch(clActions.getCreateCL({ template_name, lang: 'vi', category_id: 1 }));
  app.dispatch(clActions.setCLTemplateName({ templateName: template_name }));
  await app.settle();
};
const loadTemplates = async () => {
  app.dispatch(clActions.getListTemplateCL({ lang: 'vi' }));
  await app.until(() => !letter().isLoadingClTemplate);
  return letter().clTemplates;
};

test('the templates of the language asked for last are listed, and stay when the list cannot be had', async () => {
  await app.rules([{ path: '/cover-letter/templates', delay: 80, times: 1 }]);
  app.dispatch(clActions.getListTemplateCL({ lang: 'vi', category_id: 5, exp: '4', status: 0 }));
  await app.arrive();
  app.dispatch(clActions.getListTemplateCL({ lang: 'jp' }));
  await app.settle();
  const japanese = letter().clTemplates;
  expect(japanese.every(({ jp }) => jp === 1)).toBe(true);
  expect((await sent('/templates'))[0].query).toEqual({ lang: 'vi', category_id: '5', exp: '4', status: '0' });

  for (const rule of [{ status: 0 }, { body: { status: 'failed', message: 'Bảo trì' } }]) {
    await app.rules([{ path: '/cover-letter/templates', ...rule }]);
    app.dispatch(clActions.getListTemplateCL({ lang: 'vi' }));
    await app.until(() => letter().loadingFailed);
    expect(letter()).toMatchObject({ clTemplates: japanese, isLoadingClTemplate: false });
  }
  expect(app.messages).toEqual([noReply]);
});

test('a saved letter opens as it was saved, and one that hides its receiver keeps it', async () => {
  await open(2006, 'phong_bi');
  expect(app.names()).toEqual(['bottomTabs', 'CreateCLScreen']);
  expect(letter()).toMatchObject({
    clActionType: 'edit',
    cl_id: 2006,
    template_name: 'phong_bi',
    lang: 'vi',
    color: '00B14F',
    cvoData: {
      global: { cv_title: 'Thư ngỏ' },
      layout: { left: ['profile'], body: ['content'] },
      profile: { fullname: 'Nguyễn Minh Anh' },
    },
  });
  expect(letter().cvoData.receiver).toBeDefined();
  expect(letter().clStructure.initialData?.cvData).toEqual(letter().cvoData);

  app.dispatch(clActions.setCLData({ key: 'content', value: { body: '<p>Khác</p>' } }));
  expect(letter().clStructure.initialData?.cvData).not.toEqual(letter().cvoData);
});

test('only the letter asked for last opens, whichever answer comes first', async () => {
  await app.rules([{ path: '/cover-letter/edit', delay: 150, times: 1 }]);
  app.dispatch(clActions.resetCLData());
  app.dispatch(clActions.getEditCL({ cl_id: 2003, template_name: 'thu_tay' }));
  await app.arrive();
  await open(2006, 'phong_bi');
  await app.settle();
  expect(letter()).toMatchObject({ cl_id: 2006, cvoData: { global: { cv_title: 'Thư ngỏ' } }, isLoadingSavedCL: false });
  expect(app.names()).toEqual(['bottomTabs', 'CreateCLScreen']);
});

test('another template takes the saved letter over; when it cannot be had, the open one is whole again', async () => {
  const [, second] = await loadTemplates();
  await open(2003, 'thu_tay');
  app.dispatch(clActions.setCLData({ key: 'content', value: { subject: 'Chưa lưu' } }));
  const before = letter();
  const change = async ({ name, colors }: CLTemplate) => {
    app.dispatch(clActions.resetCLData());
    app.dispatch(clActions.getEditCL({ cl_id: 2003, template_name: name, color: colors[1] }));
    app.dispatch(clActions.setSelectedCL({ cl: second }));
    app.dispatch(clActions.setCLTemplateName({ templateName: name }));
    expect(letter().isLoadingSavedCL).toBe(true);
    await app.settle();
  };

  await app.rules([{ path: '/cover-letter/edit', body: { status: 'failed', message: 'Mẫu đang được sửa' } }]);
  await change(second);
  expect(app.messages).toEqual(['Mẫu đang được sửa']);
  expect(letter()).toEqual(before);

  await app.rules([]);
  await change(second);
  expect(letter()).toMatchObject({ template_name: second.name, selectedCL: { name: second.name }, color: second.colors[1] });
  expect(letter().cvoData).toMatchObject({ content: { subject: expect.stringMatching(/^Thư ứng tuyển/) }, layout: { body: ['content'] } });
});

test('an open letter is whole again when another one, saved or new, cannot be had', async () => {
  await open(2003, 'thu_tay');
  app.dispatch(clActions.setCLData({ key: 'content', value: { subject: 'Chưa lưu' } }));
  const before = letter();
  await app.rules([{ path: '/cover-letter/*', body: { status: 'failed', message: 'Bảo trì' } }]);
  await open(2006, 'phong_bi');
  expect(letter()).toEqual(before);
  await start('con_tem');
  expect(letter()).toEqual(before);
  // The second is asked for while the first is on its way.
  await Promise.all([start('con_tem'), open(2006, 'phong_bi')]);
  expect(letter()).toEqual(before);
});

test('a new letter in another language takes new sample text, but keeps what the user wrote', async () => {
  await open(2003, 'thu_tay');
  await start('thu_tay');
  expect(letter()).toMatchObject({ clActionType: 'create', cvoData: { global: { cv_title: 'Untitled Cover Letter' } } });
  expect(letter().clStructure.initialData?.cvData).toEqual(letter().cvoData);

  const receiver = { fullname: 'Chị Hà' };
  app.dispatch(clActions.setCLData({ key: 'global', value: { cv_title: 'Thư của tôi' } }));
  app.dispatch(clActions.setCLData({ key: 'receiver', value: receiver }));
  const inEnglish = async () => {
    app.dispatch(clActions.setCLLanguage({ lang: 'en' }));
    app.dispatch(clActions.getCreateCL({ template_name: 'thu_tay', lang: 'en' }));
    expect(letter().isLoadingInitialCL).toBe(true);
    await app.settle();
  };
  await app.rules([{ path: '/cover-letter/create', status: 0 }]);
  await inEnglish();
  expect(letter().lang).toBe('vi');

  const sample = {
    status: 'success',
    data: { ...letter().clStructure, initialData: { cvData: { receiver: {}, content: { subject: 'Application' } } } },
  };
  await app.rules([{ path: '/cover-letter/create', body: sample }]);
  await inEnglish();
  expect(letter().lang).toBe('en');
  expect(letter().cvoData).toMatchObject({
    global: { cv_title: 'Thư của tôi' },
    receiver,
    content: { subject: 'Application' },
    layout: {},
  });
  expect(letter().clStructure.initialData?.cvData).not.toEqual(letter().cvoData);
  app.dispatch(clActions.setCLLanguage({ lang: 'vi' }));
});

test('a new letter is saved whole, and leads back to the list', async () => {
  await start('con_tem');
  app.dispatch(clActions.setCLColor({ color: null }));
  app.dispatch(clActions.createCL());
  expect(letter().isSendingCL).toBe(true);
  await app.settle();
  const { cvoData } = letter();
  expect((await sent('/cover-letter/create')).at(-1)?.body).toEqual({
    ...{ lang: 'vi', template_name: 'con_tem', color: null, font: 'default', fontsize: 'normal', spacing: 'normal', cvoData },
  });
  expect(app.messages).toEqual(['Tạo Cover letter thành công']);
  expect(app.names()).toEqual([['bottomTabs', { screen: 'CreateCV', params: { tabIndex: 1 } }]]);
  expect(app.state().userState.listCLs[0]).toMatchObject({ title: 'Untitled Cover Letter' });
  // The closing editor can still be pressed, and must not make a second letter.
  expect(letter().isSendingCL).toBe(true);
  await app.until(() => app.names().includes('RatingBox'));
});

test('a changed letter is saved and closed; whoever has gone on to another screen stays there', async () => {
  await open(2003, 'thu_tay');
  app.dispatch(clActions.setCLData({ key: 'global', value: { cv_title: 'Tên mới' } }));
  app.dispatch(clActions.editCL({ cl_id: 2003 }));
  await app.settle();
  expect((await sent('/cover-letter/edit')).at(-1)?.body).toMatchObject({ cover_letter_id: 2003, color: '00B14F' });
  expect(app.names()).toEqual(['bottomTabs']);
  expect(app.state().userState.listCLs.map(({ title }) => title)).toContain('Tên mới');

  app.show('CreateCLScreen', 'CLProfile');
  app.dispatch(clActions.editCL({ cl_id: 2003 }));
  await app.settle();
  expect(app.messages).toEqual(['Sửa Cover Letter thành công']);
  expect(app.names()).toEqual(['bottomTabs', 'CreateCLScreen', 'CLProfile']);
});

test('a letter that is still being saved opens as it will be', async () => {
  await open(2003, 'thu_tay');
  await app.rules([{ method: 'POST', path: '/cover-letter/edit', delay: 100, times: 1 }]);
  app.dispatch(clActions.setCLData({ key: 'global', value: { cv_title: 'Mới nhất' } }));
  app.dispatch(clActions.editCL({ cl_id: 2003 }));
  app.show();
  await open(2003, 'thu_tay');
  expect(letter().cvoData.global).toEqual({ cv_title: 'Mới nhất' });
  expect(app.names()).toEqual(['bottomTabs', 'CreateCLScreen']);
});

test('the photo joins what the sender has written meanwhile, and never another letter', async () => {
  const avatar = { path: 'data:image/png;base64,iVBORw0KGgo=' };
  const upload = async () => {
    await app.rules([{ path: '/cv/upload-avatar', delay: 1000, times: 1 }]);
    app.dispatch(clActions.uploadCLAvatar({ avatar }));
    await app.arrive();
  };
  await open(2003, 'thu_tay');
  await upload();
  app.dispatch(clActions.setCLData({ key: 'profile', value: { fullname: 'Minh Anh' } }));
  await app.settle();
  expect(letter().cvoData.profile).toEqual({ fullname: 'Minh Anh', avatar: expect.stringMatching(/png$/) });

  await upload();
  await open(2006, 'phong_bi');
  await app.settle();
  expect(letter().cvoData.profile?.avatar).toBeUndefined();
});

const createFailure = 'Đã xảy ra lỗi trong quá trình tạo Cover letter, vui lòng kiểm tra và thử lại';
const deleteFailure = 'Đã xảy ra lỗi trong quá trình xóa Cover Letter, vui lòng thử lại sau';
const photoFailure = 'Đã xảy ra lỗi trong quá trình tải lên ảnh đại diện cho Cover Letter';
test.each([
  ['a new letter', '/cover-letter/create', clActions.createCL(), [createFailure]],
  ['a changed letter', '/cover-letter/edit', clActions.editCL({ cl_id: 2003 }), []],
  ['a deletion', '/cover-letter/delete', clActions.deleteCL({ cl_id: 2003 }), [deleteFailure]],
  ['a photo', '/cv/upload-avatar', clActions.uploadCLAvatar({ avatar: { path: 'data:image/png;base64,iVBORw0KGgo=' } }), [photoFailure]],
])('a failure of %s is told and leaves everything as it is', async (_, path, action, broken) => {
  app.show('CreateCLScreen');
  const { cvoData } = letter();
  await app.rules([{ method: 'POST', path, body: { status: 'failed', message: 'Không được' }, times: 1 }]);
  app.dispatch(action);
  await app.settle();
  await app.rules([{ method: 'POST', path, status: 0, times: 1 }]);
  app.dispatch(action);
  await app.settle();
  expect(app.messages).toEqual(['Không được', noReply, ...broken]);
  expect(app.names()).toEqual(['bottomTabs', 'CreateCLScreen']);
  expect(letter()).toMatchObject({ cvoData, isSendingCL: false });
  // What was to be deleted may be gone all the same.
  expect(await sent('/user/cover-letters')).toHaveLength(path.endsWith('/delete') ? 2 : 0);
});

describe('the library of sample CVs', () => {
  const library = () => app.state().cvLibraryByIndustryState;
  const load = (lang: 'vi' | 'en' | 'jp') => app.dispatch(cvLibraryByIndustryActions.getListCVLibraryByIndustry({ lang }));

  test('shows the language chosen last, and keeps its samples after a failure', async () => {
    await app.rules([{ path: '/cv-library', delay: 80, times: 1 }]);
    load('en');
    await app.arrive();
    load('jp');
    await app.settle();
    const { list } = library();
    expect(list[0].title).toMatch(/履歴書/);
    expect((await sent('/cv-library'))[0].query).toEqual({ lang: 'en', level: '' });

    await app.rules([{ path: '/cv-library', body: { status: 'failed' } }]);
    load('vi');
    await app.until(() => library().loadingFailed);
    expect(library()).toEqual({ list, isLoading: false, loadingFailed: true });
    expect(app.messages).toEqual(['Đã có lỗi xảy ra']);
  });
});

test('nothing of the first user reaches the second one', async () => {
  await open(2003, 'thu_tay');
  await app.rules([{ path: '/cover-letter/edit', delay: 100, times: 1 }]);
  app.dispatch(clActions.getEditCL({ cl_id: 2003 }));
  await app.arrive();
  app.dispatch(authActions.logout());
  await app.until(() => !app.state().authState.accessToken);
  await app.signIn('moi@velka.example');
  await app.settle();
  expect(letter()).toMatchObject({ cl_id: null, clTemplates: [], cvoData: { global: { cv_title: 'Untitled Cover Letter' } } });
  expect(letter().cvoData.profile).toBeUndefined();
});
