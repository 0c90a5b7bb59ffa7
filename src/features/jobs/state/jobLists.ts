import { configs } from '#/services/configs';
import type { AppliedJob, JobRecord } from '../model';

const { jobTypes } = configs;

const fields = <Name extends string, Loading extends string>(name: Name, loading: Loading) =>
  ({
    list: `list${name}`,
    loading,
    loadingMore: `isLoadingMore${name}`,
    canLoadMore: `canLoadMore${name}`,
    refreshing: `refreshing${name}`,
  }) as const;

const featured = fields('Featured', 'isLoadingFeaturedJobs');
const byType = {
  [jobTypes.FEATURED]: featured,
  [jobTypes.REMOTE]: fields('Remote', 'isLoadingRemoteJobs'),
  [jobTypes.ATTRACTIVE]: fields('Attractive', 'isLoadingAttractive'),
  [jobTypes.MANAGER]: fields('Manager', 'isLoadingManagerJobs'),
  [jobTypes.HIGH_SALARY]: fields('HighSalary', 'isLoadingHighSalaryJobs'),
  [jobTypes.INTERN]: fields('Intern', 'isLoadingInternJobs'),
  [jobTypes.NEWEST]: fields('Newest', 'isLoadingNewestJobs'),
  [jobTypes.SAVED]: fields('Saved', 'isLoadingSavedJobs'),
  [jobTypes.IT]: { ...fields('ITJobs', 'isLoadingITJobs'), refreshing: 'refreshingIT' },
} as const;

/** Part-time jobs are searched for, and cannot be refreshed. */
export const partTimeFields = {
  list: 'listPartime',
  loading: 'isLoadingPartimeJobs',
  loadingMore: 'isLoadingMorePartime',
  canLoadMore: 'canLoadMorePartime',
} as const;

type Fields = (typeof byType)[keyof typeof byType];
export type TypedList = Fields['list'];
type Flag = Exclude<Fields[keyof Fields], TypedList>;
export type TypedLists = Record<TypedList, JobRecord[]> & Record<Flag, boolean>;

const types = new Map<string | undefined, Fields>(Object.entries(byType));
/** The fields of a kind of jobs in the slice. An unknown kind counts as featured. */
export const fieldsOf = (jobType?: string) => types.get(jobType) ?? featured;

export const emptyLists: TypedLists = Object.assign(
  {},
  ...Object.values(byType).map(({ list, ...flags }) => ({
    [list]: [],
    ...Object.fromEntries(Object.values(flags).map(flag => [flag, false])),
  })),
);

/** The user's applications of one period. */
export type AppliedTab = {
  isLoadingAppliedJobs: boolean;
  listApplied: AppliedJob[];
  canLoadMoreAppliedJobs: boolean;
  isLoadingMoreApplied: boolean;
};
export const emptyTab: AppliedTab = {
  isLoadingAppliedJobs: false,
  listApplied: [],
  canLoadMoreAppliedJobs: false,
  isLoadingMoreApplied: false,
};

export type TabName = 'allAppliedJobs' | 'oneWeekJobs' | 'oneMonthJobs';
const tabs = new Map<string | undefined, TabName>([
  [jobTypes.APPLIED, 'allAppliedJobs'],
  [jobTypes.ONE_WEEK_APPLIED, 'oneWeekJobs'],
  [jobTypes.ONE_MONTH_APPLIED, 'oneMonthJobs'],
]);
export const tabOf = (jobType?: string) => tabs.get(jobType);
