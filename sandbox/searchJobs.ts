/*
 * Narrows a list of jobs to those that pass all filters at once, then sorts what is left. An unset
 * filter lets each job through, so empty filters return the whole list, sorted. Experience and pay
 * arrive as table keys: a job's years are turned into a key, while a salary key is turned into a
 * range. Sorting works on the array made by `filter`, so the caller's list keeps its order.
 */
import { experienceKey, salaryRanges } from './seed/configuration';
import { fold, matches } from './text';
import type { Company, Job } from './types';
import { find } from './views';

type Filter = number | string | null | undefined;
export type JobFilters = {
  keyword?: string;
  city_id?: Filter;
  district_id?: Filter;
  type?: Filter;
  salary?: Filter;
  exp?: Filter;
  category_id?: Filter;
  company_id?: Filter;
  latitude?: number;
  longitude?: number;
  radius?: number;
};

/**
 * Zero and the empty string count as unset too; the text '4' equals the number 4.
 */
const same = (filter: Filter, value: number) => !filter || Number(filter) === value;

function paysLike(key: Filter, { salary }: Job) {
  if (!key) return true;
  const range = salaryRanges[String(key)];
  // Overlap is enough, with the upper end excluded: key 2 is 10 to 15, so pay of 8 to 10 fits and
  // 15 to 20 does not. A key without a range, such as 8, selects jobs that state no salary.
  return range ? salary !== undefined && salary.from < range[1] && salary.to >= range[0] : !salary;
}

/** Kilometres between two points, by the haversine formula. */
function distance(latitude: number, longitude: number, job: Job) {
  // Infinity exceeds a finite radius, so jobs without coordinates drop out.
  if (job.latitude === undefined || job.longitude === undefined) return Number.POSITIVE_INFINITY;
  const radians = Math.PI / 180;
  const half = (from: number, to: number) => Math.sin(((to - from) * radians) / 2) ** 2;
  const arc =
    half(latitude, job.latitude) + Math.cos(latitude * radians) * Math.cos(job.latitude * radians) * half(longitude, job.longitude);
  return 12742 * Math.asin(Math.sqrt(arc));
}

/** Jobs that fit all filters: those with the keyword in the title first, then the newest. */
export function searchJobs(jobs: Job[], filters: JobFilters, companies: Company[] = []) {
  const { keyword = '', latitude, longitude, radius } = filters;
  const inTitle = (job: Job) => (keyword && fold(job.title).includes(fold(keyword)) ? 1 : 0);
  return jobs
    .filter(
      job =>
        same(filters.city_id, job.city_id) &&
        same(filters.district_id, job.district_id) &&
        same(filters.type, job.type) &&
        same(filters.exp, experienceKey(job.years)) &&
        same(filters.category_id, job.category_id) &&
        same(filters.company_id, job.company_id) &&
        paysLike(filters.salary, job) &&
        (!latitude || !longitude || !radius || distance(latitude, longitude, job) <= radius) &&
        matches(keyword, job.title, job.skills.join(' '), find(companies, job.company_id)?.name ?? ''),
    )
    .sort((first, second) => inTitle(second) - inTitle(first) || second.published_at.getTime() - first.published_at.getTime());
}
