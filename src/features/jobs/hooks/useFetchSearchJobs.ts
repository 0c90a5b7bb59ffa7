import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { configs } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import type { JobSearchQuery } from '#/services/dataServices/jobs';
import type { Reply } from '#/services/dataServices/wire';
import { useRequests } from '#/services/http/lateness';
import { answerTo } from '#/services/http/replies';
import type { ApiResult } from '#/services/http/request';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { withScores } from '../fitness';
import type { FoundJobs, JobRecord, JobSearch } from '../model';
import { queryOf } from '../search';

const { jobs } = dataServices;

export const useFetchSearchJobs = () => useFoundJobs(jobs.searchJobs);
export const useFetchFeaturedSearchJobs = () => useFoundJobs(jobs.searchFeaturedJobs);
export const useFetchAttractiveSearchJobs = () => useFoundJobs(jobs.searchAttractiveJobs);

type Found = {
  list: JobRecord[];
  total: number;
  totalJobPro: number;
  totalJobPotential: number;
  canLoadMore: boolean;
  /** One page at a time is on its way. */
  awaits?: Page;
  /** The last request, when it brought no page. */
  failed?: Page;
};
type Page = 'first' | 'refreshed' | 'next';
const initial: Found = { list: [], total: 0, totalJobPro: 0, totalJobPotential: 0, canLoadMore: true, awaits: 'first' };

/** The result list of one search screen: each screen keeps its own, page by page. */
function useFoundJobs(search: (query: JobSearchQuery) => Promise<ApiResult<Reply<FoundJobs>>>) {
  const [found, draw] = useState(initial);
  // Requests go by what holds now, which may be newer than what is drawn.
  const latest = useRef(found);
  const change = (part: Partial<Found>) => {
    latest.current = { ...latest.current, ...part };
    draw(latest.current);
  };
  const webSearchUrlRef = useRef('');

  // An answer to an earlier search is worth nothing.
  const begin = useRequests({ latest: true });
  const askAgain = useRef<() => Promise<void>>(undefined);

  const ask = async (request: JobSearch, awaits: Page, show: (page: FoundJobs) => Partial<Found>) => {
    const isLate = begin();
    askAgain.current = () => ask(request, awaits, show);
    change({ awaits, failed: undefined });
    const { ok, data } = await answerTo(() => search(queryOf(request, utilities.checkIsPlyx())));
    if (isLate()) return;
    const page = ok && data ? { ...data, jobs: data.jobs ?? [] } : undefined;
    // A next page that did not come can be asked for again.
    const canLoadMore = page ? page.jobs.length >= (request.limit || configs.constant.PAGE_LIMIT_DEFAULT) : awaits === 'next';
    change({ awaits: undefined, failed: page ? undefined : awaits, canLoadMore, ...(page && show(page)) });
    if (page) void rate(page);
  };

  const rate = async ({ jobs: page }: FoundJobs) => {
    if (!page.length || !utilities.isAuthenticated() || utilities.isDisableJobSuitableFeature()) return;
    const { ok, data } = await answerTo(() => jobs.getFitnessJobs(page.map(({ id }) => id)));
    if (ok && data?.analyses?.length) change({ list: withScores(latest.current.list, data.analyses) });
  };

  // Who signs in meanwhile gets an answer of their own, with their bookmarks.
  const token = useAppSelector(state => state.authState.accessToken);
  useEffect(() => {
    if (token && latest.current.awaits) void askAgain.current?.();
  }, [token]);

  const refresh = ({ isRefresh, ...request }: JobSearch) => {
    change({ canLoadMore: true });
    return ask(request, isRefresh ? 'refreshed' : 'first', ({ jobs: list, total, web_search_url = '', aggregations }) => {
      webSearchUrlRef.current = web_search_url;
      const { total_job_pro, total_job_potential } = aggregations ?? {};
      return { list, total, totalJobPro: total_job_pro?.doc_count ?? 0, totalJobPotential: total_job_potential?.doc_count ?? 0 };
    });
  };

  const loadMore = async (request: JobSearch) => {
    const { canLoadMore, awaits, list } = latest.current;
    if (!canLoadMore || awaits) return;
    const ignored_ids = list.map(({ id }) => id);
    await ask({ ...request, ignored_ids }, 'next', page => ({ list: [...latest.current.list, ...page.jobs] }));
  };

  useBookmarks((jobId, is_saved) =>
    change({ list: latest.current.list.map(job => (jobId === undefined || job.id === jobId ? { ...job, is_saved } : job)) }),
  );

  const { awaits, ...shown } = found;
  return {
    ...shown,
    isLoading: awaits === 'first',
    isRefreshing: awaits === 'refreshed',
    isLoadingMore: awaits === 'next',
    webSearchUrlRef,
    refresh,
    loadMore,
  };
}

/** A bookmark may be pressed on a card, or on a screen above. */
function useBookmarks(mark: (jobId: unknown, isSaved: boolean) => void) {
  const lastBookmark = useAppSelector(state => state.jobState.lastBookmark);
  const follow = useEffectEvent(({ jobId, is_saved }: NonNullable<typeof lastBookmark>) => {
    if (typeof is_saved === 'boolean') mark(jobId, is_saved);
  });
  useEffect(() => {
    if (lastBookmark) follow(lastBookmark);
  }, [lastBookmark]);
}
