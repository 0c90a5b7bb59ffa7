import { StackActions } from '@react-navigation/native';
import { startStage } from '#/app/testStage';
import { purge } from '#/services/store/purge';
import type { ItemChange, ProfileItems, ProfileSection } from '../model';
import { profileSearchActions } from './profileSearchState';
import { profileActions } from './profileState';

let app: Awaited<ReturnType<typeof startStage>>;
beforeAll(async () => {
  app = await startStage('ungvien@velka.example');
});
afterAll(() => app.close());
afterEach(async () => {
  await app.rules([]);
  await app.settle();
  await app.forget();
});

const noReply = 'Hệ thống không phản hồi hoặc không có kết nối internet, vui lòng kiểm tra lại';
const held = (section: ProfileSection) => app.state().profileState.profileOnlineInfo.profile?.[section] ?? [];
const load = async () => {
  app.dispatch(profileActions.getProfileOnline());
  await app.settle();
  await app.forget();
};
const save = async (change: ItemChange) => {
  app.dispatch(profileActions.saveItem(change));
  await app.settle();
};

type Rest = { form: string; message: string };
const lists: [screen: string, path: string, failure: string, change: (rest: Rest) => ItemChange, shown: string][] = [
  [
    'CUDProfileEducation',
    'education',
    'cập nhật thông tin học vấn, vui lòng thử lại sau',
    rest => ({ section: 'educations', item: { title: 'Mới' }, ...rest }),
    'education',
  ],
  [
    'CUDProfileExp',
    'experience',
    'cập nhật thông tin kinh nghiệm, vui lòng thử lại sau',
    rest => ({ section: 'experiences', item: { company_name: 'Mới' }, ...rest }),
    'experience',
  ],
  [
    'CUDProfileCertificate',
    'certificate',
    'cập nhật thông tin chứng chỉ, vui lòng thử lại sau',
    rest => ({ section: 'certificates', item: { title: 'Mới' }, ...rest }),
    '',
  ],
  [
    'CUDAward',
    'award',
    'cập nhật thông tin giải thưởng, vui lòng thử lại sau',
    rest => ({ section: 'awards', item: { title: 'Mới' }, ...rest }),
    '',
  ],
  [
    'CUDSkill',
    'skill',
    'cập nhật thông kỹ năng, vui lòng thử lại sau',
    rest => ({ section: 'skills', item: { title: 'Mới' }, isFirst: true, ...rest }),
    '',
  ],
  [
    'CUDProfileCourse',
    'course',
    'cập thông tin khóa học, vui lòng thử lại',
    rest => ({ section: 'courses', item: { name: 'Mới' }, ...rest }),
    '',
  ],
  [
    'CUDProfileActivity',
    'social-activity',
    'cập nhật thông tin hoạt động xã hội, vui lòng thử lại',
    rest => ({ section: 'social_activities', item: { organization: 'Mới' }, ...rest }),
    '',
  ],
  [
    'CUDProfileProduct',
    'product',
    'cập nhật thông tin sản phẩm, vui lòng thử lại',
    rest => ({ section: 'products', item: { name: 'Mới' }, ...rest }),
    '',
  ],
  [
    'CUDProfileProject',
    'project',
    'cập nhật thông tin dự án, vui lòng thử lại',
    rest => ({ section: 'projects', item: { project_name: 'Mới' }, ...rest }),
    '',
  ],
];

test.each(lists)('%s adds its item once, and stays after a failure', async (screen, path, failure, change, shown) => {
  await load();
  const message = 'Thêm mới thành công';
  const { section, item, isFirst } = change({ form: '', message });
  const before = held(section);

  let form = app.show('UpdateProfile', screen);
  await app.rules([{ path: `/profile/update-${path}`, body: { status: 'failed', message: 'Không được' }, times: 1 }]);
  await save(change({ form, message }));
  await app.rules([{ path: `/profile/update-${path}`, status: 0, times: 1 }]);
  await save(change({ form, message }));
  expect(app.messages).toEqual(['Không được', noReply, expect.stringMatching(new RegExp(`^Đã (có|xảy ra) lỗi.* ${failure}$`))]);
  expect(app.names()).toEqual(['bottomTabs', 'UpdateProfile', screen]);
  await app.rules([]);
  await app.forget();

  form = app.show('UpdateProfile', screen);
  app.dispatch(profileActions.saveItem(change({ form, message })));
  await save(change({ form, message }));
  expect(app.messages).toEqual([message]);
  expect(app.names()).toEqual(['bottomTabs', 'UpdateProfile', ...(shown ? [['UpdateProfile', { section: shown }]] : [])]);
  expect(await app.asked()).toEqual([`POST /profile/update-${path}`, 'GET /profile']);
  const added = expect.objectContaining(item);
  expect(held(section)).toEqual(isFirst ? [added, ...before] : [...before, added]);
});

describe('a list is built only from what the server holds', () => {
  const remove = (index: number, form: string) => {
    const certificates = app.state().profileState.profileOnlineInfo.profile?.certificates ?? [];
    const opened = { item: certificates[index], at: index, of: certificates.length };
    return profileActions.saveItem({ section: 'certificates', opened, message: 'Xóa chứng chỉ thành công', form });
  };

  test('two quick deletions take exactly these two', async () => {
    await load();
    const [first, second, ...rest] = held('certificates');
    await app.rules([{ path: '/profile', delay: 1000 }]);
    app.dispatch(remove(0, app.show('CUDProfileCertificate')));
    await app.until(() => app.names().length === 1);
    expect(held('certificates')).toEqual([first, second, ...rest]);
    app.dispatch(remove(1, app.show('CUDProfileCertificate')));
    await app.settle();
    expect(held('certificates')).toEqual(rest);
  });

  /** The server takes an award without the app's knowledge, and the user saves one in the app a while later. */
  const saveAfter = async (taken: ProfileItems['awards'], saved: ProfileItems['awards']) => {
    await load();
    const before = held('awards');
    const elsewhere: typeof import('#/services/dataServices') = require('#/services/dataServices');
    await elsewhere.dataServices.profileOnline.updateAward([...before, taken]);
    const later = Date.now() + 5 * 60_000;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => later);
    await save({ section: 'awards', item: saved, form: app.show('CUDAward') });
    clock.mockRestore();
    return held('awards').slice(before.length);
  };

  test('also what the user has added on the web site stays', async () => {
    const [ofWeb, ofPhone] = [{ title: 'Giải trên web' }, { title: 'Giải trên điện thoại' }];
    expect(await saveAfter(ofWeb, ofPhone)).toMatchObject([ofWeb, ofPhone]);
  });

  test('an item that is saved again, since the answer got lost, is there once', async () => {
    const award = { title: 'Giải nhất', start_month: 5, start_year: 2024, attachments: [] };
    expect(await saveAfter(award, award)).toEqual([award]);
    expect(app.names()).toEqual(['bottomTabs']);
  });

  test('without a current record nothing is sent', async () => {
    await load();
    const form = app.show('CUDProfileCertificate');
    const count = held('certificates').length;
    app.dispatch(profileActions.profileChanged());
    await app.rules([{ path: '/profile', status: 500, body: { message: 'Máy chủ bận' } }]);
    app.dispatch(remove(0, form));
    await app.settle();
    expect([app.messages, app.names(), await app.asked()]).toEqual([
      ['Máy chủ bận'],
      ['bottomTabs', 'CUDProfileCertificate'],
      ['GET /profile'],
    ]);
    await app.rules([]);
    app.dispatch(remove(0, form));
    await app.settle();
    expect([held('certificates').length, app.names()]).toEqual([count - 1, ['bottomTabs']]);
  });

  test('an item that is gone changes nothing', async () => {
    await load();
    const form = app.show('CUDProfileExp');
    const [experience] = held('experiences');
    await save({ section: 'experiences', opened: { item: { ...experience, id: 1 }, at: 0, of: 2 }, form });
    await save({ section: 'awards', opened: { item: { title: 'Đã xóa' }, at: 0, of: 9 }, form });
    expect(app.messages).toEqual([expect.stringContaining('kinh nghiệm'), expect.stringContaining('giải thưởng')]);
    expect([app.names(), await app.asked()]).toEqual([['bottomTabs', 'CUDProfileExp'], []]);
  });

  test('a record that a screen has sent for before a save does not undo it', async () => {
    await load();
    const { asked: since, profileOnlineInfo } = app.state().profileState;
    await save({ section: 'awards', item: { title: 'Mới hơn' }, form: app.show('CUDAward') });
    app.dispatch(profileActions.getProfileOnlineSucceeded({ profileOnlineInfo, since }));
    expect(held('awards').at(-1)).toMatchObject({ title: 'Mới hơn' });
  });

  test('of two loads the one that was sent last stays', async () => {
    const old = { status: 'success', data: { profile: { cv_id: 1, name: 'Cũ' } } };
    await app.rules([{ path: '/profile', delay: 100, body: old, times: 1 }]);
    app.dispatch(profileActions.getProfileOnline());
    await app.until(() => app.state().profileState.isLoadingProfileOnline);
    await app.arrive();
    await load();
    expect(app.state().profileState).toMatchObject({ isLoadingProfileOnline: false, profileOnlineInfo: { profile: { cv_id: 2005 } } });
  });
});

test.each([null, { profile: null }])('%j is the answer for a user without a profile', async data => {
  await app.rules([{ path: '/profile', body: { status: 'success', data }, times: 1 }]);
  app.dispatch(profileActions.getProfileOnline());
  await app.settle();
  const { profileOnlineInfo, hasNoProfile } = app.state().profileState;
  expect({ profileOnlineInfo, hasNoProfile }).toEqual({ profileOnlineInfo: {}, hasNoProfile: true });
  await load();
});

const picture = 'data:image/png;base64,iVBORw==';
const basic = { name: 'Minh Anh', slug: 'minh-anh' };
const late = 'Đã xảy ra lỗi trong quá trình cập nhật, vui lòng thử lại sau';
test.each([
  [profileActions.updatePersonalInfo({ dataPersonal: { name: 'Minh Anh' } }), 'ProfileOnlineInfo', 'Cập nhật thành công', late],
  [profileActions.updateBasicInformation(basic), 'UpdateProfileBasicInformation', '', late],
  [
    profileActions.updateProfileAvatar({ avatar: picture }),
    '',
    'Cập nhật thành công',
    'Đã có lỗi xảy ra trong quá trình cập nhật ảnh đại diện hồ sơ, vui lòng thử lại',
  ],
  [
    profileActions.updateProfileCover({ cover: picture }),
    '',
    'Cập nhật thành công',
    'Đã có lỗi xảy ra trong quá trình cập nhật ảnh bìa hồ sư, vui lòng thử lại',
  ],
])('%j goes out, and its form goes with the answer', async (action, closing, success, failure) => {
  const screen = closing || 'AccountSettings';
  app.show(screen);
  const lost = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  app.dispatch(action);
  await app.settle();
  lost.mockRestore();
  expect([app.messages, app.names()]).toEqual([
    [noReply, failure],
    ['bottomTabs', screen],
  ]);

  // The user looks at something else when the answer comes: the form goes once it is in front again.
  app.show(screen);
  app.dispatch(action);
  app.navigate(StackActions.push('Term'));
  await app.settle();
  expect([app.messages, app.names()]).toEqual([success ? [success] : [], ['bottomTabs', screen, 'Term']]);
  app.navigate(StackActions.pop());
  await app.settle();
  expect(app.names()).toEqual(closing ? ['bottomTabs'] : ['bottomTabs', screen]);
  expect((await app.asked()).at(-1)).toBe('GET /profile');
});

test('suggestions: the latest search wins, a failed one leaves only what was typed', async () => {
  await app.rules([{ path: '/profile/schools', delay: 100, times: 1 }]);
  app.dispatch(profileSearchActions.searchSchool({ keyword: 'kinh te' }));
  await app.arrive();
  app.dispatch(profileSearchActions.searchSchool({ keyword: 'song xanh' }));
  app.dispatch(profileSearchActions.searchCompany({ keyword: 'lua xanh' }));
  app.dispatch(profileSearchActions.searchSkill({ keyword: 'react' }));
  app.dispatch(profileSearchActions.searchOrganizationCertificate());
  await app.settle();
  const { schools, companies, skills, organizations } = app.state().profileSearchState;
  expect(schools.map(({ name }) => name)).toEqual(['Đại học Công nghệ Sông Xanh']);
  expect([companies[0].logo_url, skills[0].name, organizations.length]).toEqual([expect.stringMatching(/^http/), 'React', 6]);

  await app.rules([{ path: '/profile/*', status: 500, body: {} }]);
  app.dispatch(profileSearchActions.searchSchool({ keyword: 'song xanh' }));
  app.dispatch(profileSearchActions.searchOrganizationCertificate());
  await app.settle();
  expect(app.state().profileSearchState).toMatchObject({ schools: [], organizations, isLoadingOrganizationCertificate: false });
});

test('the next user starts without a profile and may create one, once', async () => {
  await app.rules([{ path: '/profile', delay: 100, times: 1 }]);
  app.dispatch(profileActions.getProfileOnline());
  await app.arrive();
  app.dispatch(purge());
  await app.signIn('cocv@velka.example');
  await app.settle();
  expect(app.state().profileState.profileOnlineInfo).toEqual({});

  app.show('VelkaProfileOnboarding');
  await app.rules([{ path: '/profile', status: 500, body: {}, times: 1 }]);
  app.dispatch(profileActions.initBlankProfile());
  await app.settle();
  expect([app.messages, await app.asked()]).toEqual([['Đã có lỗi xảy ra. Vui lòng thử lại sau!'], ['GET /profile']]);

  await app.rules([{ path: '/profile/init', status: 0, times: 1 }]);
  app.dispatch(profileActions.initBlankProfile());
  await app.settle();
  // That one may have been created all the same.
  await app.forget();
  app.dispatch(profileActions.initProfileFromCV({ cv_id: 4001 }));
  app.dispatch(profileActions.initBlankProfile());
  await app.settle();
  expect(await app.asked()).toEqual(['GET /profile', 'POST /profile/init-from-cv', 'GET /profile']);
  expect(held('experiences')).not.toHaveLength(0);
  app.dispatch(profileActions.initBlankProfile());
  await app.settle();
  expect(await app.asked()).toHaveLength(3);
});
