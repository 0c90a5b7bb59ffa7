import type { ImpressionPerformance } from '#/features/profile/professionalModel';

export type Point = { x: number; y: number; label: string; value: number };
type Frame = { width: number; height: number /** Left free behind the last point */; right: number };

const left = 32;
const top = 8;
const bottom = 24;
const steps = 5;

/** Where each day stands in a drawing of that size, and the lines behind them: from 0 upwards, in whole numbers. A day without a number counts 0. */
export function placePoints(statistic: ImpressionPerformance['statistic'] | null, { width, height, right }: Frame) {
  const days = statistic?.length
    ? statistic.map(({ date_time, view_number }) => ({ label: dayOf(date_time), value: Number(view_number ?? 0) }))
    : none;
  const step = Math.max(Math.ceil(Math.max(...days.map(({ value }) => value)) / steps), 1);
  const yOf = (value: number) => height - bottom - (value / (step * steps)) * (height - bottom - top);
  const pitch = (width - left - right) / Math.max(days.length - 1, 1);
  return {
    points: days.map((day, index): Point => ({ ...day, x: left + (days.length > 1 ? index * pitch : pitch / 2), y: yOf(day.value) })),
    grid: Array.from({ length: steps + 1 }, (_, line) => ({ value: line * step, y: yOf(line * step) })),
  };
}

const none = [{ label: 'plyX', value: 0 }];
const dayOf = (date: string) => date.replace(/^\d{4}-(\d\d)-(\d\d)$/, '$2/$1');
