import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { ErrorView } from '#/UIComponents/ErrorView';
import { SvgIcon } from '#/UIComponents/Icon';
import { NotFoundView } from '#/UIComponents/NotFoundView';
import { ScreenHeader } from '#/UIComponents/ScreenHeader';
import { Bone } from '#/UIComponents/Skeleton';
import { useFirstPage } from '#/UIComponents/useFirstPage';
import { JobNotificationDeleteModal, type JobNotificationDeleteModalHandle } from '../components/JobNotificationDeleteModal';
import { JobNotificationItem } from '../components/JobNotificationItem';
import { jobNotificationActions } from '../state/jobNotificationState';

const most = 3;

/** The user's job alerts. */
export function JobNotificationsList() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const alerts = useAppSelector(state => state.jobNotificationState.list);
  const { isLoading, isFailed } = useFirstPage(
    alerts,
    useAppSelector(state => state.jobNotificationState.isLoadingList),
  );
  const counted = useAppSelector(state => state.userState.findingJobCount.total_job_notification_settings);
  const question = useRef<JobNotificationDeleteModalHandle>(null);
  const load = () => {
    dispatch(jobNotificationActions.getListJobNotification());
  };
  const open = useEffectEvent(load);
  useEffect(() => open(), []);

  const create = () => {
    // Nobody fills in a form for nothing because the list is slow.
    if ((isLoading ? counted : alerts.length) >= most) utilities.showMessage(`Bạn đã tạo tối đa ${most} thông báo việc làm`);
    else Actions.RegisterJobNotification();
  };
  return (
    <View style={configs.commonStyles.screenContainer}>
      <ScreenHeader title="Thông báo việc làm" />
      <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: 96 + bottom }]}>
        {(isLoading || alerts.length > 0) && <Limit />}
        {isLoading && [1, 2].map(block => <Bone key={block} width="100%" height={150} radius={12} />)}
        {!isLoading &&
          alerts.map(alert => (
            <JobNotificationItem
              key={alert.id}
              alert={alert}
              onDelete={() =>
                question.current?.show(alert.keyword, () => dispatch(jobNotificationActions.deleteJobNotification({ id: alert.id })))
              }
            />
          ))}
        {!isLoading && alerts.length === 0 && (isFailed ? <ErrorView onRetry={load} /> : <NotFoundView text={nothing} />)}
      </ScrollView>
      <Button title="Tạo mới" icon="add" onPress={create} style={[styles.create, { bottom: 16 + bottom }]} />
      <JobNotificationDeleteModal ref={question} />
    </View>
  );
}

const nothing = 'Bạn chưa có thông báo việc làm nào.';

const Limit = () => (
  <View style={styles.limit}>
    <SvgIcon name="infoCircle" size={20} color={ColorEnum.semanticBlue05} />
    <AppText style={styles.limitText}>Bạn chỉ được tạo tối đa {most} thông báo việc làm</AppText>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  content: { gap: 12, padding: 16 },
  limit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: ColorEnum.semanticBlue01,
  },
  limitText: { flex: 1, fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.semanticBlue06 },
  create: { position: 'absolute', right: 16, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.18)' },
});
