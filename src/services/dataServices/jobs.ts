import type {
  AppliedJob,
  CompanyOfJob,
  FoundJobs,
  JobDetailInfo,
  JobFitnessAnalysis,
  JobRecord,
  LevelCompetition,
} from '#/features/jobs/model';
import { configs } from '#/services/configs';
import { documentPart, type PickedDocument } from '#/services/http/form';
import { flag, get, type Id, type Ids, post, postForm, type Reply, v2 } from './wire';

/** A list at the top of the body. */
type JobList = Reply<unknown, { jobs?: JobRecord[]; total?: number }>;
type OneJob = Reply<unknown, { job?: JobDetailInfo }>;
type OlderJob = Reply<JobDetailInfo & { similar_jobs?: JobRecord[] }>;
type CompanyJobs = Reply<unknown, { company_jobs?: JobRecord[] }>;

type Chosen = Id | null;
type Filters = {
  city_id?: Chosen;
  type?: Chosen;
  salary?: Chosen;
  exp?: Chosen;
  category_id?: Chosen;
  district_id?: Chosen;
};
type Page = { ignored_ids?: Ids; limit?: number };

/** The featured and the attractive jobs are searched with fewer filters than all jobs. */
export type JobListQuery = Page & Filters & { keyword?: string };

type WideFilters = Filters & {
  company_id?: Chosen;
  /** The place counts only when all three are set. */
  latitude?: number | null;
  longitude?: number | null;
  radius?: number | null;
  autoFilter?: boolean | number;
  userLevel?: Chosen;
  isPlyx?: boolean;
};
export type JobSearchQuery = Page & WideFilters & { keyword?: string };
export type JobCountQuery = WideFilters & { keywords?: readonly string[] };

const page = ({ ignored_ids, limit }: Page) => ({ ignored_ids, limit: limit || configs.constant.PAGE_LIMIT_DEFAULT });

const inList = (address: string, { keyword, city_id, type, salary, exp, category_id, district_id, ...shown }: JobListQuery) =>
  get<Reply<FoundJobs>>(address, page(shown), { keyword, city_id, type, salary, exp, category_id, district_id });

const filters = ({ city_id, type, salary, exp, category_id, company_id, district_id, ...more }: WideFilters) => {
  const { latitude, longitude, radius, autoFilter, userLevel, isPlyx } = more;
  return {
    ...{ city_id, type, salary, exp, category_id, company_id },
    ...(latitude && longitude && radius && { latitude, longitude, radius }),
    ...(autoFilter && { auto_filter: 1, user_level: userLevel }),
    district_id,
    is_plyx: isPlyx,
  };
};

type DetailOptions = {
  update_view_count?: number | boolean;
  /** The recommendation that brought the job into the list it was opened from. */
  _tajr?: Id | null;
  ta_source?: string;
};

/** With a local file, with the id of the latest application, of an uploaded CV, or of an online one: the first that is given. */
export type Application = {
  cv_file?: PickedDocument | null;
  last_apply_id?: Chosen;
  cv_upload_id?: Chosen;
  cv_id?: Chosen;
  letter?: string | null;
  fullname?: string | null;
  email?: string | null;
  phone?: string | null;
  isPlyx?: boolean;
  ta_source?: string;
};

function apply(address: string, to: { id: Id } | { job_ids: string }, application: Application) {
  const { cv_file, last_apply_id, cv_upload_id, cv_id, letter, fullname, email, phone, isPlyx } = application;
  const is_plyx = flag(isPlyx);
  const ta_source = application.ta_source || undefined;
  const many = 'job_ids' in to;
  if (cv_file) {
    const form = { ...to, fullname, letter, email, phone, is_plyx, cv_file: documentPart(cv_file, 'cv_file'), ta_source };
    return postForm(address, many ? { is_using_online_cv: 0, ...form } : form);
  }
  const end = { is_plyx, is_using_online_cv: many ? 1 : undefined, ta_source };
  if (last_apply_id) return post(address, { ...to, last_apply_id, ...end });
  if (cv_upload_id) return post(address, { ...to, cv_upload_id, letter, fullname, email, phone, ...end });
  return post(address, { ...to, cv_id, letter, ...end });
}

type Report = { job_id: Id; fullname?: string; email?: string; content?: string; phone?: string; address?: string };

export const jobs = {
  getFitnessJobs: (job_ids: Ids) => post<Reply<{ analyses?: JobFitnessAnalysis[] }>>('/analyze-job-fitness', { job_ids }),
  getFeaturedLists: () => get<Reply<Record<string, JobRecord[]>>>('/jobs/featured-lists'),
  getListJobs: (type?: string, ignored_ids?: Ids, limit?: number) => get<JobList>('/jobs/list', page({ ignored_ids, limit }), { type }),
  getJobDetail: (id: Id, update_view_count?: number) =>
    get<OlderJob>('/job/detail', { id }, { update_view_count: update_view_count?.toString() }),
  getSuggestJobs: (ignored_ids?: Ids, limit?: number, is_plyx?: boolean) =>
    get<JobList>('/jobs/suggest', {}, { ignored_ids, limit, is_plyx }),
  saveJob: (id: Id) => post('/job/save', { id }),
  unSaveJob: (id: Id) => post('/job/unsave', { id }),
  unSaveAllJobs: () => post('/jobs/unsave-all'),
  applyJob: (id: Id, application: Application) => apply('/job/apply', { id }, application),
  batchApplyJobs: (job_ids: Ids, application: Application) => apply('/jobs/submitBatchApply', { job_ids: job_ids.join(',') }, application),
  reportJob: ({ job_id, fullname, email, content, phone, address }: Report) =>
    postForm('/job/report', { job_id, fullname, email, content, phone, address }),
  searchJobs: ({ keyword, ignored_ids, limit, ...wide }: JobSearchQuery) =>
    get<Reply<FoundJobs>>('/jobs/search-v2', page({ ignored_ids, limit }), { keyword, ...filters(wide), is_potential: wide.isPlyx }),
  countNewJob: ({ keywords = [], ...wide }: JobCountQuery) =>
    get<Reply<{ key: string; value: number }[]>>('/jobs/count-by-filter', { keywords: JSON.stringify(keywords) }, filters(wide)),
  searchAttractiveJobs: (search: JobListQuery) => inList('/jobs/attractive-job', search),
  searchFeaturedJobs: (search: JobListQuery) => inList('/jobs/feature-job', search),
  getListAppliedJobs: (ignored_ids?: Ids, limit?: number, start_date?: string, end_date?: string) =>
    get<Reply<unknown, { applies?: AppliedJob[] }>>('/jobs/applied', page({ ignored_ids, limit }), { start_date, end_date }),
  getListSavedJobs: (ignored_ids?: Ids, limit?: number, isPlyx?: boolean) =>
    get<JobList>('/jobs/saved', { ...page({ ignored_ids, limit }), is_plyx: flag(isPlyx) }),
  getJobDetailNoAuth: (id: Id) => get<OlderJob>('/job/detail-no-auth', { id }),
  ignoreJob: (id: Id) => post('/job/ignore', { id }),
  getJobDetailInfo: (id: Id, { update_view_count = 1, _tajr, isPlyx, ta_source }: DetailOptions & { isPlyx?: boolean } = {}) =>
    get<OneJob>('/job/detail-v3', { id, update_view_count: String(update_view_count) }, { _tajr, is_plyx: isPlyx, ta_source }),
  getJobDetailInfoNoAuth: (id: Id, { update_view_count = 1, _tajr, ta_source }: DetailOptions = {}) =>
    get<OneJob>('/job/detail-no-auth-v3', { id, update_view_count: String(update_view_count) }, { _tajr, ta_source }),
  getCompanyInfoOfJob: (id: Id) => get<Reply<unknown, { company?: CompanyOfJob }>>('/job/company', { id }),
  getCompanyJobsNoAuth: (id: Id) => get<CompanyJobs>('/job/company-jobs', { id }),
  getCompanyJobsAuth: (id: Id, is_plyx?: boolean) => v2.get<CompanyJobs>('/job/company-jobs', { id }, { is_plyx }),
  getSimilarJobs: (id: Id, is_plyx?: boolean) => v2.get<JobList>('/jobs/similar', { id }, { is_plyx }),
  getLevelCompetitionJob: (job_id: Id, free = false, suitable_only?: boolean) =>
    post<Reply<LevelCompetition>>('/cv-competition', { job_id, free, suitable_only }),
  getQuantityAppliedUsers: (job_id: Id) => get<Reply<{ quantity?: number }>>('/get-quantity-applied-users', { job_id }),
  registerLevelCompetition: (job_id: Id, status: Id | boolean) => post('/cv-competition/notification', { job_id, status }),
};
