import type { Course } from '#/features/survey/model';
import type { Application, JobSearchQuery } from '#/services/dataServices/jobs';
import type { Coordinates } from '#/services/utilities/distance';

export type { Course };
export type Id = number | string;

/** The company as a job names it. */
export type JobCompany = {
  id: number;
  name: string;
  logo_url?: string;
  /** Has a branded page. */
  is_premium?: boolean;
  /** Key of the ranking it stands in. */
  label?: string;
};

/** A job as lists hold it. */
export type JobRecord = {
  id: number;
  title: string;
  company?: JobCompany;
  employer_id?: number;
  /** In the server's words, like place and experience. */
  salary?: string;
  location?: string;
  experience?: string;
  /** "dd/MM/yyyy" */
  deadline?: string;
  /** ISO 8601 */
  publish_from?: string;
  coordinates?: Coordinates;
  is_saved?: boolean;
  is_bg_featured?: boolean;
  is_highlight?: boolean;
  is_hot_job?: boolean;
  is_urgent?: boolean;
  is_bulk_recruitment?: boolean;
  is_remote?: boolean;
  is_flash?: boolean;
  /** Plyx job, in lists */
  is_pro?: boolean;
  apply_reasons?: string[];
  /** 5 shows the verified mark. */
  auth_level?: number;
  is_verified_employer?: boolean;
  cv_url?: string;
  /** The recommendation that put the job into the list. */
  job_recommendation_id?: number;

  // Added by the app
  /** How well the user fits, from 0 to 1. */
  matching_score?: number;
  /** Kilometres to the point that was searched around, as "2.1 - 3.2". */
  distanceRange?: string;
  /** Chosen for an application to several jobs. */
  isSelected?: boolean;
};

/** An application, with the job as it stands now. */
export type AppliedJob = JobRecord & { apply_id?: number; apply_date?: string };

/** The server sends them as a list or as a record. */
type Skills = string[] | Record<string, string>;

/** A job as its own screen shows it. */
export type JobDetailInfo = JobRecord & {
  employer?: { id: number; name: string; logo_url?: string; position_label?: string };
  type?: string;
  quantity?: string;
  gender?: string;
  /** Level */
  position?: string;
  /** HTML, like the two below. */
  description?: string;
  job_requirement?: string;
  job_benefit?: string;
  addresses?: string[];
  working_times?: string[];
  require_skills?: Skills;
  should_skills?: Skills;
  is_applied?: boolean;
  can_reapply?: boolean;
  allow_apply?: boolean;
  count_apply_job?: number;
  /** Applying happens on the employer's own site. */
  apply_url?: string;
  share_url?: string;
  /** Plyx job */
  is_ply_x?: boolean;
  /** Added by the app. */
  courses?: Course[];
};

/** The company of the job on show, as its tab shows it. */
export type CompanyOfJob = {
  id: number;
  name: string;
  is_premium?: boolean;
  logo_url?: string;
  rate_overall?: number | string;
  total_reviews?: number;
  address?: string;
  website?: string;
  /** HTML */
  description?: string;
};

type Score = number | null;
export type MissingFeature =
  | 'missing_job_exp'
  | 'no_job_gender'
  | 'missing_job_location'
  | 'missing_job_position'
  | 'missing_job_skills'
  | 'missing_user_exp'
  | 'missing_user_gender'
  | 'missing_user_location'
  | 'missing_user_position'
  | 'missing_user_skills';

/** How well the user fits a job: fractions from 0 to 1, null without a rating. */
export type JobFitnessAnalysis = {
  job_id: number;
  matching_score?: Score;
  skill_match_score?: Score;
  other_match_score?: Score;
  position_match_score?: Score;
  exp_match_score?: Score;
  direction_match_score?: Score;
  is_over_exp?: boolean;
  skill_matches?: Skills;
  job_skills?: Skills;
  missing_feature_flags?: Partial<Record<MissingFeature, boolean>>;
};

/** Share of the applicants by bucket, such as `pct_2_4`. */
type Distribution = Record<string, number>;

/** How the user's application stands against the others. */
export type LevelCompetition = {
  /** 5 stands for the best 5 %, 0 for no ranking. */
  top_rank_percentage?: number;
  cv_record?: CompetitionCvRecord;
  yoe_distribution?: Distribution;
  /** A bucket without `pct_`, or "unknown", like the two below. */
  user_yoe?: string;
  salary_distribution?: Distribution;
  user_salary?: string;
  edu_level_distribution?: Distribution;
  user_edu_level?: string;
  skills?: { popular_skills_matched?: Skills; popular_skills_not_matched?: Skills };
  applicant_former_companies?: { name: string }[];
  /** Why there is no analysis. */
  error?: { code: number; title?: string; message?: string };
  /** Set while the user is to be told when there is one. */
  notification?: number | boolean;
};
export type CompetitionCvRecord = {
  user_is_suitable_cv_record?: boolean;
  number_suitable_cv_record?: number;
  suitable_cv_record_job_percent?: number | string;
};

/** A filter as its writer left it: an id, or an option, whose id is missing when it stands for all. */
export type FilterChoice = Id | { id?: Id | null; name?: string } | null | undefined;
export type FilterName = 'city' | 'category' | 'salary' | 'exp' | 'jobType' | 'district';
export type FilterChoices = { [Name in FilterName]?: FilterChoice };

/** What a search asks for, in the app's own names. */
export type JobSearch = Omit<JobSearchQuery, 'type' | 'isPlyx'> & {
  jobType?: Id | null;
  /** The user pulled the list down. */
  isRefresh?: boolean;
};

export type FoundJobs = {
  jobs: JobRecord[];
  total: number;
  /** The same search on the web site. */
  web_search_url?: string;
  aggregations?: { total_job_pro?: { doc_count?: number }; total_job_potential?: { doc_count?: number } };
};

/** An application as its form gives it. */
export type ApplicationForm = Omit<Application, 'isPlyx' | 'ta_source'> & { taSource?: string };

export type JobReport = { jobId: Id; content: string; fullname: string; email: string; phone: string; address: string };

/** A kind of jobs, as the user arranges them. */
export type JobDisplaySettingEntry = {
  /** Feather icon */
  icon: string;
  isDisplaying: boolean;
  title: string;
  canHide: boolean;
  jobType: string;
};
