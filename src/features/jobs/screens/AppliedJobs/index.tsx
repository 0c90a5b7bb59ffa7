import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { NavBar } from '#/UIComponents/NavBar';
import { TabView } from '#/UIComponents/TabView';
import { jobActions } from '../../state/jobState';
import { AppliedJobList } from './AppliedJobList';

const { ONE_WEEK, ONE_MONTH } = configs.constant;
const { ONE_WEEK_APPLIED, ONE_MONTH_APPLIED, APPLIED } = configs.jobTypes;

/** The user's applications, by the time they were sent. */
export function AppliedJobs() {
  const dispatch = useAppDispatch();
  const signedIn = useAppSelector(isSignedIn);
  const load = {
    week: () => dispatch(jobActions.getAppliedJobs7Days({ typeQuery: ONE_WEEK })),
    month: () => dispatch(jobActions.getAppliedJobs30Days({ typeQuery: ONE_MONTH })),
    all: () => dispatch(jobActions.getAppliedJobs({})),
  };
  useEffect(() => trackingEvent(gaEvents.VIEW_APPLIED_JOB), []);
  // All three at once, so that each page is there when it is swiped to.
  const loadAll = useEffectEvent(() => {
    for (const ask of Object.values(load)) ask();
  });
  useEffect(() => {
    if (signedIn) loadAll();
  }, [signedIn]);
  return (
    <View style={styles.page}>
      <NavBar title="Việc đã ứng tuyển" />
      <TabView
        tabs={[
          { title: '7 ngày', element: <AppliedJobList tab="oneWeekJobs" jobType={ONE_WEEK_APPLIED} onRetry={load.week} /> },
          { title: '30 ngày', element: <AppliedJobList tab="oneMonthJobs" jobType={ONE_MONTH_APPLIED} onRetry={load.month} /> },
          { title: 'Tất cả', element: <AppliedJobList tab="allAppliedJobs" jobType={APPLIED} onRetry={load.all} /> },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ColorEnum.homeBackground } });
