import type { JobFitnessAnalysis, LevelCompetition } from '#/features/jobs/model';
import { experienceKey, positions, skills } from './seed/configuration';
import { createRandom } from './seed/random';
import type { Account } from './state';
import { fold } from './text';
import type { Job } from './types';

const namesOf = (list: { id: number; name: string }[], ids: number[] = []) =>
  list.filter(({ id }) => ids.includes(id)).map(({ name }) => name);

/** Share of a title's words that another title has as well. */
function likeness(title: string, other: string) {
  const words = fold(title).split(/\W+/).filter(Boolean);
  return words.filter(word => fold(other).includes(word)).length / words.length;
}

/** How well a user fits a job: fractions from 0 to 1, null where something is not known. */
export function analyseFitness(job: Job, { suggestion }: Account): JobFitnessAnalysis {
  const own = namesOf(skills, suggestion.skills);
  const wanted = [...namesOf(positions, suggestion.positions), ...(suggestion.custom_positions ?? [])];
  const matched = job.skills.filter(skill => own.includes(skill));
  const missing_feature_flags = {
    missing_job_exp: false,
    no_job_gender: job.gender === 'Không yêu cầu',
    missing_job_location: false,
    missing_job_position: false,
    missing_job_skills: !job.skills.length,
    missing_user_exp: !suggestion.exp,
    missing_user_gender: !suggestion.gender,
    missing_user_location: !suggestion.cities?.length,
    missing_user_position: !wanted.length,
    missing_user_skills: !own.length,
  };
  const overExperience = Number(suggestion.exp ?? 0) - experienceKey(job.years);
  const position = wanted.length ? Math.max(...wanted.map(title => likeness(title, job.title))) : null;
  const experience = suggestion.exp ? Math.max(0, 1 - Math.abs(overExperience) / 6) : null;
  const skill = job.skills.length && own.length ? matched.length / job.skills.length : null;
  const direction = suggestion.categories?.length ? (suggestion.categories.includes(job.category_id) ? 0.95 : 0.2) : null;
  const other = suggestion.cities?.length ? (suggestion.cities.includes(job.city_id) ? 0.9 : 0.4) : null;
  const scores = [position, experience, skill, direction, other];
  const known = scores.filter(score => score !== null);
  return {
    job_id: job.id,
    matching_score: known.length === scores.length ? known.reduce((sum, score) => sum + score, 0) / scores.length : null,
    position_match_score: position,
    exp_match_score: experience,
    skill_match_score: skill,
    direction_match_score: direction,
    other_match_score: other,
    is_over_exp: overExperience > 2,
    skill_matches: matched,
    job_skills: job.skills,
    missing_feature_flags,
  };
}

/** Percentages that add up to 100. */
function spread<Key extends string>(keys: Key[], random: ReturnType<typeof createRandom>) {
  const weights = keys.map(() => random.whole(2, 30));
  const sum = weights.reduce((total, weight) => total + weight, 0);
  const shares = weights.map(weight => Math.round((weight / sum) * 100));
  shares[0] += 100 - shares.reduce((total, share) => total + share, 0);
  return Object.fromEntries(keys.map((key, index) => [key, shares[index]]));
}

const NOT_APPLY = 1;
const NOT_ENOUGH_CANDIDATES_APPLY = 4;
export const countApplicants = (job: Job) => job.views % 60;

/** How a user's application stands against the others. */
export function analyseCompetition(job: Job, user: Account, companyNames: string[]): LevelCompetition {
  const random = createRandom(job.id);
  const applicants = countApplicants(job);
  const isApplied = user.applications.some(({ job_id }) => job_id === job.id);
  const top_rank_percentage = applicants < 5 ? 0 : random.whole(3, 70);
  const notification = user.competitionNotifications?.includes(job.id) ? 1 : 0;
  const refuse = (code: number, title: string, message: string) => ({ top_rank_percentage, notification, error: { code, title, message } });
  if (!isApplied) {
    return refuse(NOT_APPLY, 'Bạn chưa ứng tuyển công việc này', 'Ứng tuyển để xem bạn đứng ở đâu so với các ứng viên khác.');
  }
  if (applicants < 5) {
    return refuse(NOT_ENOUGH_CANDIDATES_APPLY, 'Chưa đủ ứng viên để so sánh', 'Velka sẽ báo cho bạn khi có thêm ứng viên nộp hồ sơ.');
  }
  const own = namesOf(skills, user.suggestion.skills);
  return {
    top_rank_percentage,
    notification,
    cv_record: {
      user_is_suitable_cv_record: job.id % 2 === 0,
      number_suitable_cv_record: Math.ceil(applicants / 4),
      suitable_cv_record_job_percent: 25,
    },
    yoe_distribution: spread(['pct_0_1', 'pct_2_4', 'pct_5_7', 'pct_8_10', 'pct_10_inf', 'pct_unknown'], random),
    user_yoe: Number(user.suggestion.exp ?? 0) > 3 ? '2_4' : '0_1',
    salary_distribution: spread(
      ['pct_0_10', 'pct_10_15', 'pct_15_20', 'pct_20_25', 'pct_25_30', 'pct_30_50', 'pct_50_inf', 'pct_unknown'],
      random,
    ),
    user_salary:
      ['unknown', '0_10', '10_15', '15_20', '20_25', '25_30', '30_50', '50_inf'][Number(user.suggestion.salary ?? 0)] ?? 'unknown',
    edu_level_distribution: spread(
      ['pct_primary', 'pct_intermediate', 'pct_college', 'pct_bachelor', 'pct_msc', 'pct_phd', 'pct_unknown'],
      random,
    ),
    user_edu_level: 'bachelor',
    skills: {
      popular_skills_matched: job.skills.filter(skill => own.includes(skill)),
      popular_skills_not_matched: job.skills.filter(skill => !own.includes(skill)),
    },
    applicant_former_companies: random.some(companyNames, 5).map(name => ({ name })),
  };
}
