export type Lang = 'vi' | 'en' | 'jp';
type Group = { name: string; blocks: string[]; fixed: boolean };
export type Template = {
  id: number;
  name: string;
  title: string;
  colors: string[];
  groups: Group[];
  uses: number;
  langs: Lang[];
  /** An old template, whose blocks cannot be chosen. */
  isRigid?: boolean;
};

const main = ['objective', 'experience', 'education', 'project', 'activity', 'research_experience', 'additional_info'];
const side = ['skillrate', 'skillgroup', 'skills', 'certification', 'award', 'interest', 'interests', 'reference'];
const contact: Group = { name: 'header', blocks: ['profile'], fixed: true };

const oneColumn: Group[] = [contact, { name: 'content', blocks: [...main, ...side], fixed: false }];
const sideLeft: Group[] = [contact, { name: 'left', blocks: side, fixed: false }, { name: 'main', blocks: main, fixed: false }];
const withoutContact: Group[] = [
  { name: 'left', blocks: side, fixed: false },
  { name: 'main', blocks: main, fixed: false },
];
const sideRight: Group[] = [contact, { name: 'main', blocks: main, fixed: false }, { name: 'right', blocks: side, fixed: false }];

/** The newest first. */
export const cvTemplates: Template[] = [
  { id: 12, name: 'suong_mai', title: 'Sương mai', colors: ['00B14F', '2563EB', 'E11D48', '334155'], groups: sideLeft, uses: 310, langs: ['vi', 'en', 'jp'] },
  { id: 11, name: 'thuoc_ke', title: 'Thước kẻ', colors: ['1F2937', '0E7C66', 'B45309'], groups: oneColumn, uses: 880, langs: ['vi', 'en', 'jp'] },
  { id: 10, name: 'cua_so', title: 'Cửa sổ', colors: ['2563EB', '7C3AED', '0891B2'], groups: sideRight, uses: 1250, langs: ['vi', 'en'] },
  { id: 9, name: 'la_tre', title: 'Lá tre', colors: ['15803D', '0F766E', '65A30D'], groups: sideLeft, uses: 2100, langs: ['vi', 'en', 'jp'] },
  { id: 8, name: 'giay_trang', title: 'Giấy trắng', colors: ['475569', '111827'], groups: oneColumn, uses: 5400, langs: ['vi', 'en', 'jp'] },
  { id: 7, name: 'gach_ngoi', title: 'Gạch ngói', colors: ['C2410C', '9F1239', 'A16207'], groups: sideRight, uses: 640, langs: ['vi'] },
  { id: 6, name: 'bien_xa', title: 'Biển xa', colors: ['0369A1', '0E7490', '1D4ED8'], groups: sideLeft, uses: 3300, langs: ['vi', 'en'] },
  { id: 5, name: 'dem_thanh_pho', title: 'Đêm thành phố', colors: ['312E81', '1E293B', '6D28D9'], groups: sideLeft, uses: 970, langs: ['vi', 'en', 'jp'] },
  { id: 4, name: 'hop_but', title: 'Hộp bút', colors: ['DB2777', 'EA580C', '16A34A'], groups: sideRight, uses: 1840, langs: ['vi', 'en'] },
  { id: 3, name: 'van_phong', title: 'Văn phòng', colors: ['00B14F', '334155'], groups: oneColumn, uses: 7200, langs: ['vi', 'en', 'jp'] },
  { id: 2, name: 'khong_ten', title: 'Không tên', colors: ['0F766E', '7C2D12'], groups: withoutContact, uses: 150, langs: ['vi', 'en', 'jp'] },
  { id: 1, name: 'ban_dau', title: 'Bản đầu', colors: ['334155'], groups: oneColumn, uses: 40, langs: ['vi', 'en', 'jp'], isRigid: true },
]; // biome-ignore format: one template a line

const underSender: Group[] = [contact, { name: 'content', blocks: ['receiver', 'content'], fixed: false }];
const besideSender: Group[] = [
  { ...contact, name: 'left' },
  { name: 'right', blocks: ['receiver'], fixed: false },
  { name: 'body', blocks: ['content'], fixed: true },
];
export const letterTemplates: Template[] = [
  { id: 104, name: 'thu_tay', title: 'Thư tay', colors: ['00B14F', '334155', '2563EB'], groups: underSender, uses: 900, langs: ['vi', 'en', 'jp'] },
  { id: 103, name: 'phong_bi', title: 'Phong bì', colors: ['B45309', '0E7C66'], groups: besideSender, uses: 1500, langs: ['vi', 'en', 'jp'] },
  { id: 102, name: 'con_tem', title: 'Con tem', colors: ['E11D48', '7C3AED', '0891B2'], groups: underSender, uses: 400, langs: ['vi', 'en'] },
  { id: 101, name: 'trang_trong', title: 'Trang trọng', colors: ['1F2937', '0F766E'], groups: besideSender, uses: 2600, langs: ['vi', 'en', 'jp'] },
]; // biome-ignore format: one template a line

export const fonts = [
  { value: 'default', title: 'Mặc định' },
  { value: 'roboto', title: 'Roboto' },
  { value: 'serif', title: 'Có chân' },
  { value: 'mono', title: 'Máy chữ' },
];

/** Titles of the blocks as the rendered page prints them. */
export const blockTitles: Record<string, [vi: string, en: string, jp: string]> = {
  objective: ['Mục tiêu nghề nghiệp', 'Objective', '志望動機'],
  experience: ['Kinh nghiệm làm việc', 'Work experience', '職歴'],
  research_experience: ['Kinh nghiệm nghiên cứu', 'Research experience', '研究経験'],
  activity: ['Hoạt động', 'Activities', '活動'],
  education: ['Học vấn', 'Education', '学歴'],
  award: ['Danh hiệu và giải thưởng', 'Awards', '受賞歴'],
  project: ['Dự án', 'Projects', 'プロジェクト'],
  certification: ['Chứng chỉ', 'Certificates', '資格'],
  interest: ['Sở thích', 'Interests', '趣味'],
  interests: ['Sở thích', 'Interests', '趣味'],
  skillrate: ['Các kỹ năng', 'Skills', 'スキル'],
  skillgroup: ['Nhóm kỹ năng', 'Skill groups', 'スキル分野'],
  skills: ['Kỹ năng', 'Skills', 'スキル'],
  additional_info: ['Thông tin thêm', 'Additional information', '備考'],
  reference: ['Người giới thiệu', 'References', '推薦者'],
  receiver: ['Người nhận', 'To', '宛先'],
  content: ['Nội dung', 'Letter', '本文'],
};
export const langIndex: Record<Lang, 0 | 1 | 2> = { vi: 0, en: 1, jp: 2 };

/** What a new CV starts with, so that the user sees where things go. */
export const sampleCV = (lang: Lang): Record<string, unknown> => samples[lang];
const samples: Record<Lang, Record<string, unknown>> = {
  vi: {
    objective: { objective: '<p>Mong muốn làm việc trong môi trường chuyên nghiệp, học hỏi mỗi ngày và tạo ra sản phẩm có ích.</p>' },
    experience: [
      { position: 'Nhân viên kinh doanh', company: 'Công ty ABC', start: '03/2022', end: 'Hiện tại', experience: '<ul><li>Phát triển 40 khách hàng mới mỗi quý</li><li>Hướng dẫn 2 nhân viên mới</li></ul>' },
      { position: 'Thực tập sinh', company: 'Công ty XYZ', start: '06/2021', end: '12/2021', experience: '<p>Hỗ trợ chăm sóc khách hàng và nhập liệu.</p>' },
    ],
    education: [{ school: 'Đại học Kinh tế', title: 'Quản trị kinh doanh', start: '2018', end: '2022', details: '<p>Tốt nghiệp loại Giỏi</p>' }],
    skillrate: [{ title: 'Tin học văn phòng', rate: 4 }, { title: 'Tiếng Anh', rate: 3 }],
    certification: [{ title: 'TOEIC 750', certification_time: '2021' }],
    interest: [{ title: 'Đọc sách' }, { title: 'Chạy bộ' }],
  },
  en: {
    objective: { objective: '<p>To grow in a professional team and build things that people find useful.</p>' },
    experience: [{ position: 'Sales executive', company: 'ABC Company', start: '03/2022', end: 'Present', experience: '<ul><li>Won 40 new customers every quarter</li></ul>' }],
    education: [{ school: 'University of Economics', title: 'Business administration', start: '2018', end: '2022', details: '<p>Graduated with distinction</p>' }],
    skillrate: [{ title: 'Office software', rate: 4 }, { title: 'English', rate: 4 }],
    certification: [{ title: 'TOEIC 750', certification_time: '2021' }],
  },
  jp: {
    objective: { objective: '<p>専門的な環境で成長し、役に立つものを作りたいです。</p>' },
    experience: [{ position: '営業', company: 'ABC社', start: '2022/03', end: '現在', experience: '<p>四半期ごとに新規顧客40社を開拓</p>' }],
    education: [{ school: '経済大学', title: '経営学', start: '2018', end: '2022', details: '' }],
    skillrate: [{ title: '日本語', rate: 3 }],
  },
}; // biome-ignore format: one item a line

const sampleLetters: Record<Lang, { receiver: string; company: string; subject: string; body: string }> = {
  vi: {
    receiver: 'Kính gửi: Phòng Nhân sự',
    company: 'Công ty ABC',
    subject: 'Thư ứng tuyển vị trí Nhân viên kinh doanh',
    body: '<p>Tôi được biết quý công ty đang tuyển dụng vị trí này và nhận thấy kinh nghiệm của mình phù hợp với yêu cầu.</p><p>Rất mong được trao đổi thêm trong buổi phỏng vấn.</p>',
  },
  en: {
    receiver: 'Dear Hiring Manager',
    company: 'ABC Company',
    subject: 'Application for the position of Sales Executive',
    body: '<p>I have learned that you are looking for a sales executive, and my experience fits what you ask for.</p><p>I would be glad to tell you more in an interview.</p>',
  },
  jp: {
    receiver: '人事部御中',
    company: 'ABC社',
    subject: '営業職への応募について',
    body: '<p>貴社の営業職の募集を拝見し、これまでの経験を活かせると考え応募いたしました。</p><p>面接の機会をいただければ幸いです。</p>',
  },
};

export function sampleLetter(lang: Lang = 'vi'): Record<string, unknown> {
  const { receiver, company, subject, body } = sampleLetters[lang];
  return { receiver: { fullname: receiver, title: '', company, address: '' }, content: { subject, date: '', body } };
}
