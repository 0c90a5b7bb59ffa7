import { formatDisplayMonth } from '#/services/utilities/time';
import type { ProfileMoment } from '../model';

type Period = { start_month?: ProfileMoment; start_year?: ProfileMoment; end_month?: ProfileMoment; end_year?: ProfileMoment };

/** "03/2021", or nothing while one half is missing. */
export const monthText = (month?: ProfileMoment, year?: ProfileMoment) =>
  month && year ? `${formatDisplayMonth(month)}/${year}` : undefined;

/** "03/2021 - Hiện tại": only with both ends. */
export function rangeText({ start_month, start_year, end_month, end_year }: Period) {
  const start = monthText(start_month, start_year);
  const end = end_month === 'present' && end_year ? 'Hiện tại' : monthText(end_month, end_year);
  return start && end && `${start} - ${end}`;
}

/** What may have no end: then the start stands alone. */
export function openRangeText(period: Period) {
  const start = monthText(period.start_month, period.start_year);
  return period.end_month === 'present' ? start : (rangeText(period) ?? start);
}
