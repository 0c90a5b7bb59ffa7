import { act, render, screen } from '@testing-library/react-native';
import type { JobRecord } from '../model';
import { shortTitle } from './cardParts';
import { JobCard } from './JobCard';

jest.mock('#/services/store/hooks', () => ({ useAppDispatch: () => jest.fn() }));

const texts = (job: Partial<JobRecord>, needPublishTime?: boolean) => {
  render(<JobCard job={{ id: 1, title: 'Kế toán', ...job }} screen="SavedJobs" needPublishTime={needPublishTime} />);
  return told();
};
const told = () => JSON.stringify(screen.toJSON()).match(/Còn|Hết hạn ứng tuyển|Đăng |ngày trước|Mức độ phù hợp|"\d\d"/g) ?? [];
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 20, 9) }));
afterEach(() => jest.useRealTimers());

it.each<[string, Partial<JobRecord>, boolean, string[]]>([
  ['the days left', { deadline: '01/06/2024' }, false, ['Còn', '"12"']],
  ['that the time is over, not the days since', { deadline: '15/05/2024' }, false, ['Hết hạn ứng tuyển']],
  ['nothing for a day that cannot be read', { deadline: 'sớm', publish_from: 'hôm qua' }, true, []],
  [
    'when it was published, if asked',
    { deadline: '01/06/2024', publish_from: new Date(2024, 4, 8, 9).toISOString() },
    true,
    ['Còn', '"12"', 'Đăng ', '"12"', 'ngày trước'],
  ],
  ['a good match', { matching_score: 0.61 }, false, ['Mức độ phù hợp', '"61"']],
  ['no other match', { matching_score: 0.6 }, false, []],
])('tells %s', (_, job, needPublishTime, told) => {
  expect(texts(job, needPublishTime)).toEqual(told);
});

it('keeps to the calendar while it stays on screen', () => {
  const job = { deadline: '22/05/2024', publish_from: new Date(2024, 4, 20, 8).toISOString() };
  expect(texts(job, true)).toEqual(['Còn', 'Đăng ']);
  act(() => jest.advanceTimersByTime(3 * 24 * 60 * 60 * 1000));
  expect(told()).toEqual(['Hết hạn ứng tuyển', 'Đăng ', 'ngày trước']);
});

it('shortens titles of more than 55 characters', () => {
  expect(shortTitle('a'.repeat(55))).toHaveLength(55);
  expect(shortTitle(`${'a'.repeat(54)} b`)).toBe(`${'a'.repeat(54)}...`);
});
