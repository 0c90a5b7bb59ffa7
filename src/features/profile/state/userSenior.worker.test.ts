import { startStage } from '#/app/testStage';
import { navActions } from '#/services/store/navState';
import { purge } from '#/services/store/purge';
import { profileActions } from './profileState';
import { hasCurrentSkills, userSeniorActions } from './userSeniorState';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage('plyx@velka.example');
});
afterAll(() => app.close());
afterEach(async () => {
  await app.rules([]);
  await app.settle();
  await app.forget();
});

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';
const troubled = 'Đã có lỗi xảy ra. Vui lòng thử lại sau!';
const senior = () => app.state().userSeniorState;
const run = async (action: Parameters<typeof app.dispatch>[0]) => {
  app.dispatch(action);
  await app.settle();
};
const enterPlyx = () => run(userSeniorActions.checkPlyx());

const member = (active_at?: string) => ({ body: { status: 'success', data: { professional_user: { active_at } } } });
const joined = member('2024-01-01');
test.each([
  ['a joined member', joined, true, [true, false, true], false],
  ['a member who has not joined', member(), true, [true, true, true], true],
  ['such a member in the basic mode', member(), false, [true, true, true], false],
  ['no member', { body: { status: 'success', data: {} } }, true, [false, false, false], false],
  ['a server in trouble', { status: 500, body: {} }, true, [false, false, false], false],
  ['no reply', { status: 0 }, true, [false, false, false], false],
])('the check always ends: %s', async (_, answer, proMode, flags, isInvited) => {
  app.dispatch(userSeniorActions.setProMode({ status: proMode }));
  app.dispatch(navActions.showSplash());
  await app.rules([{ path: '/professional-user', ...answer }]);
  await run(userSeniorActions.checkPlyx());
  const { isPlyx, showIntroPlyx, showPlyxAnimation } = senior();
  expect([[isPlyx, showIntroPlyx, showPlyxAnimation], app.state().navState.showSplash]).toEqual([flags, isInvited]);
});

test('a lost request ends neither the mode nor the profile, a refusal takes the profile', async () => {
  app.dispatch(userSeniorActions.setProMode({ status: true }));
  await enterPlyx();
  await run(userSeniorActions.getProfile());
  expect(hasCurrentSkills(app.state())).toBe(true);
  for (const status of [0, 500, 400]) {
    await app.rules([{ path: '/professional-user', status, body: {} }]);
    await run(userSeniorActions.getProfile());
    expect([senior().isPlyx, senior().isLoadingProfile, Boolean(senior().profile)]).toEqual([true, false, status !== 400]);
  }
});

const { cuAchievementProfile, cuWebsiteProfile, cuLanguageProfile } = userSeniorActions;
const { deleteAchievementProfile, deleteWebsiteProfile, deleteLanguageProfile } = userSeniorActions;
const language = { language_id: 3, level: 2 };
const skills = [{ title: 'Java', type: 1 }];
const person = { gender: 2, email: 'huy@velka.example', phone: '0912345678', address: 'Huế' };
const experience_with_positions = [{ type: 1, position_name: 'Kỹ sư', experience: 4 }];
const basic = { full_name: 'Quang Huy', professional_profile: { title: 'Kỹ sư', current_position: 2 }, experience_with_positions };
const dream = { professional_profile_desired_job: { salary: '7' }, positions: [{ position_name: 'Giám đốc kỹ thuật' }] };
const profile = '/professional-user';
test.each([
  [
    cuAchievementProfile({ formData: { name: 'Giải nhất', type: 2 } }),
    'CUDAchievement',
    'Thêm mới thành tích thành công',
    'achievement',
    profile,
  ],
  [
    cuAchievementProfile({ formData: { id: 3201, name: 'Giải nhì', type: 2 } }),
    'CUDAchievement',
    'Cập nhật thành tích thành công',
    'achievement',
    profile,
  ],
  [deleteAchievementProfile({ formData: { id: 3201 } }), 'CUDAchievement', 'Xóa thành tích thành công', '', profile],
  [cuWebsiteProfile({ formData: { type: 4, link: 'a.b' } }), 'CUDProfileWebsite', 'Thêm mới trang web cá nhân thành công', '', profile],
  [deleteWebsiteProfile({ formData: { id: 3301 } }), 'CUDProfileWebsite', 'Xóa trang web cá nhân thành công', '', profile],
  [cuLanguageProfile({ formData: language }), 'CUDProfileLanguage', 'Thêm mới ngoại ngữ thành công', '', profile],
  [deleteLanguageProfile({ formData: { id: 3401 } }), 'CUDProfileLanguage', 'Xóa ngoại ngữ thành công', '', profile],
  [
    userSeniorActions.updateSkillProfile({ formData: { skills } }),
    'UpdateProfileSkill',
    'Cập nhật kỹ năng thành công',
    'skill',
    '/professional-profile/get-skills',
  ],
  [
    userSeniorActions.updateIntroduceYourSelfProfile({ description: 'Xin chào' }),
    'UpdateIntroduceYourSelf',
    'Cập nhật giới thiệu bản thân thành công',
    'introduce-yourself',
    '/profile',
  ],
  [
    userSeniorActions.updatePersonalInformationProfile({ formData: person }),
    'UpdatePersonalInformationProfile',
    'Cập nhật thông tin cá nhân thành công',
    'personal-information',
    '/profile',
  ],
  [
    userSeniorActions.updateBasicInformationProfile({ postFormData: basic }),
    'UpdateProfileBasicInformation',
    'Cập nhật thông tin cơ bản thành công',
    '',
    profile,
  ],
  [
    userSeniorActions.updateDesiredJob({ formData: dream }),
    'UpdateDesiredJob',
    'Thiết lập công việc mong muốn thành công',
    '',
    '/professional-profile/get-desired-job',
  ],
])('%j is told, its form goes, and what changed is loaded', async (action, screen, success, section, reload) => {
  await enterPlyx();
  await run(userSeniorActions.getProfile());
  await run(profileActions.getProfileOnline());
  await app.forget();
  app.show('UpdateProfile', screen);
  await run(action);
  expect(app.messages).toEqual([success]);
  expect(app.names()).toEqual(['bottomTabs', section ? ['UpdateProfile', { section }] : 'UpdateProfile']);
  const [request, ...loads] = await app.requests();
  expect(request.problem).toBeUndefined();
  expect(loads.map(load => load.path.replace(/^\/api\/v\d/, ''))).toContain(reload);

  if (section) {
    app.show(screen);
    await run(action);
    expect(app.names()).toEqual(['bottomTabs', ['UpdateProfile', { section }]]);
  }
  app.show('UpdateProfile', screen);
  await app.rules([{ path: request.path, body: { status: 'failed' }, times: 1 }]);
  await run(action);
  await app.rules([{ path: request.path, status: 0, times: 1 }]);
  await run(action);
  expect([app.messages, app.names()]).toEqual([
    [troubled, noReply, troubled],
    ['bottomTabs', 'UpdateProfile', screen],
  ]);
});

test('what was saved is what the store shows', async () => {
  expect(senior().profile?.professional_profile).toMatchObject({
    title: 'Kỹ sư',
    main_skills: skills,
    languages: [language],
    websites: [{ link: 'a.b' }],
  });
  expect(senior().desiredJobSetting?.positions).toEqual(dream.positions);
  expect(senior().completeProfile?.complete_profile_flags).toMatchObject({ skill: true, setting_open_to_work: true });
  expect(app.state().profileState.profileOnlineInfo.profile).toMatchObject({ description: 'Xin chào', address: 'Huế' });
});

test('a saved introduction shows even when the record cannot be loaded again', async () => {
  await app.rules([{ method: 'GET', path: '/profile', status: 0 }]);
  await run(userSeniorActions.updateIntroduceYourSelfProfile({ description: 'Tạm biệt' }));
  expect(app.state().profileState.profileOnlineInfo.profile?.description).toBe('Tạm biệt');
});

test('a saved item stays on show, whatever comes late or is refused afterwards', async () => {
  await run(userSeniorActions.getProfile());
  const links = () => senior().profile?.professional_profile?.websites?.map(({ link }) => link);
  const add = (link: string) => cuWebsiteProfile({ formData: { type: 4, link } });
  const late = { path: '/professional-user', delay: 200, times: 1 };
  const old = { status: 'success', data: senior().profile };

  app.show('CUDProfileWebsite');
  await app.rules([{ ...late, body: old }]);
  app.dispatch(deleteWebsiteProfile({ formData: { id: senior().profile?.professional_profile?.websites?.[0].id ?? 0 } }));
  await app.until(() => app.messages.length > 0);
  await run(add('mot.vn'));
  expect(links()).toEqual(['mot.vn']);

  await app.rules([late]);
  app.show('CUDProfileWebsite');
  app.dispatch(add('hai.vn'));
  await app.until(() => app.messages.length > 0);
  await app.rules([{ path: '/professional-profile/create-or-update-section/websites', body: { status: 'failed' } }]);
  await run(add('ba.vn'));
  expect(links()).toEqual(['mot.vn', 'hai.vn']);

  await app.rules([{ ...late, body: old }]);
  app.dispatch(userSeniorActions.getProfile());
  await app.arrive();
  await run(add('bon.vn'));
  expect(links()).toEqual(['mot.vn', 'hai.vn', 'bon.vn']);
});

test('an item whose answer was lost is added again only if the server has not taken it', async () => {
  await run(userSeniorActions.getProfile());
  const action = cuAchievementProfile({ formData: { name: 'Sáng kiến', type: 2, received_at_month: '05', received_at_year: '2024' } });
  const found = () => senior().profile?.professional_profile?.achievements?.filter(({ name }) => name === 'Sáng kiến').length;
  for (const [isTaken, count] of [
    [true, 1],
    [false, 2],
  ] as const) {
    app.show('CUDAchievement');
    if (isTaken) app.loseNextAnswer();
    else await app.rules([{ method: 'POST', path: '/professional-profile/*', status: 0, times: 1 }]);
    await run(action);
    expect(app.names()).toEqual(['bottomTabs', 'CUDAchievement']);
    await run(action);
    expect([app.messages.at(-1), found()]).toEqual(['Thêm mới thành tích thành công', count]);
  }
});

test('a refused CV import says so and still closes its screen', async () => {
  app.show('UploadCVOnline');
  await app.rules([{ path: '/profile/confirm-update', body: { status: 'failed', message: 'CV trống' } }]);
  await run(userSeniorActions.confirmParsedDataFromCVUpload({ formData: { data_cv: {} } }));
  expect([app.messages, app.names()]).toEqual([['CV trống'], ['bottomTabs']]);
});

test('a channel that needs notifications asks for them on the account tab', async () => {
  await run(userSeniorActions.getProfile());
  await app.forget();
  app.show('AccountSettings');
  await run(userSeniorActions.updateStatusProfile({ employer_contact_channel: 3 }));
  expect(app.names()).toEqual(['bottomTabs', 'AccountSettings']);
  await run(userSeniorActions.updateStatusProfile({ employer_contact_channel: 2 }));
  expect(app.names()).toEqual(['bottomTabs', ['AccountSettings', { showModalAllowNotification: true }]]);
  expect((await app.requests()).map(({ body }) => body)).toEqual([{ employer_contact_channel: 3 }, { employer_contact_channel: 2 }]);
  expect(senior().profile?.professional_user).toMatchObject({ employer_contact_channel: 2, open_to_work_status: 1 });
});

test('a chosen channel stays, although the profile was on its way', async () => {
  const old = { status: 'success', data: senior().profile };
  await app.rules([{ path: '/professional-user', method: 'GET', delay: 200, times: 1, body: old }]);
  app.dispatch(userSeniorActions.getProfile());
  await app.arrive();
  await run(userSeniorActions.updateStatusProfile({ employer_contact_channel: 1 }));
  expect(senior().profile?.professional_user?.employer_contact_channel).toBe(1);
});

test('suggested employers come page by page, and a dismissed one is gone at once', async () => {
  await run(userSeniorActions.getSuggestEmployers());
  const first = senior().suggestEmployers.map(({ id }) => id);
  await run(userSeniorActions.loadMoreSuggestEmployers());
  const queries = (await app.requests()).map(({ query }) => query);
  expect(queries).toEqual([
    { ignore_ids: '', page: '1' },
    { ignore_ids: first.join(','), page: '2', request_page: '2' },
  ]);
  const all = senior().suggestEmployers;
  expect(all.length).toBeGreaterThan(first.length);
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);

  await app.rules([{ path: '/ignore-employer', status: 500 }]);
  app.dispatch(userSeniorActions.ignoreSuggestEmployer({ employerID: String(first[0]) }));
  expect(senior().suggestEmployers).toEqual(all.slice(1));
  await app.rules([{ path: '/suggest-employer', body: { success: true, requestPage: 3 } }]);
  await run(userSeniorActions.loadMoreSuggestEmployers());
  expect(senior()).toMatchObject({ canLoadMoreSuggestEmployers: false, isLoadMoreSuggestEmployers: false, suggestEmployers: all.slice(1) });
});

test('keywords and statistics of the home', async () => {
  await app.rules([{ path: '/professional-user/suggest-keywords', body: { status: 'success', data: { keywords: [' kế toán IFRS '] } } }]);
  app.dispatch(userSeniorActions.getSuggestKeyword());
  await run(userSeniorActions.getImpressionPerformance());
  expect([senior().suggestKeywords, senior().impressionPerformance?.statistic?.length]).toEqual([['Kế toán IFRS'], 8]);
  app.show();
  await app.rules([{ path: '/professional-*', body: { status: 'failed', message: 'Bận' } }]);
  app.dispatch(userSeniorActions.getSuggestKeyword());
  await run(userSeniorActions.getImpressionPerformance());
  expect([app.messages, senior().suggestKeywords, senior().isLoadingImpressionPerformance]).toEqual([['Bận'], [], false]);
});

test('a member is taken into Plyx mode, once; anybody else is invited, from two screens only', async () => {
  await enterPlyx();
  for (const [proMode, restarts] of [
    [true, false],
    [false, true],
  ]) {
    app.dispatch(userSeniorActions.setProMode({ status: proMode }));
    app.dispatch(navActions.hideSplash());
    await run(userSeniorActions.checkRegisterDataPlyx());
    expect([senior().proMode, app.state().navState.showSplash]).toEqual([true, restarts]);
  }

  app.dispatch(purge());
  expect([senior().isPlyx, senior().profile, senior().suggestEmployers]).toEqual([false, undefined, []]);
  await app.signIn('duoc_moi@velka.example');
  app.show('JobDetail');
  await run(userSeniorActions.checkRegisterDataPlyx());
  expect(app.names()).toEqual(['bottomTabs', 'JobDetail']);
  app.show('Notification');
  await run(userSeniorActions.checkRegisterDataPlyx());
  expect(app.names()).toEqual(['bottomTabs', 'Notification', ['IntroRegisterPlyx', { onPressLater: expect.any(Function) }]]);
});
