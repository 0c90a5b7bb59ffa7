/*
 * Supplies sample content for profiles: a set of extra CV sections and a complete professional
 * profile. Small helpers build attachments, date ranges and skills, which the sections and the
 * profile then combine. The sections are one shared object, whereas the profile is built anew on
 * each call, so a change to one profile does not show up in the next.
 */
import type { ProfileAttachment, ProfileLists } from '#/features/profile/model';
import type { Professional } from '../types';
import { positions, skills } from './configuration';

/**
 * The id selects the scene file, while the title serves as the file name too.
 */
const picture = (id: number, title: string): ProfileAttachment => ({
  type: 'image',
  title,
  filename: title,
  image_url: `/files/scene/${id}.svg`,
});
/**
 * Without an id the image_url key is left out altogether, which gives a link with no preview
 * picture.
 */
const link = (title: string, id?: number): ProfileAttachment => ({
  type: 'link',
  title,
  filename: 'Chưa có tiêu đề',
  description: 'Xem chi tiết trên trang của dự án',
  url: 'https://minhanh.example/so-chi-tieu',
  ...(id ? { image_url: `/files/scene/${id}.svg` } : {}),
});
/**
 * Starts as a link with picture 35; type and url must come after the spread, or the link's own
 * values would win.
 */
const video: ProfileAttachment = { ...link('Bộ biểu tượng trong một phút', 35), type: 'video', url: '/embed/35' };

/**
 * These date parts are spread into the items, so each item holds its own fields.
 */
const from = { start_month: 3, start_year: 2023 };
/**
 * A period that still runs has the word "present" in both end fields, where a finished one has a
 * month and a year.
 */
const open = { end_month: 'present', end_year: 'present' };
/**
 * Null in both fields means that no end is given, which is a different form from "present".
 */
const none = { end_month: null, end_year: null };

/** Items of every section that a CV does not fill, in each form that a profile may hold them in. */
export const furtherSections = {
  certificates: [
    { title: 'TOEIC 780', organization: 'Trung tâm Khảo thí Anh ngữ Vẹt Con', organization_id: 1, ...from, ...open, attachments: [picture(31, 'chung-chi.png')] },
    { title: 'Thiết kế trải nghiệm người dùng', organization: 'Học viện Thiết kế Bút Màu', organization_id: 6, ...from, end_month: 3, end_year: 2027, attachments: [] },
    { title: 'Lập trình web nâng cao', organization: 'Trung tâm Tin học Phím Sáng', organization_id: 5, start_month: 9, start_year: 2022, ...none, attachments: [] },
  ],
  awards: [
    { title: 'Nhân viên mới của năm', organization: 'Lụa Xanh Tech', start_month: 12, start_year: 2023, ...none, description: '', attachments: [] },
    { title: 'Giải nhì cuộc thi Ý tưởng sinh viên', organization: 'Đại học Công nghệ Sông Xanh', start_month: 5, start_year: 2020, ...none, description: '', attachments: [picture(36, 'trao-giai.png'), picture(37, 'ca-doi.png'), link('Bài báo về cuộc thi', 38)] },
  ],
  courses: [{ name: 'Thiết kế giao diện cho lập trình viên', organization: 'Học viện Thiết kế Bút Màu', ...from, end_month: 6, end_year: 2023, attachments: [] }],
  projects: [{ project_name: 'Sổ chi tiêu gia đình', customer: 'Dự án cá nhân', team_size: 2, my_position: 'Lập trình viên', my_responsibility: 'Thiết kế và viết ứng dụng', technology_used: 'React Native', start_month: '03', start_year: '2023', ...open, attachments: [picture(32, 'man-hinh.png'), link('Sổ chi tiêu', 33)] }],
  products: [{ name: 'Bộ biểu tượng Nắng', category: 'Thiết kế', release_month: '8', release_year: '2024', description: '120 biểu tượng miễn phí', attachments: [video, picture(34, 'bieu-tuong.png')] }],
  social_activities: [
    { organization: 'Lớp học cuối tuần', position_name: 'Người hướng dẫn', ...from, ...open, description: 'Dạy tin học cho trẻ em mỗi sáng Chủ nhật.', attachments: [] },
    { organization: 'Đội trồng cây Hồ Xanh', start_month: 2, start_year: 2021, end_month: 4, end_year: 2021, description: 'Trồng 300 cây quanh hồ.', attachments: [picture(39, 'trong-cay.png'), link('Trang của đội')] },
  ],
} satisfies ProfileLists; // biome-ignore format: one item a line

const idOf = (list: { id: number; name: string }[], name: string) => list.find(item => item.name === name)?.id;
/**
 * Takes the type first so that the result can go straight to map, whose extra index argument is
 * then ignored. A title that the skills list lacks keeps its text and gets an undefined skill_id.
 */
const skill = (type: number) => (title: string) => ({ skill_id: idOf(skills, title), title, type });

/**
 * Only the first position is looked up for an id; the other two have just a name, so both forms
 * occur in one profile. Without an argument active_at is undefined.
 */
export const createProfessional = (active_at?: Date): Professional => ({
  active_at,
  employer_contact_channel: 1,
  open_to_work_status: 1,
  employer_contact_type: 1,
  title: 'Trưởng nhóm kỹ thuật, 8 năm làm sản phẩm thương mại điện tử',
  current_position: 2,
  experience_with_positions: [
    { type: 1, position_id: idOf(positions, 'Trưởng Nhóm Kỹ Thuật'), position_name: 'Trưởng Nhóm Kỹ Thuật', experience: 3 },
    { type: 2, position_name: 'Kỹ Sư Phần Mềm Backend', experience: 3 },
    { type: 2, position_name: 'Lập trình viên Java', experience: 2 },
  ],
  main_skills: ['Node.js', 'Agile', 'SQL'].map(skill(1)),
  supplementary_skills: ['Docker', 'Git'].map(skill(2)),
  achievements: [{ id: 3201, name: 'Nhân viên xuất sắc của năm', type: 2, received_at_month: '12', received_at_year: '2023' }],
  websites: [{ id: 3301, type: 4, link: 'https://github.example/quanghuy' }],
  languages: [{ id: 3401, language_id: 1, level: 4 }],
  ignoredEmployers: [],
  gaveMedals: {},
});
