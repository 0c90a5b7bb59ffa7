import type { ItemChange, ProfileSection } from '../model';
import { profileActions } from './profileState';
import { startStage } from './stage.fixture';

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
const lists: [screen: string, path: string, failure: string, change: (rest: Rest) => ItemChange, shown?: string][] = [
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
  ],
  [
    'CUDAward',
    'award',
    'cập nhật thông tin giải thưởng, vui lòng thử lại sau',
    rest => ({ section: 'awards', item: { title: 'Mới' }, ...rest }),
  ],
  [
    'CUDSkill',
    'skill',
    'cập nhật thông kỹ năng, vui lòng thử lại sau',
    rest => ({ section: 'skills', item: { title: 'Mới' }, isFirst: true, ...rest }),
  ],
  [
    'CUDProfileCourse',
    'course',
    'cập thông tin khóa học, vui lòng thử lại',
    rest => ({ section: 'courses', item: { name: 'Mới' }, ...rest }),
  ],
  [
    'CUDProfileActivity',
    'social-activity',
    'cập nhật thông tin hoạt động xã hội, vui lòng thử lại',
    rest => ({ section: 'social_activities', item: { organization: 'Mới' }, ...rest }),
  ],
  [
    'CUDProfileProduct',
    'product',
    'cập nhật thông tin sản phẩm, vui lòng thử lại',
    rest => ({ section: 'products', item: { name: 'Mới' }, ...rest }),
  ],
  [
    'CUDProfileProject',
    'project',
    'cập nhật thông tin dự án, vui lòng thử lại',
    rest => ({ section: 'projects', item: { project_name: 'Mới' }, ...rest }),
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
