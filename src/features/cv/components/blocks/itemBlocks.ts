import type { CVBlocks, CVListBlockKey } from '../../model';
import { formatTimeRange } from './formatTimeRange';

/** What tells the list blocks apart. Their lists, rows and forms are drawn from this table. */
export const itemBlocks: { [Key in CVListBlockKey]: ItemBlock<CVItem<Key>, keyof CVItem<Key>> } = {
  experience: {
    title: 'Kinh nghiệm làm việc',
    form: 'UpsertExperience',
    noun: 'kinh nghiệm',
    row: ({ position, company = '', start, end }) => ({ title: position, text: company, note: formatTimeRange(start, end) }),
    fields: [
      { name: 'position', label: 'Vị trí', placeholder: 'Nhập vị trí' },
      { name: 'company', label: 'Tên công ty', placeholder: 'Nhập tên công ty', required: true },
      { name: 'start', label: 'Thời gian bắt đầu', placeholder: 'Nhập thời gian bắt đầu' },
      { name: 'end', label: 'Thời gian kết thúc', placeholder: 'Nhập thời gian kết thúc' },
      { name: 'experience', label: 'Mô tả công việc', placeholder: 'Nhập mô tả', kind: 'html' },
    ],
  },
  education: {
    title: 'Học vấn',
    form: 'UpsertEducation',
    noun: 'học vấn',
    row: ({ school, title, start, end }) => ({ title: school, text: title, note: formatTimeRange(start, end) }),
    fields: [
      { name: 'school', label: 'Tên trường', placeholder: 'Nhập tên trường', required: true },
      { name: 'title', label: 'Ngành học', placeholder: 'Nhập ngành học' },
      { name: 'start', label: 'Thời gian bắt đầu', placeholder: 'Nhập thời gian bắt đầu' },
      { name: 'end', label: 'Thời gian kết thúc', placeholder: 'Nhập thời gian kết thúc' },
      { name: 'details', label: 'Mô tả chi tiết', placeholder: 'Nhập mô tả', kind: 'html' },
    ],
  },
  skillgroup: {
    title: 'Kỹ năng',
    form: 'UpsertSkillGroup',
    noun: 'kỹ năng',
    row: ({ area }) => ({ title: area }),
    fields: [
      { name: 'area', label: 'Tên kỹ năng', placeholder: 'Nhập tên kỹ năng', required: true },
      { name: 'skill_description', label: 'Mô tả kỹ năng', placeholder: 'Nhập mô tả', kind: 'html' },
    ],
  },
  skillrate: {
    title: 'Kỹ năng',
    form: 'UpsertSkillRate',
    noun: 'kỹ năng',
    // Older CVs hold the rating as text.
    row: ({ title, rate }) => ({ title, stars: Number.parseInt(String(rate), 10) || 0 }),
    fields: [
      { name: 'title', label: 'Tên kỹ năng', placeholder: 'Nhập tên kỹ năng', required: true },
      { name: 'rate', label: 'Mức độ kỹ năng', kind: 'stars' },
    ],
  },
  activity: {
    title: 'Hoạt động',
    form: 'UpsertActivity',
    noun: 'hoạt động',
    editTitle: 'Chỉnh sửa hoạt đông',
    deleted: 'Xoá động thành công',
    row: ({ organization, position, start, end }) => ({ title: organization, text: position, note: formatTimeRange(start, end) }),
    fields: [
      { name: 'organization', label: 'Tổ chức', placeholder: 'Nhập tên tổ chức', required: true },
      { name: 'position', label: 'Vị trí', placeholder: 'Nhập vị trí' },
      { name: 'start', label: 'Thời gian bắt đầu', placeholder: 'Nhập thời gian bắt đầu' },
      { name: 'end', label: 'Thời gian kết thúc', placeholder: 'Nhập thời gian kết thúc' },
      { name: 'experience', label: 'Hoạt động', placeholder: 'Nhập hoạt động', kind: 'html' },
    ],
  },
  award: {
    title: 'Giải thưởng',
    form: 'UpsertAward',
    noun: 'giải thưởng',
    row: ({ title, award_time }) => ({ title, note: award_time }),
    fields: [
      { name: 'title', label: 'Tên giải thưởng', placeholder: 'Nhập tên giải thưởng', required: true },
      { name: 'award_time', label: 'Thời gian nhận giải', placeholder: 'Nhập thời gian nhận giải' },
    ],
  },
  certification: {
    title: 'Chứng chỉ',
    form: 'UpsertCertificate',
    noun: 'chứng chỉ',
    row: ({ title, certification_time }) => ({ title, note: certification_time }),
    fields: [
      { name: 'title', label: 'Tên chứng chỉ', placeholder: 'Nhập tên chứng chỉ', required: true },
      { name: 'certification_time', label: 'Thời gian', placeholder: 'Nhập thời gian' },
    ],
  },
  interest: {
    title: 'Sở thích',
    form: 'UpsertInterest',
    noun: 'sở thích',
    row: ({ title }) => ({ title }),
    fields: [{ name: 'title', label: 'Sở thích', placeholder: 'Nhập sở thích', required: true }],
  },
  project: {
    title: 'Dự án',
    form: 'UpsertProject',
    noun: 'dự án',
    row: ({ project_name, my_position, start, end }) => ({
      ...{ title: project_name, text: my_position || ' ', note: `${start ?? ''} - ${end ?? ''}` },
    }),
    fields: [
      { name: 'project_name', label: 'Tên dự án', placeholder: 'Nhập tên dự án', required: true },
      { name: 'start', label: 'Thời gian bắt đầu', placeholder: 'Nhập thời gian bắt đầu' },
      { name: 'end', label: 'Thời gian kết thúc', placeholder: 'Nhập thời gian kết thúc' },
      { name: 'customer', label: 'Khách hàng', placeholder: 'Nhập khách hàng', required: true },
      { name: 'team_size', label: 'Số lượng thành viên', placeholder: 'Nhập số lượng thành viên', required: true },
      { name: 'my_position', label: 'Vị trí của bạn', placeholder: 'Nhập vị trí của bạn', required: true },
      { name: 'my_responsibility', label: 'Vai trò của bạn', placeholder: 'Nhập vai trò của bạn', required: true, kind: 'html' },
      { name: 'technologies_used', label: 'Công nghệ sử dụng', placeholder: 'Nhập công nghệ sử dụng', required: true, kind: 'html' },
      { name: 'description', label: 'Mô tả dự án', placeholder: 'Nhập mô tả dự án', required: true, kind: 'html' },
    ],
  },
  reference: {
    title: 'Người giới thiệu',
    form: 'UpsertReference',
    noun: 'người giới thiệu',
    row: ({ content }) => ({ html: content }),
    fields: [{ name: 'content', label: 'Người giới thiệu', placeholder: 'Nhập thông tin người giới thiệu', required: true, kind: 'html' }],
  },
  research_experience: {
    title: 'Kinh nghiệm nghiên cứu',
    form: 'UpsertResearchExperience',
    noun: 'kinh nghiệm nghiên cứu',
    row: ({ organization, position, start, end }) => ({ title: organization, text: position, note: formatTimeRange(start, end) }),
    fields: [
      { name: 'organization', label: 'Tổ chức', placeholder: 'Nhập tổ chức', required: true },
      { name: 'start', label: 'Thời gian bắt đầu', placeholder: 'Nhập thời gian bắt đầu' },
      { name: 'end', label: 'Thời gian kết thúc', placeholder: 'Nhập thời gian kết thúc' },
      { name: 'position', label: 'Vị trí', placeholder: 'Nhập vị trí' },
      { name: 'experience', label: 'Mô tả', placeholder: 'Nhập mô tả', kind: 'html' },
    ],
  },
};

export type CVItem<Key extends CVListBlockKey = CVListBlockKey> = CVBlocks[Key][number];
export type ItemForm =
  `Upsert${'Experience' | 'Education' | 'SkillGroup' | 'SkillRate' | 'Activity' | 'Award' | 'Certificate' | 'Interest' | 'Project' | 'Reference' | 'ResearchExperience'}`;

export type ItemBlock<Item = CVItem, Name = string> = {
  /** Until the user gives the block another one */
  title: string;
  form: ItemForm;
  /** What one item is called inside titles and messages */
  noun: string;
  /** Where a text is not put together from `noun` */
  editTitle?: string;
  deleted?: string;
  row(item: Item): RowLines;
  /** Texts of one line come first: the return key leads from one to the next. */
  fields: ItemField<Name>[];
};
type ItemField<Name> = { name: Name; label: string; placeholder?: string; required?: boolean; kind?: 'html' | 'stars' };

/** Empty lines are left out. */
export type RowLines = { title?: string; text?: string; note?: string; stars?: number; html?: string };
