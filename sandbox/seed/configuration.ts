/*
 * Defines the lookup tables for filters and forms and assembles them, with catalogues derived from
 * the trades, into one record. Keys tie the tables together: three years of experience become key
 * 5, six or more become 8, and salary key 8 has a label but no range, which the job search takes
 * to mean no stated pay. Catalogue ids are positions counted from 1 when the module loads, so
 * editing the trades can renumber them; looking entries up by name avoids relying on a number.
 * Page links are made by the function that the caller passes in.
 */
import { fold } from '../text';
import { places } from './places';
import { quietCategories, trades } from './trades';

/** Key-to-label tables; the keys are what filters and forms send. */
export const options = {
  exp: {
    1: 'Chưa có kinh nghiệm',
    2: 'Dưới 1 năm',
    3: '1 năm',
    4: '2 năm',
    5: '3 năm',
    6: '4 năm',
    7: '5 năm',
    8: 'Trên 5 năm',
  },
  salary: {
    1: 'Dưới 10 triệu',
    2: '10 - 15 triệu',
    3: '15 - 20 triệu',
    4: '20 - 25 triệu',
    5: '25 - 30 triệu',
    6: '30 - 50 triệu',
    7: 'Trên 50 triệu',
    8: 'Thoả thuận',
  },
  job_type: { 1: 'Toàn thời gian', 3: 'Bán thời gian', 5: 'Thực tập', 6: 'Thời vụ' },
  welfare: {
    1: 'Thưởng lương tháng 13',
    2: 'Bảo hiểm sức khỏe',
    3: 'Du lịch hằng năm',
    4: 'Đào tạo chuyên môn',
    5: 'Cổ phiếu thưởng',
    6: 'Hỗ trợ ăn trưa',
    7: 'Khám sức khỏe định kỳ',
  },
  work_culture: {
    1: 'Linh hoạt thời gian',
    2: 'Làm việc từ xa',
    3: 'Trao quyền chủ động',
    4: 'Cởi mở, ít cấp bậc',
    5: 'Kỷ luật, quy trình rõ ràng',
    6: 'Năng động, nhiều thử thách',
  },
};

/** What the salary keys cover, in million dong. */
export const salaryRanges: Record<string, [from: number, to: number]> = {
  1: [0, 10],
  2: [10, 15],
  3: [15, 20],
  4: [20, 25],
  5: [25, 30],
  6: [30, 50],
  7: [50, Number.POSITIVE_INFINITY],
};

/** The key of the experience table for a number of years. */
export const experienceKey = (years: number) => (years === 0 ? 1 : Math.min(years + 2, 8));

/**
 * Sorting comes before numbering, so ids follow Vietnamese alphabetical order and a new category
 * shifts those after it. The spread makes a fresh array, which the sort may reorder without
 * touching the trades. `fields` in the record below numbers the same trade names in their original
 * order, so an id from one list does not fit the other.
 */
export const categories = [...trades.map(({ category }) => category), ...quietCategories]
  .sort((first, second) => first.localeCompare(second, 'vi'))
  .map((name, index) => ({ id: index + 1, name, enabled_for_job: 1 }));

/**
 * The set drops skills that several trades share and keeps the place of the first, so the ids have
 * no gaps. The positions below are not reduced this way: a title found in two trades would appear
 * twice, under two ids.
 */
export const skills = [...new Set(trades.flatMap(trade => trade.skills))].map((name, index) => ({ id: index + 1, name }));

/** The catalogue of positions: what people call the jobs, without place and pay. */
export const positions = trades.flatMap(trade => trade.positions.map(([title]) => title)).map((name, index) => ({ id: index + 1, name }));

/**
 * Used three times in the record: as suggestions paired with their folded form, after the
 * positions among the recommended keywords, and as the popular list itself. That last use passes
 * on this very array, so changing it in one record would change it in all.
 */
const popular = [
  'Nhân viên kinh doanh', 'Kế toán', 'Marketing', 'Thực tập sinh', 'Part time', 'React Native', 'Thiết kế đồ họa', 'Chăm sóc khách hàng',
  'Hành chính nhân sự', 'Giáo viên tiếng Anh', 'Kỹ sư xây dựng', 'Lái xe', 'Tester', 'Bán hàng', 'Content', 'Dược sĩ', 'Logistics', 'Lễ tân',
]; // biome-ignore format: a list to skim

/** The record that the app reads at every start. */
export const createConfiguration = (url: (path: string) => string) => ({
  config: options,
  cities: places.map(({ id, parent, name, short_name, postal_code }) => ({ id, parent, name, short_name, postal_code })),
  categories,
  skills,
  fields: trades.map(({ category }, index) => ({ id: index + 1, name: category })),
  web_view: {
    intro_url: url('/pages/gioi-thieu'),
    help_url: url('/pages/tro-giup'),
    tos_url: url('/pages/dieu-khoan-dich-vu'),
    privacy_url: url('/pages/chinh-sach-bao-mat'),
  },
  app_latest_version: { ios: '1.0.0', android: '1.0.0' },
  is_chat_on: true,
  disable_feature: { job_fitness: false },
  cv_avatar_root_url: url('/files/cv-avatar/'),
  firebase_topics: ['velka_all'],
  suggest_keywords: Object.fromEntries(popular.map(keyword => [keyword, fold(keyword)])),
  recommended_keywords: [...positions.map(({ name }) => name), ...popular],
  related_keywords: {
    'Nhân viên kinh doanh': 'sale, bán hàng, tư vấn, telesale, thị trường',
    'Lập trình viên': 'developer, it, phần mềm, react, java, kỹ sư',
    'Kế toán tổng hợp': 'kế toán, kiểm toán, thuế, sổ sách',
    'Thiết kế đồ họa': 'designer, photoshop, mỹ thuật, ui, ux',
    'Hành chính nhân sự': 'hr, tuyển dụng, văn phòng, lễ tân, thư ký',
    'Việc làm bán thời gian': 'part time, sinh viên, cuối tuần, ca tối',
  },
  popular_keywords: popular,
  profile_major: [
    'Công nghệ thông tin', 'Kế toán', 'Kinh tế đối ngoại', 'Kỹ thuật cơ khí', 'Luật kinh tế', 'Marketing', 'Ngôn ngữ Anh', 'Quản trị kinh doanh',
    'Quản trị nhân lực', 'Sư phạm Toán', 'Tài chính - Ngân hàng', 'Thiết kế đồ họa', 'Dược học', 'Kỹ thuật xây dựng', 'Truyền thông đa phương tiện',
    'Khoa học máy tính', 'Kỹ thuật phần mềm', 'An toàn thông tin', 'Hệ thống thông tin quản lý', 'Kỹ thuật điện', 'Điện tử - Viễn thông', 'Tự động hóa',
    'Công nghệ thực phẩm', 'Công nghệ sinh học', 'Kỹ thuật hóa học', 'Kỹ thuật ô tô', 'Kiến trúc', 'Quy hoạch đô thị', 'Thiết kế nội thất',
    'Thiết kế thời trang', 'Kiểm toán', 'Thương mại điện tử', 'Logistics và chuỗi cung ứng', 'Quản trị khách sạn', 'Quản trị du lịch và lữ hành',
    'Quan hệ công chúng', 'Báo chí', 'Ngôn ngữ Nhật', 'Ngôn ngữ Hàn Quốc', 'Ngôn ngữ Trung Quốc', 'Giáo dục mầm non', 'Tâm lý học', 'Điều dưỡng',
    'Y khoa', 'Nông học',
  ], // biome-ignore format: a list to skim
  profile_position: positions.map(({ name }) => name),
  linkra_feedback_url: url('/pages/gop-y-linkra'),
  banner_tet_2024_link: url('/pages/viec-lam-dau-nam'),
  banner_tet_2024_active: true,
  blog_velka_default_category_id: 11,
  blog_velka_scholarship_category_id: 15,
  blog_velka_book_category_id: 16,
});
