import type { Action } from '@reduxjs/toolkit';
import { startStage } from '#/app/testStage';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { userActions } from '#/features/user/state/userState';
import type { CVStyle, CVTemplate } from '../model';
import { cvActions } from './cvState';

let app: Awaited<ReturnType<typeof startStage>>;
// These speak to the store of this app, so they load after it.
let drafts: typeof import('../drafts');
let saving: typeof import('../saveCV');

beforeAll(async () => {
  app = await startStage('cocv@velka.example');
  drafts = require('../drafts');
  saving = require('../saveCV');
});
afterAll(() => app.close());
beforeEach(async () => {
  localStorage.clear();
  await fetch(`${globalThis.__SETTINGS__?.SANDBOX_HOST}/__sandbox/reset`, { method: 'POST' });
  await signIn('cocv@velka.example');
  app.show();
});

async function signIn(email: string) {
  const { purge }: typeof import('#/services/store/purge') = require('#/services/store/purge');
  app.dispatch(purge());
  await app.signIn(email);
  await enter();
}

/** What the app has loaded before anybody opens an editor. */
async function enter() {
  app.dispatch(userActions.getUserInfo());
  app.dispatch(cvActions.getListTemplates({ language: 'vi', order: 'newest' }));
  await app.settle();
  await app.forget();
}
const cv = () => app.state().cvState;
const template = (name: string): CVTemplate => {
  const found = cv().cvTemplates.find(item => item.name === name);
  if (!found) throw new Error(`no template ${name}`);
  return found;
};
const run = async (...actions: Action[]) => {
  for (const action of actions) app.dispatch(action);
  await app.settle();
};
const start = (name: string, more = {}) => cvActions.createCVByTemplate({ template: template(name), lang: 'vi', ...more });
const edit = (cv_id: number, template_name = '') => [cvActions.resetCVData(), cvActions.getEditCV({ cv_id, template_name, color: null })];
const write = (objective: string) => cvActions.setCVData({ key: 'objective', value: { objective } });
const written = () => cv().cvoData.objective?.objective;
const bodies = async (path: string) =>
  (await app.requests()).filter(request => request.method === 'POST' && request.path.endsWith(path)).map(({ body }) => body);
const style: CVStyle = { color: '0369A1', font: 'serif', fontsize: 'large', spacing: 'small', lang: 'en' };
const keepDraft = async (cv_id?: number) => {
  const cvData = drafts.draftOf(cv());
  if (!cvData) throw new Error('no draft');
  await drafts.saveRecoveryCVData({ cv_id, cvData });
};
const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';

test('a new CV: opened with sample text, saved once, and no draft is left', async () => {
  app.show('SelectCVTemplate');
  await run(start('suong_mai'));
  expect(app.names()).toEqual(['bottomTabs', 'SelectCVTemplate', 'PreviewCV']);
  expect(cv()).toMatchObject({ cvTitle: 'CV_Lê Thu Hà', color: '00B14F', selectedTemplateId: 12, cv_id: null });
  expect(cv().cvoData.layout).toMatchObject({ header: ['profile'], main: ['objective', 'experience', 'education'] });
  expect(written()).toMatch('Mong muốn');

  await run(cvActions.setCVData({ key: 'profile', value: { fullname: 'Hà', address: 'Huế', phone: '09', email: 'ha@velka.example' } }));
  await keepDraft();
  await app.forget();
  saving.saveCV();
  saving.saveCV();
  await app.settle();
  expect((await app.asked()).sort()).toEqual(['GET /upload-cv/list', 'GET /user/cvs', 'GET /user/profile', 'POST /cv/create']);
  const [sent] = await bodies('/cv/create');
  expect(sent).toMatchObject({ lang: 'vi', template_id: 12, is_plyx: 0, cvoData: { global: { cv_title: 'CV_Lê Thu Hà' } } });
  expect(sent).not.toHaveProperty('ta_source');
  expect(app.messages).toEqual(['Tạo CV thành công']);
  expect(app.names()).toEqual([['bottomTabs', { screen: 'CreateCV' }]]);
  expect(await drafts.getRecoveryCVData()).toBeNull();
  expect(app.state().userState.listCVs[0].title).toBe('CV_Lê Thu Hà');
  await app.until(() => app.names().includes('RatingBox'));
});

test('an existing CV in another template keeps its text, and the server has it all after the save', async () => {
  await run(...edit(4001));
  expect(cv()).toMatchObject({ cvTitle: 'Frontend Developer', color: '0369A1', selectedTemplateId: 6 });
  await run(write('<p>Mới</p>'));
  await run(cvActions.selectTemplate({ template: template('van_phong'), lang: 'vi' }));
  expect(written()).toBe('<p>Mới</p>');
  expect(cv()).toMatchObject({ color: '00B14F', cvStructure: { template: { name: 'van_phong' } } });
  expect(Object.keys(cv().cvoData.layout ?? {})).toEqual(['header', 'content']);

  await run(cvActions.editCV({ cv_id: 4001 }));
  const [sent] = await bodies('/cv/edit');
  expect(sent).toMatchObject({ cv_id: 4001, template_name: 'van_phong', template_id: 6, color: '00B14F' });
  expect(sent).not.toHaveProperty('lang');
  await run(...edit(4001));
  expect(written()).toBe('<p>Mới</p>');
});

test.each<[string, object, ...messages: string[]]>([
  ['refused', { body: { status: 'failed', message: 'Không được' } }, 'Không được'],
  ['refused for want of a verified e-mail', { status: 461, body: { status: 'failed', message: 'Xác thực' } }, 'Xác thực'],
  ['broken off', { status: 0 }, noReply],
])('a template that was %s changes nothing, and its flow never wakes up', async (_, answer, ...messages) => {
  await run(...edit(4001));
  await run(write('<p>Mới</p>'));
  const { preview: _preview, ...before } = cv();
  await app.rules([{ path: '/cv/create', ...answer }]);
  for (const choice of [start('van_phong'), cvActions.selectTemplate({ template: template('van_phong'), lang: 'en' })]) {
    app.show('PreviewCV', 'SelectCVTemplate');
    await run(choice);
    expect(app.messages).toEqual(messages);
    expect(app.names().slice(0, 3)).toEqual(['bottomTabs', 'PreviewCV', 'SelectCVTemplate']);
    expect(app.names().slice(3)).toEqual('status' in answer && answer.status === 461 ? ['VerifyEmail'] : []);
    expect(cv()).toMatchObject(before);
  }
  await app.rules([{ path: '/cv/edit', ...answer }]);
  await run(...edit(4001, 'van_phong'));
  expect(cv()).toMatchObject(before);
  // Nor do two others, the second asked for while the first is on its way.
  await run(...edit(4002), ...edit(4003));
  expect(cv()).toMatchObject(before);
  await app.rules([]);
  await run(...edit(4003));
  expect(cv().cvTitle).toBe('履歴書');
});

test('what a form of the former CV still writes does not get into the next one', async () => {
  await run(...edit(4001));
  await app.rules([{ path: '/cv/edit', delay: 100 }]);
  await run(...edit(4003), cvActions.setCVData({ key: 'award', value: [{ title: 'Của CV trước' }] }));
  expect(cv()).toMatchObject({ cv_id: 4003, cvTitle: '履歴書' });
  expect(cv().cvoData.award).toBeUndefined();
});

test('of two CVs opened one after the other the later one counts, in whatever order they come', async () => {
  await app.rules([{ path: '/cv/edit', delay: 150, times: 1 }]);
  await run(...edit(4001), ...edit(4003));
  expect(cv()).toMatchObject({ cv_id: 4003, cvTitle: '履歴書', lang: 'jp' });
  expect(written()).toMatch('専門');

  await app.rules([{ path: '/cv/create', delay: 150, times: 1 }]);
  await run(start('suong_mai'), start('van_phong'));
  expect(cv()).toMatchObject({ selectedTemplateId: 3, cvStructure: { template: { name: 'van_phong' } } });
  expect(app.messages).toEqual([]);
});

describe('the preview', () => {
  test('shows the newest request', async () => {
    await run(...edit(4001));
    await app.rules([{ path: '/cv/preview', delay: 150, times: 1 }]);
    await run(cvActions.getPreview({ cvStyle: style, isChangeLang: false }));
    const { url } = cv().preview;
    await app.rules([{ path: '/cv/preview', body: { status: 'success', preview_url: 'http://late' }, delay: 100, times: 1 }]);
    await run(
      cvActions.getPreview({ cvStyle: style, isChangeLang: false }),
      cvActions.getPreview({ cvStyle: { ...style, color: 'FF0000' }, isChangeLang: false }),
    );
    expect(cv().preview.url).not.toMatch(/late/);
    expect(cv().preview.url).not.toBe(url);
    expect(await bodies('/cv/preview')).toHaveLength(3);
  });

  test('loads the sample text of a new language first', async () => {
    await run(start('suong_mai'));
    await app.forget();
    await run(cvActions.getPreview({ cvStyle: style, isChangeLang: true }));
    expect(await app.asked()).toEqual(['GET /cv/create', 'POST /cv/preview']);
    const [sent] = await bodies('/cv/preview');
    expect(sent).toMatchObject({
      lang: 'en',
      color_scheme: '0369A1',
      data: { objective: { objective: expect.stringMatching('To grow') } },
    });
  });

  test.each<[string, object, boolean, error: string, ...messages: string[]]>([
    [
      '/cv/create',
      { body: { status: 'failed', message: 'Không' } },
      true,
      'Không xem trước được nội dung CV. Vui lòng thử lại sau.',
      'Không',
    ],
    ['/cv/preview', { body: { status: 'failed', message: 'Không' } }, false, 'Không', 'Đã có lỗi xảy ra từ hệ thống'],
    [
      '/cv/preview',
      { status: 0 },
      false,
      'Không xem trước được nội dung CV. Vui lòng thử lại sau.',
      noReply,
      'Đã có lỗi xảy ra trong chương trình',
    ],
  ])('ends in an error when %s answers %j', async (path, answer, isChangeLang, error, ...messages) => {
    await run(...edit(4001));
    await app.rules([{ path, ...answer }]);
    await run(cvActions.getPreview({ cvStyle: style, isChangeLang }));
    expect(cv().preview).toEqual({ isLoading: false, url: '', error });
    expect(app.messages).toEqual(messages);
  });
});

describe('drafts', () => {
  test('a draft of a new CV comes back whole, also when the editor writes another one meanwhile', async () => {
    await run(start('suong_mai'));
    await run(
      cvActions.setCVStyle({ cvStyle: style }),
      cvActions.setCVData({ key: 'layout', value: { main: ['objective'] } }),
      write('<p>Bản nháp</p>'),
      cvActions.setCVTitle({ cvTitle: 'Nháp' }),
    );
    await keepDraft();
    await run(start('van_phong'));

    app.show('PreviewRecovery');
    await app.rules([{ path: '/cv/create', delay: 1000 }]);
    app.dispatch(start('suong_mai', { recoveryMode: true, needReplaceRoute: true }));
    await app.arrive();
    await keepDraft().catch(() => {});
    await app.settle();
    expect(cv()).toMatchObject({ cvTitle: 'Nháp', ...style, cvoData: { layout: { main: ['objective'] } } });
    expect(written()).toBe('<p>Bản nháp</p>');
    // The phone may end the app before the editor opens, which does not offer it again.
    expect((await drafts.getRecoveryCVData())?.cvoData.objective?.objective).toBe('<p>Bản nháp</p>');
    expect(cv().holdsDraft).toBe(true);
    expect(app.names()).toEqual(['bottomTabs', 'PreviewCV']);
    expect(app.messages).toEqual(['Khôi phục CV thành công']);
  });

  test('the draft of a new CV is looked at above an open one, which stays open; restored, it takes the same editor', async () => {
    await run(start('suong_mai'));
    await keepDraft();
    await run(...edit(4001));
    const before = cv();
    app.show('PreviewCV', 'ProfileInfo', 'CreateCV');
    await run(cvActions.previewAutoSaveCreateCV());
    expect(app.names().at(-1)).toEqual(['PreviewRecovery', { needReplaceRoute: true }]);
    expect(cv()).toEqual(before);
    await run(start('suong_mai', { recoveryMode: true, needReplaceRoute: true }));
    expect(app.names()).toEqual(['bottomTabs', 'PreviewCV']);
  });

  test('a draft whose template has no colours comes back as well', async () => {
    await run(start('suong_mai'));
    await keepDraft();
    const key = drafts.getAysyncKeyRecoverCv();
    const { template: kept, ...draft } = JSON.parse(localStorage.getItem(key) ?? '');
    localStorage.setItem(key, JSON.stringify({ ...draft, template: { ...kept, colors: null } }));
    const found = await drafts.getRecoveryCVData();
    if (!found) throw new Error('no draft');
    await run(cvActions.createCVByTemplate({ template: found.template, lang: 'vi', recoveryMode: true }));
    expect(app.messages).toEqual(['Khôi phục CV thành công']);
  });

  test('a draft made with another template leaves the layout of the open CV', async () => {
    await run(...edit(4001));
    await run(write('<p>Bản nháp</p>'));
    await keepDraft(4001);
    await run(...edit(4001));
    await run(cvActions.selectTemplate({ template: template('van_phong'), lang: 'vi' }));
    await run(cvActions.recoverCV({ cv_id: 4001 }), cvActions.recoverCV({ cv_id: 4001 }));
    expect(written()).toBe('<p>Bản nháp</p>');
    expect(Object.keys(cv().cvoData.layout ?? {})).toEqual(['header', 'content']);
    expect(app.messages).toEqual(['Khôi phục CV thành công']);
  });

  test.each(['{oops', 'null', '{"cvoData":{}}'])('%s counts as none', async record => {
    localStorage.setItem(drafts.getAysyncKeyRecoverCv(4001), record);
    expect(await drafts.getRecoveryCVData({ cv_id: 4001 })).toBeNull();
  });

  test('the next user sees neither the draft nor the CV of the one before, nor a late answer', async () => {
    await run(start('suong_mai'));
    await keepDraft();
    await app.rules([{ path: '/cv/edit', delay: 100 }]);
    app.dispatch(edit(4001)[1]);
    await signIn('ungvien@velka.example');
    await app.settle();
    expect(cv()).toMatchObject({ cvTitle: '', cv_id: null, cvoData: { global: { cv_title: 'Untitled CV' } }, cvStructure: {} });
    expect(cv().cvTemplates).not.toEqual([]);
    expect(await drafts.getRecoveryCVData()).toBeNull();
    await signIn('cocv@velka.example');
    expect(await drafts.getRecoveryCVData()).not.toBeNull();
  });
});

describe('a save', () => {
  test.each([
    ['bottomTabs', 'CreateCV', 'PreviewCV'],
    ['bottomTabs', 'SelectCVTemplate', 'PreviewCV'],
  ])('in Plyx mode leaves the list of CVs right above the tabs: %s, %s, %s', async (_, ...routes) => {
    app.dispatch(userSeniorActions.checkPlyxSuccess({ isPlyx: true, showIntroPlyx: false }));
    await run(...edit(4001));
    app.show(...routes);
    await run(cvActions.editCV({ cv_id: 4001 }));
    expect(app.names()).toEqual(['bottomTabs', 'CreateCV']);
    expect(await bodies('/cv/edit')).toMatchObject([{ is_plyx: 1 }]);
  });

  test.each<[string, object, Action, ...messages: string[]]>([
    [
      'a refused new CV',
      { path: '/cv/create', body: { status: 'failed', message: 'Không' } },
      cvActions.createCV({}),
      'Đã xảy ra lỗi trong quá trình tạo CV, vui lòng kiểm tra lại',
    ],
    ['a refused change', { path: '/cv/edit', body: { status: 'failed', message: 'Không' } }, cvActions.editCV({ cv_id: 4001 }), 'Không'],
    ['a broken connection', { path: '/cv/edit', status: 0 }, cvActions.editCV({ cv_id: 4001 }), noReply],
  ])('%s leaves editor and draft, and can be sent again', async (_, answer, action, ...messages) => {
    await run(...edit(4001));
    await keepDraft();
    await keepDraft(4001);
    app.show('PreviewCV');
    await app.rules([{ path: '', method: 'POST', ...answer }]);
    await run(action);
    expect(app.messages).toEqual(messages);
    expect(app.names()).toEqual(['bottomTabs', 'PreviewCV']);
    expect(cv().isSendingCV).toBe(false);
    expect([await drafts.getRecoveryCVData(), await drafts.getRecoveryCVData({ cv_id: 4001 })]).not.toContain(null);
  });

  test('what is typed while it is on its way stays as a draft', async () => {
    await run(...edit(4001));
    await run(write('<p>Một</p>'));
    await app.rules([{ path: '/cv/edit', method: 'POST', delay: 60 }]);
    await run(cvActions.editCV({ cv_id: 4001 }), write('<p>Hai</p>'));
    expect((await drafts.getRecoveryCVData({ cv_id: 4001 }))?.cvoData.objective?.objective).toBe('<p>Hai</p>');
  });

  test('opening the same CV meanwhile brings what was saved, and nobody is taken away from it', async () => {
    await run(...edit(4001));
    await run(write('<p>Một</p>'));
    await app.rules([{ path: '/cv/edit', method: 'POST', delay: 60 }]);
    await run(cvActions.editCV({ cv_id: 4001 }), ...edit(4001));
    expect(written()).toBe('<p>Một</p>');
    expect(app.names()).toEqual(['bottomTabs', 'PreviewCV']);
  });

  test('marks every invalid block and sends nothing until all are right', async () => {
    await run(...edit(4002));
    await run(cvActions.setCVData({ key: 'education', value: [] }));
    await app.forget();
    saving.saveCV();
    await app.settle();
    expect(cv().cvDataError).toEqual({ profile: false, objective: true, education: false });
    expect(app.names()).toEqual(['bottomTabs', 'PreviewCV', ['EditCVLayout', { changedData: true }]]);

    const contact = { ...cv().cvoData.profile, phone: '0912000111' };
    await run(
      cvActions.setCVData({ key: 'profile', value: contact }),
      cvActions.setCVBlockChild({ block: 'education', index: 0, value: { school: 'Đại học' } }),
      cvActions.setCVTitle({ cvTitle: ' ' }),
    );
    expect(saving.markBlocks()).toBe(true);
    saving.saveCV();
    expect(app.messages).toEqual(['Vui lòng nhập đủ thông tin tại các mục được bôi đỏ', 'Vui lòng nhập tiêu đề CV']);
    expect(await app.asked()).toEqual([]);
    await run(cvActions.setCVTitle({ cvTitle: 'Kinh doanh' }));
    saving.saveCV();
    await app.settle();
    expect((await app.asked())[0]).toBe('POST /cv/edit');
  });
});

test('what was typed right before the save is on the phone while it is on its way', async () => {
  const { keepSoon }: typeof import('../autosave') = require('../autosave');
  await run(...edit(4001));
  app.dispatch(write('<p>Vừa gõ</p>'));
  keepSoon(cv());
  await app.rules([{ path: '/cv/edit', delay: 150, times: 1 }]);
  saving.sendCV(cv());
  expect((await drafts.getRecoveryCVData({ cv_id: 4001 }))?.cvoData.objective?.objective).toBe('<p>Vừa gõ</p>');
  await app.settle();
  expect(await drafts.getRecoveryCVData({ cv_id: 4001 })).toBeNull();
});

test('a phone without room for drafts says so, once', async () => {
  const { keep }: typeof import('../autosave') = require('../autosave');
  const { storage }: typeof import('#/platform/storage') = require('#/platform/storage');
  const full = jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('database or disk is full'));
  await run(...edit(4001));
  const told = () => app.messages.filter(text => text.includes('bản nháp')).length;
  for (const _ of [1, 2]) {
    keep(cv());
    await app.settle();
    expect(told()).toBe(1);
  }
  full.mockRestore();
});

test('a photo goes into the CV that it was taken for', async () => {
  const avatar = { path: 'data:image/png;base64,AAAA' };
  await run(...edit(4001));
  await run(cvActions.uploadCVAvatar({ avatar }));
  expect(cv().cvoData.profile).toMatchObject({ fullname: 'Lê Thu Hà', avatar: expect.stringMatching(/^\d+\.png$/) });
  await app.rules([{ path: '/cv/upload-avatar', delay: 60, times: 1 }]);
  await run(cvActions.uploadCVAvatar({ avatar }), ...edit(4002));
  expect(cv().cvoData.profile).not.toHaveProperty('avatar');
  await app.rules([{ path: '/cv/upload-avatar', status: 0 }]);
  await run(cvActions.uploadCVAvatar({ avatar }));
  expect(app.messages).toEqual([noReply, 'Đã xảy ra lỗi trong quá trình tải lên ảnh đại diện cho CV']);
});
