import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, statusBarHeight } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { EmptyList } from '#/UIComponents/EmptyList';
import { emptyImages } from '#/UIComponents/emptyImages';
import { SvgIcon } from '#/UIComponents/Icon';
import { List } from '#/UIComponents/List';
import { SkeletonCard } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';
import { JobCard } from '../components/JobCard';
import { AutoFilterBar, AutoFilterInfoSheet, type AutoFilterInfoSheetHandle } from '../components/search/autoFilter';
import { FilterSheets, type FilterSheetsHandle } from '../components/search/FilterSheets';
import { SearchResultHeader } from '../components/search/SearchResultHeader';
import { useFetchSearchJobs } from '../hooks/useFetchSearchJobs';
import { useJobSearch, useKeptFilters } from '../hooks/useJobSearch';
import { useSeenJobs } from '../hooks/useSeenJobs';
import type { JobRecord } from '../model';
import { autoFilterOf, keptFilters, type SearchFilterState } from '../search';
import { jobActions } from '../state/jobState';

const screen = 'SearchScreen';
const box = 'SearchJobs';

/** The jobs that match a keyword and filters. */
export function NormalSearchScreen() {
  const dispatch = useAppDispatch();
  const results = useFetchSearchJobs();
  const { keyword, filters, changeFilters, search, loadMore, rows } = useJobSearch({
    results,
    seed: useKeptFilters(),
    keep: held => dispatch(jobActions.setFilterCriteria({ filterOptions: { ...keptFilters(held), autoFilter: held.autoFilter } })),
    more: ({ autoFilter = false, userLevel }) => autoFilterOf(autoFilter, userLevel),
  });
  const { tracker, viewabilityConfigCallbackPairs } = useSeenJobs(box);
  const sheets = useRef<FilterSheetsHandle>(null);
  const info = useRef<AutoFilterInfoSheetHandle>(null);

  const { list, total, isLoading, isRefreshing, isLoadingMore, failed } = results;
  const hasNothingToShow = Boolean(failed) && !list.length;
  const isOn = filters.autoFilter ?? false;
  const flip = () => changeFilters({ autoFilter: !isOn });
  return (
    <View style={styles.screen}>
      <JobImpressionTracker screen={screen} ref={tracker} />
      <SearchResultHeader keyword={keyword} filters={filters} onOpen={sheet => sheets.current?.show(sheet)} />
      <List
        ref={rows}
        data={isLoading ? [] : list}
        keyExtractor={keyOf}
        renderItem={renderJob}
        viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
        // Few cards at a time keep the list answering while it scrolls.
        initialNumToRender={5}
        maxToRenderPerBatch={3}
        isLoading={isLoading}
        isRefreshing={isRefreshing}
        isLoadingMore={isLoadingMore}
        isFailed={hasNothingToShow || failed === 'next'}
        onRefresh={() => list.length > 0 && search({ isRefresh: true })}
        onLoadMore={loadMore}
        onRetry={search}
        ListHeaderComponent={
          isLoading || total > 0 || keyword ? (
            <View style={styles.head}>
              <View style={styles.line}>
                {isLoading || hasNothingToShow ? <View /> : <Count total={total} />}
                <JobAlertButton keyword={keyword} filters={filters} />
              </View>
              <AutoFilterBar isOn={isOn} onFlip={flip} onExplain={() => info.current?.show()} />
              {!isLoading && list.length > 0 && failed && failed !== 'next' && <OldResults onRetry={search} />}
            </View>
          ) : null
        }
        skeleton={<Waiting />}
        empty={<EmptyList image={emptyImages.searchJob} title={nothingFound} style={styles.empty} />}
        footer={<View style={styles.foot} />}
        contentContainerStyle={styles.content}
        style={styles.list}
      />
      <FilterSheets ref={sheets} filters={filters} onChange={changeFilters} />
      <AutoFilterInfoSheet ref={info} isOn={isOn} onFlip={flip} />
    </View>
  );
}

const nothingFound = 'Không có kết quả tìm kiếm phù hợp, bạn hãy thử đổi từ khóa hoặc bỏ bớt tiêu chí lọc và thử lại nhé';

const keyOf = ({ id }: JobRecord) => String(id);
const renderJob = ({ item }: { item: JobRecord }) => (
  <View style={styles.row}>
    <JobCard job={item} jobListType={configs.typeListJob.SEARCH_LIST_JOB} box={box} screen={screen} />
  </View>
);

function Waiting() {
  return (
    <View style={styles.skeleton} aria-busy aria-label="Đang tải">
      {[1, 2, 3, 4, 5].map(card => (
        <SkeletonCard key={card} />
      ))}
    </View>
  );
}

const Count = ({ total }: { total: number }) => (
  <AppText style={styles.count}>
    <AppText style={styles.total}>{utilities.displayMoney(total)}</AppText> kết quả
  </AppText>
);

/** The search failed, and the list still shows what the one before it found. */
const OldResults = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.old} role="alert">
    <AppText style={styles.oldText}>Chưa tải được kết quả mới</AppText>
    <Touchable onPress={onRetry}>
      <AppText style={styles.action}>Thử lại</AppText>
    </Touchable>
  </View>
);

const mostAlerts = 3;

/** For signed-in users: new jobs like these will be reported to them. */
function JobAlertButton({ keyword, filters }: { keyword: string; filters: SearchFilterState }) {
  const canHaveAlerts = useAppSelector(isSignedIn);
  const alerts = useAppSelector(state => state.userState.findingJobCount.total_job_notification_settings);
  if (!canHaveAlerts) return null;
  const { cityID, districtID, expID, salaryID, categoryID, jobTypeID } = filters;
  const create = () => {
    if (alerts >= mostAlerts) return utilities.showMessage('Bạn đã tạo tối đa 3 thông báo việc làm', 'danger');
    const places = { city_id: cityID, district_id: districtID };
    const filter = { keyword, ...places, exp: expID, salary: salaryID, category_id: categoryID, advanced_type: jobTypeID };
    Actions.RegisterJobNotification({ filter });
  };
  return (
    <Touchable onPress={create} style={styles.alert}>
      <SvgIcon name="notificationBing" size={18} color={ColorEnum.main} />
      <AppText style={styles.action}>Tạo thông báo việc làm</AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  list: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  content: { flexGrow: 1 },
  head: { gap: 12, padding: 16, paddingBottom: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8, minHeight: 24 },
  count: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  total: { fontWeight: '700', color: ColorEnum.main },
  alert: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  action: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.main },
  old: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: ColorEnum.warning100,
  },
  oldText: { flex: 1, fontSize: 13, lineHeight: 18 },
  skeleton: { paddingHorizontal: 16 },
  row: { marginHorizontal: 16, marginBottom: 12 },
  empty: { backgroundColor: ColorEnum.transparent },
  foot: { height: 53 + statusBarHeight },
});
