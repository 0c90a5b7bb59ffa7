/*
 * Answers everything about jobs: lists, search, details, suggestions, saving, applying and
 * comparing a user with a job. Lists for browsing start from the open jobs, are narrowed and
 * ordered, and then pass through page, which leaves out the ids the app already holds and builds
 * the records. Small factories make the operations that differ only in path, filter or change.
 * What a user does is kept on the account, and applying goes through apply and documentOf, which
 * settle the CV before anything is recorded.
 */
import { analyseCompetition, analyseFitness, countApplicants } from '../analyses';
import { either, type FileValue, file, flag, id, ids, json, list, number, oneOf, optional, record, text } from '../check';
import { companyRecord } from '../companyViews';
import { renderDocument } from '../documents';
import { ok, operation, refuse } from '../operation';
import { profileDocument } from '../profiles';
import { type JobFilters, searchJobs } from '../searchJobs';
import { categories } from '../seed/configuration';
import type { Account, State } from '../state';
import { dateText, dayText } from '../text';
import type { Application, Job } from '../types';
import { find, isOpen, jobDetail, jobRecord, salaryText, type Viewer } from '../views';

const GONE = 'Việc làm không tồn tại hoặc đã bị khóa.';
/**
 * Also the highest number countSuitableJobs can return, as it counts the same capped list.
 */
const SUGGESTED = 60;
const PART_TIME = 3;
const INTERN = 5;
/**
 * Looked up by name, so renaming the category in the seed leaves IT undefined and empties the 'it'
 * list.
 */
const IT = categories.find(({ name }) => name === 'IT phần mềm')?.id;

const filters = {
  city_id: optional(number),
  type: optional(id),
  salary: optional(id),
  exp: optional(id),
  category_id: optional(number),
  district_id: optional(number),
};
const around = { latitude: optional(number), longitude: optional(number), radius: optional(number) };
const level = { auto_filter: optional(oneOf(1)), user_level: optional(oneOf('junior', 'middle', 'senior', 'graduate')) };

/** The named lists of jobs. */
const kinds: Record<string, (job: Job) => boolean> = {
  featured: job => job.is_featured,
  attractive: job => job.is_attractive,
  it: job => job.category_id === IT,
  // Looks for either title anywhere in the level text.
  manager: job => /Trưởng|Giám đốc/.test(job.level),
  'high-salary': job => (job.salary?.to ?? 0) >= 30,
  intern: job => job.type === INTERN,
  parttime: job => job.type === PART_TIME,
  remote: job => job.is_remote,
  // Lets every job through; the order comes from newestFirst in getListJobs.
  newest: () => true,
};

const openJobs = (state: State) => state.jobs.filter(isOpen);
/**
 * toSorted returns a new list, so the caller's stays in its own order.
 */
const newestFirst = (jobs: Job[]) => jobs.toSorted((first, second) => second.published_at.getTime() - first.published_at.getTime());

/** The next page: what the app does not hold yet. */
const page = (jobs: Job[], query: { ignored_ids?: number[]; limit?: number }, viewer: Viewer) =>
  jobs
    .filter(job => !query.ignored_ids?.includes(job.id))
    .slice(0, query.limit || 20)
    .map(job => jobRecord(job, viewer));

/** The auto filter leaves out what lies far from the user's experience. */
const suits = (userLevel: string | undefined) => (job: Job) => {
  // Only two levels narrow the list: a senior doesn't see jobs under 2 years, a graduate none over
  // 1. Junior, middle and no level keep everything.
  if (userLevel === 'senior') return job.years >= 2;
  return userLevel === 'graduate' ? job.years <= 1 : true;
};

/** By what is known of the user, and be it little. */
function suitability(job: Job, user: Account) {
  // Averages only the scores that are numbers, so something unknown about the user doesn't count
  // as zero. With 80 and 60 known and three missing, the result is 140 / 2 = 70, not 28. When none
  // is known the divisor becomes 1 and the result 0, which avoids dividing by zero.
  const { position_match_score, exp_match_score, skill_match_score, direction_match_score, other_match_score } = analyseFitness(job, user);
  const scores = [position_match_score, exp_match_score, skill_match_score, direction_match_score, other_match_score];
  const known = scores.filter(score => typeof score === 'number');
  return known.reduce((sum, score) => sum + score, 0) / (known.length || 1);
}

/**
 * A guest gets the newest open jobs. A user gets them ranked by suitability, without the ignored
 * ones. The list is already newest first and the sort is stable, so jobs with equal scores stay in
 * that order. The cut comes after the ranking; cutting earlier would drop older jobs that suit
 * better.
 */
function suggestedJobs(state: State, user: Account | undefined, isPlyx: boolean | undefined) {
  const open = newestFirst(openJobs(state)).filter(job => !isPlyx || job.is_plyx);
  if (!user) return open.slice(0, SUGGESTED);
  return open
    .filter(job => !user.ignoredJobs.includes(job.id))
    .map(job => ({ job, score: suitability(job, user) }))
    .sort((first, second) => second.score - first.score)
    .slice(0, SUGGESTED)
    .map(({ job }) => job);
}
export const countSuitableJobs = (state: State, user: Account) => suggestedJobs(state, user, false).length;

/**
 * The kind is applied before the search. The total counts all matches, including those the app
 * already holds, while page sends only the next few.
 */
const curated = (name: string, path: string, kind: (job: Job) => boolean) =>
  operation({
    name,
    method: 'GET',
    path,
    query: { ignored_ids: ids, limit: number, keyword: optional(text), ...filters },
    answer: ({ state, user, url, query }) => {
      const found = searchJobs(openJobs(state).filter(kind), query, state.companies);
      return ok({ data: { jobs: page(found, query, { state, user, url }), total: found.length } });
    },
  });

/**
 * The change gets an id known to belong to a job. Closed jobs count too, so a saved job can still
 * be unsaved after it closes.
 */
const marking = (name: string, path: string, change: (user: Account, jobId: number) => void) =>
  operation({
    name,
    method: 'POST',
    path,
    user: true,
    body: record({ id: number }),
    answer: ({ state, user, body }) => {
      if (!find(state.jobs, body.id)) return refuse(GONE);
      change(user, body.id);
      return ok();
    },
  });

/** What every application may say of the applicant. */
const contact = { letter: optional(text), fullname: optional(text), email: optional(text), phone: optional(text) };
const origin = { is_plyx: flag, ta_source: optional(text) };

/**
 * The different bodies an application may have, flattened into one type with every field optional.
 * documentOf decides by which field is present.
 */
type CVSource = Partial<Record<'last_apply_id' | 'cv_upload_id' | 'cv_id', number>> &
  Partial<Record<'letter' | 'fullname' | 'email' | 'phone', string>> & { cv_file?: FileValue };

/**
 * Every check runs before the user's applications change, so a refusal records none. Ids without a
 * job are dropped, and the rest go ahead if at least one remains, but a single closed job refuses
 * the whole batch.
 */
function apply(state: State, user: Account, jobIds: number[], source: CVSource) {
  if (!user.is_email_verified) return refuse('Bạn cần xác thực email trước khi ứng tuyển', 461);
  const jobs = jobIds.map(jobId => find(state.jobs, jobId)).filter(job => job !== undefined);
  if (!jobs.length) return refuse(GONE);
  if (jobs.some(job => !isOpen(job))) return refuse('Tin tuyển dụng đã hết hạn nhận hồ sơ');
  // Settled once for the whole batch, so all its applications point to the same stored document.
  const document = documentOf(state, user, source);
  if (!document) return refuse('CV bạn chọn không còn tồn tại, vui lòng chọn CV khác');

  // Contact details come from the request, then from the earlier application, then from the
  // account. Only a missing field falls through: an empty letter that was sent stays empty.
  const earlier = find(user.applications, source.last_apply_id);
  const applications: Application[] = jobs.map(job => ({
    id: state.nextId(),
    job_id: job.id,
    at: new Date(),
    ...document,
    fullname: source.fullname ?? earlier?.fullname ?? user.fullname,
    email: source.email ?? earlier?.email ?? user.email,
    phone: source.phone ?? earlier?.phone ?? user.phone ?? '',
    letter: source.letter ?? earlier?.letter ?? '',
  }));
  // The latest applications go first, and a batch keeps the order of its job ids.
  user.applications.unshift(...applications);
  return ok({ message: 'Ứng tuyển thành công' });
}

/**
 * Tries the sources in a fixed order: a new file, an earlier application, an uploaded CV, then one
 * made in the app. The first field present decides, even if its lookup finds nothing; undefined
 * then makes apply refuse.
 */
function documentOf(state: State, user: Account, source: CVSource): Pick<Application, 'cv_title' | 'cv_path'> | undefined {
  if (source.cv_file) return { cv_title: source.cv_file.name, cv_path: state.keep(source.cv_file) };
  if (source.last_apply_id) {
    const earlier = find(user.applications, source.last_apply_id);
    // Reuses the path of the earlier application, so no second copy is stored.
    return earlier && { cv_title: earlier.cv_title, cv_path: earlier.cv_path };
  }
  if (source.cv_upload_id) {
    const upload = find(user.uploadedCVs, source.cv_upload_id);
    return upload && { cv_title: upload.title, cv_path: upload.path };
  }
  const cv = find(user.cvs, source.cv_id);
  // An id that isn't among the CVs may be that of the user's profile. With neither a cv_id nor a
  // profile, both sides of the comparison are undefined and equal, and the inner check on the
  // profile is what keeps this from reading one.
  const document = cv ?? (user.profile?.cv_id === source.cv_id ? user.profile && profileDocument(user.profile) : undefined);
  // The employer keeps the CV as it was when it was sent.
  return (
    document && {
      cv_title: cv?.title ?? 'Velka Profile',
      cv_path: state.keep({ type: 'text/html; charset=utf-8', data: Buffer.from(renderDocument(document)) }),
    }
  );
}

/**
 * Makes the signed-in and the open version of the same answer; signedIn decides whether the
 * operation requires a user.
 */
const detail = (name: string, path: string, signedIn: boolean) =>
  operation({
    name,
    method: 'GET',
    path,
    user: signedIn,
    query: { id, update_view_count: optional(flag), _tajr: optional(id), is_plyx: optional(oneOf(1)), ta_source: optional(text) },
    answer: ({ state, user, url, query }) => {
      const job = find(state.jobs, query.id);
      if (!job) return refuse(GONE, 404);
      // Counts a view unless the app says false outright, so leaving the field out counts too. It
      // comes before jobDetail, which therefore works on the raised number.
      if (query.update_view_count !== false) job.views += 1;
      return ok({ job: jobDetail(job, { state, user, url }) });
    },
  });

/**
 * Puts the job under data and adds the similar jobs to it, while detail above puts it under job
 * alone.
 */
const olderDetail = (name: string, path: string, signedIn: boolean) =>
  operation({
    name,
    method: 'GET',
    path,
    user: signedIn,
    query: { id, update_view_count: optional(flag) },
    answer: ({ state, user, url, query }) => {
      const job = find(state.jobs, query.id);
      const viewer = { state, user, url };
      return job ? ok({ data: { ...jobDetail(job, viewer), similar_jobs: similarJobs(job, viewer) } }) : refuse(GONE, 404);
    },
  });

/**
 * Open jobs of the same category, those in the same city first. If only the second is in the city
 * the difference is 1 and it moves ahead; if both or neither are, it is 0 and they keep their
 * order. Sorting before the cut lets a local job far down the list into the ten.
 */
const similarJobs = (job: Job, viewer: Viewer, isPlyx = false) =>
  openJobs(viewer.state)
    .filter(other => other.id !== job.id && other.category_id === job.category_id && (!isPlyx || other.is_plyx))
    .sort((first, second) => Number(second.city_id === job.city_id) - Number(first.city_id === job.city_id))
    .slice(0, 10)
    .map(other => jobRecord(other, viewer));

/**
 * An unknown job gives an empty list, so callers can pass the result of find as it is.
 */
const jobsOfCompany = (job: Job | undefined, viewer: Viewer, isPlyx = false) =>
  openJobs(viewer.state)
    .filter(other => job && other.id !== job.id && other.company_id === job.company_id && (!isPlyx || other.is_plyx))
    .map(other => jobRecord(other, viewer));

/**
 * Returns a new list, with the same items when the id isn't in it.
 */
const without = (list: number[], item: number) => list.filter(other => other !== item);

export const jobs = [
  operation({
    name: 'getFitnessJobs',
    method: 'POST',
    path: '/analyze-job-fitness',
    user: true,
    body: record({ job_ids: list(number) }),
    // The analyses follow the order of state.jobs, not that of job_ids, and unknown ids are left
    // out, so match them by job and not by position.
    answer: ({ state, user, body }) =>
      ok({ data: { analyses: state.jobs.filter(job => body.job_ids.includes(job.id)).map(job => analyseFitness(job, user)) } }),
  }),
  operation({
    name: 'getFeaturedLists',
    method: 'GET',
    path: '/jobs/featured-lists',
    // Each kind is paged by itself, so a job that fits several appears in each of them.
    answer: ({ state, user, url }) =>
      ok({
        data: Object.fromEntries(
          Object.entries(kinds).map(([kind, fits]) => [kind, page(openJobs(state).filter(fits), { limit: 10 }, { state, user, url })]),
        ),
      }),
  }),
  operation({
    name: 'getListJobs',
    method: 'GET',
    path: '/jobs/list',
    query: { ignored_ids: ids, limit: number, type: optional(text) },
    answer: ({ state, user, url, query }) => {
      // A missing type means 'newest'. One that isn't in kinds matches nothing and gives an empty
      // list with a total of 0.
      const found = newestFirst(openJobs(state).filter(kinds[query.type ?? 'newest'] ?? (() => false)));
      return ok({ jobs: page(found, query, { state, user, url }), total: found.length });
    },
  }),
  olderDetail('getJobDetail', '/job/detail', true),
  operation({
    name: 'getSuggestJobs',
    method: 'GET',
    path: '/jobs/suggest',
    query: { ignored_ids: optional(ids), limit: optional(number), is_plyx: optional(oneOf(1)) },
    // The cap on suggestions applies before page takes out the ignored ids, so paging ends once
    // the app holds those 60.
    answer: ({ state, user, url, query }) =>
      ok({ jobs: page(suggestedJobs(state, user, query.is_plyx === 1), query, { state, user, url }) }),
  }),
  marking('saveJob', '/job/save', (user, jobId) => {
    // Taking the id out first keeps it from being listed twice; saving again moves the job to the
    // front.
    user.savedJobs = [jobId, ...without(user.savedJobs, jobId)];
  }),
  marking('unSaveJob', '/job/unsave', (user, jobId) => {
    user.savedJobs = without(user.savedJobs, jobId);
  }),
  operation({
    name: 'unSaveAllJobs',
    method: 'POST',
    path: '/jobs/unsave-all',
    user: true,
    answer: ({ user }) => {
      user.savedJobs = [];
      return ok();
    },
  }),
  operation({
    name: 'applyJob',
    method: 'POST',
    path: '/job/apply',
    user: true,
    body: either(
      record({ id: number, ...origin, ...contact, cv_file: file }),
      record({ id: number, ...origin, last_apply_id: number }),
      record({ id: number, ...origin, ...contact, cv_upload_id: number }),
      record({ id: number, ...origin, cv_id: number, letter: optional(text) }),
    ),
    // One job is sent as a batch of one, so both ways of applying share the same checks.
    answer: ({ state, user, body }) => apply(state, user, [body.id], body),
  }),
  operation({
    name: 'batchApplyJobs',
    method: 'POST',
    path: '/jobs/submitBatchApply',
    user: true,
    body: either(
      record({ job_ids: ids, is_using_online_cv: oneOf(0), ...origin, ...contact, cv_file: file }),
      record({ job_ids: ids, is_using_online_cv: oneOf(1), ...origin, last_apply_id: number }),
      record({ job_ids: ids, is_using_online_cv: oneOf(1), ...origin, ...contact, cv_upload_id: number }),
      record({ job_ids: ids, is_using_online_cv: oneOf(1), ...origin, cv_id: number, letter: optional(text) }),
    ),
    answer: ({ state, user, body }) => apply(state, user, body.job_ids, body),
  }),
  operation({
    name: 'reportJob',
    method: 'POST',
    path: '/job/report',
    body: record({ job_id: number, fullname: text, email: text, content: text, phone: text, address: text }),
    answer: ({ body }) => {
      // A field holding only spaces counts as empty.
      const isFilled = [body.fullname, body.email, body.content, body.phone, body.address].every(value => value.trim());
      return isFilled ? ok() : refuse('Vui lòng điền đầy đủ thông tin');
    },
  }),
  operation({
    name: 'searchJobs',
    method: 'GET',
    path: '/jobs/search-v2',
    query: {
      ignored_ids: ids,
      limit: number,
      keyword: optional(text),
      ...filters,
      company_id: optional(number),
      ...around,
      ...level,
      is_plyx: optional(oneOf(1)),
      is_potential: optional(oneOf(1)),
    },
    // The level and is_plyx narrow the result after the search. The total and both aggregations
    // count everything found, not just the page that is sent.
    answer: ({ state, user, url, query }) => {
      const found = searchJobs(openJobs(state), query, state.companies)
        .filter(suits(query.user_level))
        .filter(job => !query.is_plyx || job.is_plyx);
      return ok({
        data: {
          jobs: page(found, query, { state, user, url }),
          total: found.length,
          web_search_url: url(`/tim-viec-lam?keyword=${encodeURIComponent(query.keyword ?? '')}`),
          aggregations: {
            total_job_pro: { doc_count: found.filter(job => job.is_plyx).length },
            total_job_potential: { doc_count: found.filter(job => job.is_hot).length },
          },
        },
      });
    },
  }),
  operation({
    name: 'countNewJob',
    method: 'GET',
    path: '/jobs/count-by-filter',
    query: { keywords: json(list(text)), ...filters, company_id: optional(number), ...around, ...level, is_plyx: optional(oneOf(1)) },
    // Counts the open jobs of the last 24 hours for each keyword, with the other filters the same
    // throughout. A job that matches two keywords counts in both, so the values don't add up to a
    // number of jobs.
    answer: ({ state, query: { keywords, ...query } }) => {
      const yesterday = Date.now() - 24 * 60 * 60 * 1000;
      const fresh = openJobs(state).filter(job => job.published_at.getTime() > yesterday);
      return ok({
        data: keywords.map(keyword => ({ key: keyword, value: searchJobs(fresh, { ...query, keyword } satisfies JobFilters).length })),
      });
    },
  }),
  curated('searchAttractiveJobs', '/jobs/attractive-job', kinds.attractive),
  curated('searchFeaturedJobs', '/jobs/feature-job', kinds.featured),
  operation({
    name: 'getListAppliedJobs',
    method: 'GET',
    path: '/jobs/applied',
    user: true,
    query: { ignored_ids: ids, limit: number, start_date: optional(text), end_date: optional(text) },
    answer: ({ state, user, url, query }) => {
      // ignored_ids holds ids of applications here, not of jobs. Dates are compared as text with
      // both ends included, so start_date and end_date must have the format dateText gives. The
      // cut comes before the jobs are looked up, so an application whose job is gone makes the
      // page shorter. The salary is set after the spread and replaces the one in the record.
      const applies = user.applications
        .filter(({ at }) => (!query.start_date || dateText(at) >= query.start_date) && (!query.end_date || dateText(at) <= query.end_date))
        .filter(({ id: applyId }) => !query.ignored_ids.includes(applyId))
        .slice(0, query.limit)
        .flatMap(({ id: applyId, job_id, at, cv_path }) => {
          const job = find(state.jobs, job_id);
          return job
            ? [
                {
                  ...jobRecord(job, { state, user, url }),
                  apply_id: applyId,
                  apply_date: dayText(at),
                  cv_url: url(cv_path),
                  salary: salaryText(job),
                },
              ]
            : [];
        });
      return ok({ applies });
    },
  }),
  operation({
    name: 'getListSavedJobs',
    method: 'GET',
    path: '/jobs/saved',
    user: true,
    query: { ignored_ids: ids, limit: number, is_plyx: flag },
    answer: ({ state, user, url, query }) => {
      // Keeps the order of savedJobs, the latest saved first. Closed jobs stay in the list, unlike
      // in search, and ids without a job are dropped before the total is taken.
      const saved = user.savedJobs
        .map(jobId => find(state.jobs, jobId))
        .filter(job => job !== undefined)
        .filter(job => !query.is_plyx || job.is_plyx);
      return ok({ jobs: page(saved, query, { state, user, url }), total: saved.length });
    },
  }),
  olderDetail('getJobDetailNoAuth', '/job/detail-no-auth', false),
  marking('ignoreJob', '/job/ignore', (user, jobId) => user.ignoredJobs.push(jobId)),
  detail('getJobDetailInfo', '/job/detail-v3', true),
  detail('getJobDetailInfoNoAuth', '/job/detail-no-auth-v3', false),
  operation({
    name: 'getCompanyInfoOfJob',
    method: 'GET',
    path: '/job/company',
    query: { id },
    // The id is looked up among the companies, not the jobs.
    answer: ({ state, url, query }) => {
      const company = find(state.companies, query.id);
      return company ? ok({ company: companyRecord(company, { state, url }) }) : refuse('Công ty không tồn tại');
    },
  }),
  operation({
    name: 'getCompanyJobsNoAuth',
    method: 'GET',
    path: '/job/company-jobs',
    query: { id },
    answer: ({ state, user, url, query }) => ok({ company_jobs: jobsOfCompany(find(state.jobs, query.id), { state, user, url }) }),
  }),
  operation({
    name: 'getCompanyJobsAuth',
    method: 'GET',
    path: '/job/company-jobs',
    root: 'second',
    user: true,
    query: { id, is_plyx: optional(oneOf(1)) },
    // Shares its path and method with the operation above; the root and the required user tell
    // them apart.
    answer: ({ state, user, url, query }) =>
      ok({ company_jobs: jobsOfCompany(find(state.jobs, query.id), { state, user, url }, query.is_plyx === 1) }),
  }),
  operation({
    name: 'getSimilarJobs',
    method: 'GET',
    path: '/jobs/similar',
    root: 'second',
    query: { id, is_plyx: optional(oneOf(1)) },
    answer: ({ state, user, url, query }) => {
      const job = find(state.jobs, query.id);
      return job ? ok({ jobs: similarJobs(job, { state, user, url }, query.is_plyx === 1) }) : refuse(GONE);
    },
  }),
  operation({
    name: 'getLevelCompetitionJob',
    method: 'POST',
    path: '/cv-competition',
    user: true,
    body: record({ job_id: number, free: flag, suitable_only: optional(flag) }),
    answer: ({ state, user, body }) => {
      const job = find(state.jobs, body.job_id);
      if (!job) return refuse(GONE);
      const names = state.companies.map(company => company.name);
      const { top_rank_percentage, ...rest } = analyseCompetition(job, user, names);
      // A free request gets the percentage alone; the rest of the analysis is held back.
      return ok({ data: body.free ? { top_rank_percentage } : { top_rank_percentage, ...rest } });
    },
  }),
  operation({
    name: 'getQuantityAppliedUsers',
    method: 'GET',
    path: '/get-quantity-applied-users',
    query: { job_id: id },
    answer: ({ state, query }) => {
      const job = find(state.jobs, query.job_id);
      return job ? ok({ data: { quantity: countApplicants(job) } }) : refuse(GONE);
    },
  }),
  operation({
    name: 'registerLevelCompetition',
    method: 'POST',
    path: '/cv-competition/notification',
    user: true,
    body: record({ job_id: number, status: flag }),
    answer: ({ user, body }) => {
      // Removing the job first means that switching on twice leaves one entry, and switching off
      // is just the list without it.
      const others = without(user.competitionNotifications ?? [], body.job_id);
      user.competitionNotifications = body.status ? [...others, body.job_id] : others;
      return ok();
    },
  }),
];
