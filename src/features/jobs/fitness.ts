import type { JobFitnessAnalysis, JobRecord } from './model';

/** An analysis is complete only with all its scores. 0 is one. */
const isRated = (analysis: JobFitnessAnalysis) =>
  [
    analysis.matching_score,
    analysis.skill_match_score,
    analysis.other_match_score,
    analysis.position_match_score,
    analysis.exp_match_score,
    analysis.direction_match_score,
  ].every(score => typeof score === 'number');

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
  return scores.includes(null) ? undefined : Math.round((matching_score ?? 0) * 100);
}
