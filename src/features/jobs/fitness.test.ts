import { missingData, percentOf } from './fitness';
import type { MissingFeature } from './model';

const analysis = (...flags: MissingFeature[]) => ({
  job_id: 1,
  matching_score: null,
  missing_feature_flags: Object.fromEntries(flags.map(flag => [flag, true])),
});

it.each<[MissingFeature[], boolean, string[]]>([
  [['no_job_gender'], false, []],
  [['missing_job_location', 'missing_user_skills'], false, ['Kỹ năng']],
  [['no_job_gender', 'missing_job_location', 'missing_user_skills'], true, []],
  [['missing_job_skills', 'missing_user_exp'], true, []],
  [['missing_user_skills', 'missing_user_exp'], false, ['Kinh nghiệm', 'Kỹ năng']],
])('tells who has to say more: %j', (flags, isOfJob, ofUser) => {
  expect(missingData(analysis(...flags))).toEqual({ isOfJob, ofUser });
});

it('blames the job when there is no analysis at all', () => {
  expect(missingData().isOfJob).toBe(true);
});

it.each([
  [0.125, 13],
  [0.124, 12],
  [0, 0],
  [null, 0],
])('rounds a score of %p to %p %%', (score, percent) => {
  expect(percentOf(score)).toBe(percent);
});
