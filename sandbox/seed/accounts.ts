/*
 * Builds six sample accounts, from a newcomer with nothing filled in to users with documents,
 * applications and a professional profile. Each begins as the same empty account and overrides
 * some fields. Documents and profiles are added in later steps, because they are made from the
 * finished account, and a profile can be filled only once the CV it draws on exists. Dates are
 * counted back from the moment of creation. Some values depend on positions in the job list and on
 * ids and names in the other seed tables, so changes there show up here.
 */
import { blankDocument, type SavedDocument } from '../documents';
import { createProfile, fillFromCV } from '../profiles';
import type { Account } from '../state';
import type { Job } from '../types';
import { categories, positions, skills } from './configuration';
import { placeNamed } from './places';
import { createProfessional, furtherSections } from './profiles';
import { sampleCV, sampleLetter } from './templates';
import { unusualCVs } from './unusualCVs';

const HOUR = 60 * 60 * 1000;
/**
 * Reads the clock at each call, so the ages stay the same however late the seed is created: 26
 * hours is a little over a day ago.
 */
const ago = (hours: number) => new Date(Date.now() - hours * HOUR);

/** Somebody who has just registered. */
export const createAccount = (id: number, email: string, fullname: string, password?: string): Account => ({
  id,
  email,
  fullname,
  password,
  is_email_verified: false,
  is_job_waiting_on: false,
  is_allow_epl_view_cv: false,
  suggestion: {},
  emailSettings: {},
  privacySettings: { flg_job_offer: 0, flg_velka_review: 0 },
  savedJobs: [],
  ignoredJobs: [],
  applications: [],
  followedCompanies: [],
  jobAlerts: [],
  notifications: [
    {
      id: id * 1000 + 1,
      headings: `Chào mừng ${fullname} đến với Velka!`,
      contents: 'Hoàn thiện hồ sơ để nhà tuyển dụng tìm thấy bạn nhanh hơn.',
      viewed: 0,
      created_at: new Date(),
      payload: { type: 'screen', screen_name: 'Profile' },
    },
  ],
  cvs: [],
  letters: [],
  uploadedCVs: [],
  hasDoneJobDemandSurvey: false,
});

/**
 * Ids come in the order of the list, not of the names. A name that the list lacks is skipped
 * without an error, so renaming a position or skill in the catalogue shortens the result here.
 */
const idsOf = (list: { id: number; name: string }[], ...names: string[]) =>
  list.filter(({ name }) => names.includes(name)).map(({ id }) => id);

export function createAccounts(jobs: Job[]): Account[] {
  const password = 'matkhau123';
  const newcomer = createAccount(1, 'moi@velka.example', 'Trần Bảo Ngọc', password);

  const seeker: Account = {
    ...createAccount(2, 'ungvien@velka.example', 'Nguyễn Minh Anh', password),
    phone: '0901234567',
    avatar: '/files/avatar/2.svg',
    is_email_verified: true,
    is_job_waiting_on: true,
    is_allow_epl_view_cv: true,
    survey: { exp: '4', positions: idsOf(positions, 'Frontend Developer (ReactJS)', 'Lập Trình Viên React Native'), locations: [1, 2] },
    suggestion: {
      gender: 1,
      positions: idsOf(positions, 'Frontend Developer (ReactJS)', 'Lập Trình Viên React Native'),
      categories: idsOf(categories, 'IT phần mềm'),
      skills: idsOf(skills, 'JavaScript', 'TypeScript', 'React', 'Git', 'Agile'),
      exp: '4',
      salary: '4',
      cities: [placeNamed('Hà Nội')?.id ?? 1],
    },
    savedJobs: jobs.filter((_, index) => [4, 30, 90, 130, 222].includes(index)).map(({ id }) => id),
    followedCompanies: [1001, 1005, 1016],
    jobAlerts: [
      {
        id: 1,
        keyword: 'React Native',
        city_id: 1,
        district_id: null,
        exp: '4',
        salary: null,
        category_id: null,
        advanced_type: null,
        created_at: ago(90),
      },
    ],
  };
  // Assigned after the literal because each application copies the name, email and phone of the
  // finished account. The newest comes first: ages run from 3 to 900 hours, while ids fall from
  // 301 to 298.
  seeker.applications = [3, 60, 260, 900].map((hours, index) => {
    // Takes jobs 12, 83, 154 and 225, so the list needs at least 226 entries; with fewer, reading
    // the id below throws.
    const job = jobs[index * 71 + 12];
    return {
      id: 301 - index,
      job_id: job.id,
      at: ago(hours),
      cv_title: index === 2 ? 'CV Minh Anh 2024.pdf' : 'Frontend Developer',
      cv_path: '/documents/2001.html',
      fullname: seeker.fullname,
      email: seeker.email,
      phone: seeker.phone ?? '',
      letter: index === 0 ? 'Em có 2 năm làm React và rất thích sản phẩm của công ty. Mong được trao đổi thêm ạ.' : '',
    };
  });
  seeker.notifications = notificationsOf(jobs);
  // The first CV has full content, the second starts blank and gets its sections below.
  const [frontend, plain] = [
    frontendCV(2001, seeker),
    { ...blankDocument(2002, 'vi', 'CV xin việc'), template: 'giay_trang', template_id: 8 },
  ];
  // Replaces the data as a whole, so the layout must name each section to be placed: here just the
  // profile and the experience borrowed from the sample CV.
  plain.data = {
    layout: { header: ['profile'], content: ['experience'] },
    profile: { fullname: seeker.fullname },
    experience: sampleCV('vi').experience,
  };
  plain.updated_at = ago(700);
  seeker.cvs = [frontend, plain];
  // Ids are given out by hand across CVs, letters, uploads and the profile: 2001 to 2006 for this
  // account, 3001 and 3005 for the next. A new document needs a number not yet taken.
  seeker.letters = [letterOf(2003, seeker), openLetterOf(2006, seeker)];
  // Not primary, since `frontend` already holds that mark.
  seeker.uploadedCVs = [{ id: 2004, title: 'CV Minh Anh 2024.pdf', path: '/documents/2001.pdf', updated_at: ago(2000), is_primary: false }];
  seeker.profile = createProfile(2005, seeker);
  // The counter supplies ids from 2101 on, clear of the documents numbered above.
  fillFromCV(seeker.profile, frontend, counter(2100));
  // Runs after the filling, so these values win over anything taken from the CV. The birth date is
  // written year first here, while the CV holds the same day as 12/04/1999.
  Object.assign(seeker.profile, {
    description: 'Lập trình viên giao diện thích những sản phẩm gọn gàng, dễ dùng. Đang học thêm về React Native.',
    address: 'Cầu Giấy, Hà Nội',
    dob: '1999-04-12',
    gender: 1,
    cover: '/files/cover/7.svg',
    updated_at: ago(30),
  });
  // Merges by section name: a section of the same name is replaced, the others stay. The section
  // values are shared with `furtherSections`, not copied.
  Object.assign(seeker.profile.sections, furtherSections);

  // Saves the first three jobs marked `is_plyx`, or fewer if the list has fewer, and keeps six
  // notifications, which is one of each kind.
  const member: Account = {
    ...createAccount(3, 'plyx@velka.example', 'Phạm Quang Huy', password),
    phone: '0912345678',
    avatar: '/files/avatar/3.svg',
    is_email_verified: true,
    is_job_waiting_on: true,
    is_allow_epl_view_cv: true,
    survey: { exp: '8', positions: idsOf(positions, 'Trưởng Nhóm Kỹ Thuật'), locations: [2] },
    suggestion: {
      gender: 2,
      positions: idsOf(positions, 'Trưởng Nhóm Kỹ Thuật'),
      categories: idsOf(categories, 'IT phần mềm'),
      skills: idsOf(skills, 'Java', 'Node.js', 'SQL', 'Docker', 'Agile', 'Git'),
      exp: '8',
      salary: '7',
      cities: [placeNamed('Hồ Chí Minh')?.id ?? 2],
    },
    savedJobs: jobs
      .filter(({ is_plyx }) => is_plyx)
      .slice(0, 3)
      .map(({ id }) => id),
    followedCompanies: [1001],
    notifications: notificationsOf(jobs).slice(0, 6),
    hasDoneJobDemandSurvey: true,
  };
  // Only the outer title and date differ from the other frontend CVs; the title inside the data
  // stays as it was.
  member.cvs = [{ ...frontendCV(3001, member), title: 'Engineering Manager', updated_at: ago(400) }];
  member.profile = createProfile(3005, member);
  fillFromCV(member.profile, member.cvs[0], counter(3100));
  // Must follow the filling, or the CV could overwrite it.
  member.profile.position = 'Trưởng nhóm kỹ thuật';
  // The date, 100 days back, is what sets this account apart from `notJoined`, which passes none.
  member.professional = createProfessional(ago(2400));

  // Needs its own statement, as both calls below read the account. It has no phone, so the phone
  // in its CV is undefined.
  const withCVs: Account = { ...createAccount(4, 'cocv@velka.example', 'Lê Thu Hà', password), is_email_verified: true };
  withCVs.cvs = [frontendCV(4001, withCVs), ...unusualCVs(4002, withCVs)];
  const notJoined: Account = {
    ...createAccount(5, 'chuavao@velka.example', 'Võ Hoàng Nam', password),
    is_email_verified: true,
    professional: createProfessional(),
  };
  // Verified and with a phone, but without a `professional` record, unlike the account before it.
  const invited: Account = {
    ...createAccount(6, 'duoc_moi@velka.example', 'Đỗ Khánh Linh', password),
    phone: '0987654321',
    is_email_verified: true,
  };
  return [newcomer, seeker, member, withCVs, notJoined, invited];
}

/**
 * Each call keeps a count of its own and returns numbers after the start: 2100 gives 2101, then
 * 2102. As a constant declared below its use, it is ready only once the module has loaded, so
 * `createAccounts` must not be called while loading.
 */
const counter = (from: number) => {
  let last = from;
  return () => ++last;
};

/**
 * Copies name, email and phone at the time of the call; later changes to the account do not reach
 * the CV. The layout assigns sections to columns by their key in `data`, so the two have to be
 * renamed together.
 */
const frontendCV = (id: number, { fullname, email, phone }: Account): SavedDocument => ({
  ...blankDocument(id, 'vi', 'Frontend Developer'),
  template: 'bien_xa',
  template_id: 6,
  style: { lang: 'vi', color: '0369A1', font: 'default', fontsize: 'normal', spacing: 'normal' },
  is_primary: true,
  updated_at: ago(26),
  data: {
    layout: { header: ['profile'], left: ['skillrate', 'certification', 'interest'], main: ['objective', 'experience', 'education', 'project'] },
    global: { cv_title: 'Frontend Developer' },
    profile: { fullname, email, phone, title: 'Frontend Developer', address: 'Cầu Giấy, Hà Nội', gender: '', dob: '12/04/1999', website: '', avatar: '' },
    objective: { objective: '<p>Trở thành kỹ sư sản phẩm, làm ra giao diện mà ai cũng dùng được ngay lần đầu.</p>' },
    experience: [
      { position: 'Frontend Developer', company: 'Công ty Cổ phần Công nghệ Lụa Xanh', start: '05/2023', end: 'Hiện tại', experience: '<ul><li>Xây thư viện thành phần dùng chung cho 4 sản phẩm</li><li>Giảm 40% thời gian tải trang</li></ul>' },
      { position: 'Thực tập sinh lập trình web', company: 'Công ty TNHH Phần mềm Đom Đóm', start: '09/2022', end: '04/2023', experience: '<p>Làm trang quản trị cho ứng dụng học tập.</p>' },
    ],
    education: [{ school: 'Đại học Công nghệ Sông Xanh', title: 'Công nghệ thông tin', start: '09/2017', end: '06/2022', details: '<p>GPA 3.4/4</p>' }],
    project: [{ project_name: 'Sổ chi tiêu gia đình', start: '01/2024', end: '03/2024', customer: 'Dự án cá nhân', team_size: '1', my_position: 'Tác giả', my_responsibility: '<p>Thiết kế và lập trình</p>', technologies_used: '<p>React Native</p>', description: '<p>Ứng dụng ghi chép chi tiêu không cần mạng.</p>' }],
    skillrate: [{ title: 'React', rate: 4 }, { title: 'TypeScript', rate: 4 }, { title: 'Tiếng Anh', rate: 3 }],
    certification: [{ title: 'TOEIC 780', certification_time: '2022' }],
    interest: [{ title: 'Đạp xe' }, { title: 'Nấu ăn' }],
  },
}); // biome-ignore format: one item a line

const letterOf = (id: number, { fullname, email, phone }: Account): SavedDocument => ({
  ...blankDocument(id, 'vi', 'Thư ứng tuyển Frontend'),
  template: 'thu_tay',
  template_id: 104,
  updated_at: ago(50),
  data: {
    layout: { header: ['profile'], content: ['receiver', 'content'] },
    profile: { fullname, email, phone, address: 'Cầu Giấy, Hà Nội' },
    ...sampleLetter(),
  },
});

/** Names nobody: its receiver is written but not shown. */
function openLetterOf(id: number, writer: Account): SavedDocument {
  const letter = letterOf(id, writer);
  // Leaves out `receiver`, whose text stays in the data.
  const layout = { left: ['profile'], body: ['content'] };
  // The new layout comes after the spread, otherwise the one from the first letter would win.
  return { ...letter, title: 'Thư ngỏ', template: 'phong_bi', template_id: 103, data: { ...letter.data, layout } };
}

/** One of each kind that leads somewhere, and enough older ones for a second page. */
function notificationsOf(jobs: Job[]): Account['notifications'] {
  // Reads the third job, so the list needs at least three. The company in the review entry repeats
  // the id and name of the first row of the company table.
  const kinds = [
    {
      headings: 'Nhà tuyển dụng vừa xem CV của bạn',
      contents: 'Lụa Xanh Tech đã xem CV "Frontend Developer". Xem ai đang quan tâm đến bạn nhé!',
      payload: { type: 'screen', screen_name: 'EmployerViewCV' },
    },
    {
      headings: `Việc mới phù hợp: ${jobs[2].title}`,
      contents: 'Mức lương tốt, gần nơi bạn muốn làm việc. Ứng tuyển sớm để có lợi thế.',
      payload: { type: 'screen', screen_name: 'JobDetail', job_id: jobs[2].id },
    },
    {
      headings: 'Chia sẻ cảm nhận về nơi bạn từng phỏng vấn',
      contents: 'Đánh giá của bạn giúp ích cho hàng nghìn ứng viên khác.',
      payload: {
        type: 'screen',
        screen_name: 'ReviewCompany',
        companies: JSON.stringify([{ id: 1001, name: 'Công ty Cổ phần Công nghệ Lụa Xanh' }]),
      },
    },
    {
      headings: 'Khám phá tính cách nghề nghiệp của bạn',
      contents: 'Làm bài trắc nghiệm MBTI trong 10 phút.',
      payload: { type: 'screen', screen_name: 'MBTI' },
    },
    {
      headings: 'Sự kiện: Ngày hội việc làm trực tuyến',
      contents: 'Hơn 50 doanh nghiệp tham gia. Đăng ký giữ chỗ ngay hôm nay.',
      image: '/files/event/1.svg',
      payload: { type: 'screen', screen_name: 'EventList', event_id: 1 },
    },
    {
      headings: 'Những việc bạn đã lưu sắp hết hạn',
      contents: '',
      payload: { type: 'screen', screen_name: 'Jobs', job_category: 'SAVED' },
    },
  ];
  // Cycles through the six kinds, so entry 6 repeats entry 0 with another id and date. Ids fall
  // from 700 to 674 and the first four are unread. Age grows with the square of the index: 1, 3,
  // 9, 19 hours, up to 1353, about 56 days.
  return Array.from({ length: 27 }, (_, index) => ({
    ...kinds[index % kinds.length],
    id: 700 - index,
    viewed: index < 4 ? 0 : 1,
    created_at: ago(1 + index * index * 2),
  }));
}
