import { mixed, number, object, string } from 'yup';
import { monthOf } from './components/editors/itemForm';
import type { SkillOption } from './components/editors/SkillSearchModal';

/** Nothing while no month is chosen. */
export type MonthYear = { month: number | null; year: number | null };

const isBetween = (value: number | null, from: number, to: number) => value === null || (value >= from && value <= to);
const monthYear = () =>
  mixed<MonthYear>()
    .required()
    .test('range', 'Thời gian nhận không hợp lệ', ({ month, year }) => isBetween(month, 1, 12) && isBetween(year, 1900, 2100));

export const validateAward = object({
  title: string().trim().required('Vui lòng nhập vào tên giải thưởng và thử lại'),
  organization: string().defined(),
  start_time: monthYear(),
  end_time: monthYear(),
}).test('isValidDuration', function isValidDuration({ start_time, end_time }) {
  const [start, end] = [start_time, end_time].map(({ month, year }) => monthOf(month, year));
  if (!start || !end || start <= end) return true;
  // The end has no field of its own.
  return this.createError({ path: 'start_time', message: 'Thời gian bắt đầu phải trước thời gian kết thúc' });
});

export const validateSkill = object({
  skill: mixed<SkillOption>()
    .required()
    .test('name', 'Tên kỹ năng không được để trống', ({ name }) => name !== ''),
  rate: number().required().min(1, 'Chọn mức độ kỹ năng'),
  description: string().defined(),
});

export const validateBasicInformation = object({
  name: string().required('Họ và tên không được để trống'),
  position: string().required('Vị trí không được để trống'),
  company_id: number().nullable().defined(),
  slug: string().required('Link Velka Profile không được để trống'),
});
