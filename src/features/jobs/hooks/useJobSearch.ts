import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { shallowEqual } from 'react-redux';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import type { JobRecord, JobSearch } from '../model';
import { filtersOf, heldFilters, keptFilters, type SearchFilterState } from '../search';

/** The filters that the last search was left with. */
export const useKeptFilters = () =>
  useAppSelector(
    ({ jobState, userState }): SearchFilterState => ({
      ...heldFilters(jobState),
      autoFilter: jobState.searchJobAutoFilter,
      userLevel: userState.userLevel,
    }),
    shallowEqual,
  );

type Search = {
  /** What the screen starts with; later changes do not reach it. */
  seed: SearchFilterState;
  /** Stores the filters for the next search screen, while this one is in front. */
  keep: (filters: SearchFilterState) => void;
  /** What the request carries besides keyword and filters. */
  more?: (filters: SearchFilterState) => JobSearch;
  /** For the statistics: whether the user's level could narrow this search. */
  knowsLevels?: boolean;
  /** The result list, as the fetch hooks give it. */
  results: { refresh: (search: JobSearch) => unknown; loadMore: (search: JobSearch) => unknown };
};

/** Keyword and filters of one search screen. Every change of them searches, a burst of changes once. */
export function useJobSearch({ seed, keep, more, knowsLevels = true, results }: Search) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const params: { keyword?: unknown; filters?: SearchFilterState } = useRoute().params ?? {};
  const keyword = typeof params.keyword === 'string' ? params.keyword : '';
  const [filters, setFilters] = useState(seed);

  const changeFilters = (change: SearchFilterState) =>
    setFilters(held => ({ ...held, ...(change.cityID && { districtID: undefined }), ...change }));

  // The all-filter page hands its choice back as a parameter, which is used up at once.
  const { filters: chosen } = params;
  useEffect(() => {
    if (!chosen) return;
    setFilters(({ autoFilter, userLevel }) => ({ ...heldFilters(keptFilters(chosen)), autoFilter, userLevel }));
    navigation.setParams({ filters: undefined });
  }, [navigation, chosen]);

  const keepAll = useEffectEvent(keep);
  useEffect(() => {
    if (isFocused && !chosen) keepAll(filters);
  }, [isFocused, chosen, filters]);

  const rows = useRef<FlatList<JobRecord>>(null);
  const request: JobSearch = { keyword, ...filtersOf(keptFilters(filters)), ...more?.(filters) };
  const search = ({ isRefresh = false }: { isRefresh?: boolean } = {}) => {
    const hasKeyword = Boolean(keyword.trim());
    trackingEvent(gaEvents.SEARCH_JOB);
    trackingEvent(gaEvents.VIEW_JOBSEARCH_RESULT, {
      keyword: hasKeyword,
      location: Boolean(request.city_id),
      exp: Boolean(request.exp),
      salary: Boolean(request.salary),
      category: Boolean(request.category_id),
      job_type: Boolean(request.jobType),
      ...(knowsLevels && { auto_filter: Boolean(request.autoFilter) }),
      district: Boolean(request.district_id),
    });
    void results.refresh({ ...request, isRefresh });
    trackingEvent(gaEvents.SEARCH_JOBS, { keyword });
    rows.current?.scrollToOffset({ offset: 0, animated: false });
    if (hasKeyword) dispatch(userActions.addSearchKeyword({ keyword }));
  };
  const searchAnew = useEffectEvent(() => search());
  useEffect(() => {
    const timer = setTimeout(() => searchAnew(), 100);
    return () => clearTimeout(timer);
  }, [keyword, filters]);

  /** `rows` is the list that the results stand in. */
  return { keyword, filters, changeFilters, search, loadMore: () => results.loadMore(request), rows };
}
