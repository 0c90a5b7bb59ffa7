import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { JobCardWithChat } from '#/features/jobs/components/JobCardWithChat';
import { SwipeableJobRow } from '#/features/jobs/components/SwipeableJobRow';
import type { JobRecord } from '#/features/jobs/model';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { JobImpressionTracker } from '#/services/impressions';
import { Actions, reset } from '#/services/navigation';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { isSignedIn, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import type { ImpressionTracker } from '#/services/utilities/impressions';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import type { SwipeRowHandle } from '#/UIComponents/SwipeRow';
import { Touchable } from '#/UIComponents/Touchable';
import { useHint } from '#/UIComponents/useHint';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { InViewport } from '#/UIComponents/Viewport';
import { GroupHeader } from './GroupHeader';
import { JobSkeleton } from './JobSkeleton';

type Props = {
  /** True while a job is being swiped: the page should stand still. */
  onChangeGestureState?: (isSwiping: boolean) => void;
};

const inView = configs.typeImpression.JOB_IN_VIEWPORT;
const place = { box: 'SuitableJobs', screen: 'Home' };

/** The first of the jobs that the platform suggests to the user; a guest learns that there would be some. */
export function SuitableJobsSection({ onChangeGestureState }: Props) {
  const isPlyx = useGetPlyxStatus();
  const hasAccount = useAppSelector(isSignedIn);
  const jobs = useAppSelector(state => state.jobState.suggestJobs);
  const isLoading = useAppSelector(state => state.jobState.isLoadingSuggestJobs);
  if (hasAccount && !isLoading && jobs.length === 0) return null;
  const showAll = () => {
    trackingEvent(gaEvents.VIEW_SUGGESTED_JOB);
    Actions.SuitableJobs();
  };
  return (
    <View>
      <GroupHeader
        title={isPlyx ? 'Công việc Pro cho bạn' : 'Gợi ý việc làm phù hợp'}
        showMoreButton={jobs.length > 0}
        showMoreButtonPressed={showAll}
      />
      <View style={styles.body}>
        {!hasAccount && <Invitation />}
        {hasAccount &&
          (isPlyx ? <AppText style={styles.text}>Công việc được chọn lọc đến từ nhà tuyển dụng uy tín</AppText> : <SwipeHint />)}
        {hasAccount && isLoading && [1, 2].map(card => <JobSkeleton key={card} height={160} />)}
        {hasAccount && !isLoading && <Suggestions jobs={jobs.slice(0, isPlyx ? 4 : 2)} isPlyx={isPlyx} onSwipe={onChangeGestureState} />}
      </View>
    </View>
  );
}

const Invitation = () => (
  <View style={styles.invitation}>
    <View style={styles.row}>
      <Image source={images.mimzo_happy} style={styles.mascot} resizeMode="contain" />
      <AppText style={styles.sentence}>
        Đăng nhập ngay để được <AppText style={styles.strong}>gợi ý việc làm phù hợp</AppText> và có những{' '}
        <AppText style={styles.strong}>trải nghiệm hấp dẫn cá nhân hóa</AppText> dành cho bạn!
      </AppText>
    </View>
    <Button title="Đăng nhập" icon="arrowRight" onPress={() => reset('AuthScreen')} style={styles.signIn} />
  </View>
);

function SwipeHint() {
  const [isShown, close] = useHint(AsyncStorageKeyEnum.HAS_CLOSED_JOB_SUGGEST_INTRO, 'OK');
  if (!isShown) return null;
  return (
    <View style={styles.hint}>
      <VectorIcon kind="regular" name="circle-info" size={16} color={ColorEnum.semanticBlue05} />
      <AppText style={styles.hintText}>Vuốt trái để bỏ việc làm không phù hợp</AppText>
      <Touchable aria-label="Đóng" hitSlop={14} onPress={close}>
        <SvgIcon name="close" size={16} color={ColorEnum.gray500} />
      </Touchable>
    </View>
  );
}

type SuggestionsProps = { jobs: JobRecord[]; isPlyx: boolean; onSwipe?: (isSwiping: boolean) => void };

function Suggestions({ jobs, isPlyx, onSwipe }: SuggestionsProps) {
  const tracker = useRef<ImpressionTracker>(null);
  const pulled = useRef<SwipeRowHandle>(null);
  return (
    <>
      <JobImpressionTracker ref={tracker} screen={place.screen} />
      {jobs.map(job => (
        <InViewport
          key={job.id}
          onEnter={() => tracker.current?.addJobImpression({ id: job.id }, place.box, inView, place.screen, job.job_recommendation_id)}
          onLeave={() => tracker.current?.addJobOutViewPort({ id: job.id })}
        >
          {isPlyx ? (
            <JobCardWithChat job={job} {...place} />
          ) : (
            <SwipeableJobRow job={job} {...place} pulled={pulled} onChangeGestureState={onSwipe} />
          )}
        </InViewport>
      ))}
    </>
  );
}

const text = { fontSize: 14, lineHeight: 21, fontWeight: '400' } as const;
const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16 },
  text: { ...text, color: ColorEnum.gray500 },

  invitation: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: ColorEnum.white, ...configs.commonStyles.boxShadow },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mascot: { width: 60, height: 75 },
  sentence: { ...text, flex: 1 },
  strong: { ...text, fontWeight: '600', color: ColorEnum.main },
  signIn: { flexDirection: 'row-reverse' },

  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: ColorEnum.semanticBlue01,
  },
  hintText: { flex: 1, fontSize: 13, lineHeight: 18, fontWeight: '400' },
});
