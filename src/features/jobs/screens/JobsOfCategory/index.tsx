import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EventName, gaEvents, trackingEvent } from '#/services/analytics';
import { configs } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { EmptyList } from '#/UIComponents/EmptyList';
import { emptyImages } from '#/UIComponents/emptyImages';
import { List } from '#/UIComponents/List';
import { NavBar } from '#/UIComponents/NavBar';
import { useHasFailed } from '#/UIComponents/useHasFailed';
import { useOpening } from '../../hooks/useOpening';
import { useSeenJobs } from '../../hooks/useSeenJobs';
import { fieldsOf, partTimeFields } from '../../state/jobLists';
import { jobActions } from '../../state/jobState';
import { CategoryJobItem } from './CategoryJobItem';

const { jobTypes } = configs;
const events = new Map<string, EventName>([
  [jobTypes.FEATURED, gaEvents.VIEW_FEATURED_JOBS],
  [jobTypes.ATTRACTIVE, gaEvents.VIEW_ATTRACTIVE_JOBS],
  [jobTypes.MANAGER, gaEvents.VIEW_MANAGER_JOBS],
  [jobTypes.HIGH_SALARY, gaEvents.VIEW_HIGH_SALARY_JOBS],
  [jobTypes.INTERN, gaEvents.VIEW_INTERSHIP_JOBS],
  [jobTypes.IT, gaEvents.VIEW_IT_JOBS],
  [jobTypes.NEWEST, gaEvents.VIEW_NEWEST_JOBS],
  [jobTypes.REMOTE, gaEvents.VIEW_REMOTE_JOBS],
  [jobTypes.PART_TIME_JOB, gaEvents.VIEW_PART_TIME_JOBS],
]);

type Category = { jobType: string; title?: string };

/** The jobs of one kind: the newest, those from home … A message may ask for another kind while one is on show. */
export const JobsOfCategory = ({ jobType, title }: ScreenProps<'JobsOfCategory'>) => (
  <CategoryPage key={jobType} jobType={jobType} title={title} />
);

function CategoryPage({ jobType, title = 'Danh sách việc làm' }: Category) {
  const dispatch = useAppDispatch();
  const isPartTime = jobType === jobTypes.PART_TIME_JOB;
  const fields = isPartTime ? partTimeFields : fieldsOf(jobType);
  const jobs = useAppSelector(state => state.jobState[fields.list]);
  const isAsking = useAppSelector(state => state.jobState[fields.loading]);
  const isLoadingMore = useAppSelector(state => state.jobState[fields.loadingMore]);
  const canLoadMore = useAppSelector(state => state.jobState[fields.canLoadMore]);
  const hasFailed = useHasFailed(jobs, isAsking);
  const { tracker, viewabilityConfigCallbackPairs } = useSeenJobs(jobType);

  const load = () => void dispatch(isPartTime ? jobActions.getPartimeJobs() : jobActions.getListJobs({ jobType, limit: 10 }));
  const loadMore = () => void dispatch(isPartTime ? jobActions.loadMorePartTimeJobs() : jobActions.loadMoreListJobs({ jobType }));
  const isLoading = useOpening(load) || isAsking;
  useEffect(() => {
    const event = events.get(jobType);
    if (event) trackingEvent(event);
  }, [jobType]);
  return (
    <View style={configs.commonStyles.container}>
      <JobImpressionTracker ref={tracker} screen="JobsOfCategory" />
      <NavBar title={title} />
      <List
        data={isLoading ? [] : jobs}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => <CategoryJobItem job={item} />}
        initialNumToRender={20}
        maxToRenderPerBatch={20}
        isLoading={isLoading}
        isLoadingMore={isLoadingMore}
        onLoadMore={canLoadMore ? loadMore : undefined}
        onEndReachedThreshold={0.1}
        isFailed={hasFailed}
        onRetry={load}
        empty={<EmptyList title="Danh sách việc làm trống" image={emptyImages.job} />}
        footer={!isLoadingMore && <View style={styles.end} />}
        viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
        contentContainerStyle={jobs.length > 0 && !isLoading ? styles.list : styles.whole}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  whole: { flexGrow: 1 },
  end: { height: 50 },
});
