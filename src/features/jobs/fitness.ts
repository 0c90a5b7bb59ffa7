import type { JobFitnessAnalysis, JobRecord, MissingFeature } from './model';

/** An analysis is complete only with all its scores. 0 is one, and so is a number that the server sends as text. */
export const isRated = (analysis: JobFitnessAnalysis) =>
  [
    analysis.matching_score,
    analysis.skill_match_score,
    analysis.other_match_score,
    analysis.position_match_score,
    analysis.exp_match_score,
    analysis.direction_match_score,
  ].every(score => (score ?? null) !== null);

/** The list with how well the user fits its jobs; a job that stands in it twice is rated once. */
export function withScores(jobs: JobRecord[], analyses: readonly JobFitnessAnalysis[] = []): JobRecord[] {
  const scores = new Map(analyses.filter(isRated).map(({ job_id, matching_score }) => [job_id, matching_score ?? 0]));
  return jobs.map(job => {
    const matching_score = scores.get(job.id);
    return scores.delete(job.id) ? { ...job, matching_score } : job;
  });
}

/** How well the user fits the job, in percent, for the few facts at its top; nothing where a score is missing on purpose. */
export function matchPercentage(analysis?: JobFitnessAnalysis) {
  if (!analysis) return undefined;
  const { matching_score, skill_match_score, other_match_score, position_match_score, exp_match_score, direction_match_score } = analysis;
  const scores = [matching_score, skill_match_score, other_match_score, position_match_score, exp_match_score, direction_match_score];
  return scores.includes(null) ? undefined : percentOf(matching_score);
}

export const percentOf = (score?: number | null) => Math.round((score ?? 0) * 100);

const userFeatures: [MissingFeature, string][] = [
  ['missing_user_exp', 'Kinh nghiệm'],
  ['missing_user_gender', 'Giới tính'],
  ['missing_user_location', 'Địa điểm'],
  ['missing_user_position', 'Vị trí công việc'],
  ['missing_user_skills', 'Kỹ năng'],
];

/** Why an analysis is not complete: the job says too little, or else the user does, about the things named. */
export function missingData(analysis?: JobFitnessAnalysis): { isOfJob: boolean; ofUser: string[] } {
  if (!analysis) return { isOfJob: true, ofUser: [] };
  if (isRated(analysis)) return { isOfJob: false, ofUser: [] };
  const flags = analysis.missing_feature_flags ?? {};
  const { missing_job_exp, missing_job_position, missing_job_skills, no_job_gender, missing_job_location } = flags;
  // A job open to all, or one without a place, can still be judged; not one that is both.
  const isOfJob = Boolean(missing_job_exp || missing_job_position || missing_job_skills || (no_job_gender && missing_job_location));
  return { isOfJob, ofUser: isOfJob ? [] : userFeatures.filter(([flag]) => flags[flag]).map(([, label]) => label) };
}
