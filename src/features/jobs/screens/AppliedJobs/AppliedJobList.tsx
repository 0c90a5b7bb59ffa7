import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { screenHeight } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import { ScreenName } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { EmptyList } from '#/UIComponents/EmptyList';
import { emptyImages } from '#/UIComponents/emptyImages';
import { List } from '#/UIComponents/List';
import { useHasFailed } from '#/UIComponents/useHasFailed';
import { useSeenJobs } from '../../hooks/useSeenJobs';
import type { TabName } from '../../state/jobLists';
import { jobActions } from '../../state/jobState';
import { AppliedJobItem } from './AppliedJobItem';
import { AppliedJobsSkeleton } from './AppliedJobsSkeleton';

type AppliedJobListProps = { tab: TabName; jobType: string; onRetry: () => void };
const box = 'AppliedJobs';

/** The applications of one period. */
export function AppliedJobList({ tab, jobType, onRetry }: AppliedJobListProps) {
  const dispatch = useAppDispatch();
  const { listApplied, isLoadingAppliedJobs, isLoadingMoreApplied, canLoadMoreAppliedJobs } = useAppSelector(state => state.jobState[tab]);
  const hasFailed = useHasFailed(listApplied, isLoadingAppliedJobs);
  const { tracker, viewabilityConfigCallbackPairs } = useSeenJobs(box);
  return (
    <>
      <JobImpressionTracker ref={tracker} screen={ScreenName.AppliedJobs} />
      <List
        data={isLoadingAppliedJobs ? [] : listApplied}
        // The same job may have been applied for several times.
        keyExtractor={({ apply_id, id }) => String(apply_id ?? id)}
        renderItem={({ item }) => <AppliedJobItem jobInfo={item} box={box} screen={ScreenName.AppliedJobs} />}
        isLoading={isLoadingAppliedJobs}
        skeleton={<AppliedJobsSkeleton />}
        isLoadingMore={isLoadingMoreApplied}
        onLoadMore={canLoadMoreAppliedJobs ? () => dispatch(jobActions.loadMoreListJobs({ jobType })) : undefined}
        isFailed={hasFailed}
        onRetry={onRetry}
        empty={
          <View style={styles.empty}>
            <EmptyList image={emptyImages.empty2} title="Bạn chưa ứng tuyển việc làm nào" />
          </View>
        }
        footer={<View style={styles.end} />}
        initialNumToRender={5}
        maxToRenderPerBatch={10}
        viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
        contentContainerStyle={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { height: screenHeight, marginTop: -12, backgroundColor: ColorEnum.white },
  list: { gap: 12, paddingTop: 12 },
  end: { height: 16 },
});
