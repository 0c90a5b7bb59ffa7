import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { JobCard } from '#/features/jobs/components/JobCard';
import { JobCardWithChat } from '#/features/jobs/components/JobCardWithChat';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppEventBus } from '#/services/events';
import { images } from '#/services/images';
import { JobImpressionTracker } from '#/services/impressions';
import { navigate } from '#/services/navigation';
import { useAppDispatch, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import type { ImpressionTracker } from '#/services/utilities/impressions';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Cover } from '#/UIComponents/Cover';
import { SvgIcon } from '#/UIComponents/Icon';
import { List } from '#/UIComponents/List';
import { InViewport, Viewport } from '#/UIComponents/Viewport';

const box = 'SuggestJobsModal';
const inView = configs.typeImpression.JOB_IN_VIEWPORT;

/** All jobs suggested to the user, over the home page. It comes when the survey, or the entry into Plyx, has brought new ones. */
export function SuggestJobsModal() {
  const dispatch = useAppDispatch();
  const isAskedFor = useAppSelector(state => state.uiState.showSuggestJobsModal);
  const jobs = useAppSelector(state => state.jobState.suggestJobs);
  const isPlyx = useGetPlyxStatus();
  const [isVisible, setVisible] = useState(false);
  const tracker = useRef<ImpressionTracker>(null);

  useEffect(() => {
    if (!isAskedFor) return;
    if (jobs.length > 0) setVisible(true);
    else dispatch(uiActions.setShowSuggestJobsModal({ value: false }));
  }, [isAskedFor, jobs, dispatch]);
  const close = () => {
    dispatch(uiActions.setShowSuggestJobsModal({ value: false }));
    setVisible(false);
  };
  /** Makes room for the sheet that explains a mark, and comes back after it. */
  const explain = (event: 'modal.job-verified.show' | 'modal.job-flash.show') => {
    setVisible(false);
    AppEventBus.dispatch(event, { onHide: () => setTimeout(() => setVisible(true), 500), delay: 500 });
  };
  const leaveFor = (screen: 'SuitableJobs' | 'KeywordSearchScreen') => {
    close();
    navigate(screen);
  };

  const title = isPlyx ? 'Công việc Pro dành cho bạn' : 'Gợi ý việc làm phù hợp';
  const Card = isPlyx ? JobCardWithChat : JobCard;
  return (
    <>
      <JobImpressionTracker ref={tracker} screen="Home" />
      <Cover from="bottom" open={isVisible} onClose={close} onHidden={close} label={title}>
        <View style={styles.header}>
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          <CloseButton onPress={close} />
        </View>
        <Invitation />
        <Viewport style={styles.fill}>
          <List
            data={jobs}
            keyExtractor={job => String(job.id)}
            renderItem={({ item: job }) => (
              <InViewport
                onEnter={() => tracker.current?.addJobImpression({ id: job.id }, box, inView, undefined, job.job_recommendation_id)}
                onLeave={() => tracker.current?.addJobOutViewPort({ id: job.id })}
              >
                <Card
                  job={job}
                  screen="Home"
                  box={box}
                  onPress={close}
                  onPressVerifiedIcon={() => explain('modal.job-verified.show')}
                  onPressFlashIcon={() => explain('modal.job-flash.show')}
                />
              </InViewport>
            )}
            footer={<Button title="Xem tất cả công việc dành cho bạn" kind="text" onPress={() => leaveFor('SuitableJobs')} />}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        </Viewport>
        <View style={styles.bottom}>
          {isPlyx ? (
            <Button title="Khám phá thêm" onPress={close} />
          ) : (
            <Button title="Tìm kiếm việc làm" icon="search" onPress={() => leaveFor('KeywordSearchScreen')} />
          )}
        </View>
      </Cover>
    </>
  );
}

const Invitation = () => (
  <View style={styles.invitation}>
    <Image source={images.mimzo_happy} style={styles.mascot} resizeMode="contain" />
    <AppText style={styles.sentence}>
      Nhấn biểu tượng <SvgIcon name="bookmarkOutline" size={16} color={ColorEnum.main} style={styles.sign} /> để lưu công việc phù hợp với
      bạn và giúp Velka gợi ý cho bạn nhiều hơn nhé!
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 18, lineHeight: 26, fontWeight: '600' },
  invitation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: ColorEnum.green100,
  },
  mascot: { width: 56, height: 56 },
  sentence: { flex: 1, fontSize: 13, lineHeight: 19 },
  sign: { transform: [{ translateY: 3 }] },
  // The badge of a flash job stands a little above its card.
  list: { gap: 12, padding: 16, backgroundColor: ColorEnum.homeBackground },
  bottom: { paddingHorizontal: 16, paddingVertical: 8, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ColorEnum.gray100 },
});
