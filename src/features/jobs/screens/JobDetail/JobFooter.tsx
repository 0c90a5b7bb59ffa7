import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import { PageFooter } from '#/UIComponents/PageFooter';
import { Touchable } from '#/UIComponents/Touchable';
import { useAge } from '#/UIComponents/useAge';
import type { JobDetailInfo } from '../../model';
import { jobActions } from '../../state/jobState';

const mostApplications = 3;

type JobFooterProps = { job: JobDetailInfo; onApply: () => void; onSignIn: () => void };

/** What can be done with the job now. */
export function JobFooter({ job, onApply, onSignIn }: JobFooterProps) {
  const signedIn = useAppSelector(isSignedIn);
  const isOver = useAge(job.deadline, utilities.checkJobExpired);
  const obstacle = isOver
    ? 'Hết hạn ứng tuyển'
    : (job.count_apply_job ?? 0) >= mostApplications
      ? 'Bạn đã sử dụng hết 3 lượt ứng tuyển'
      : undefined;
  const chat = () => {
    trackingEvent(gaEvents.CHAT_WITH_EMPLOYER);
    Actions.Conversation({ employer_id: job.employer_id });
  };
  return (
    <PageFooter style={styles.footer}>
      {obstacle ? (
        <View style={styles.warning}>
          <SvgIcon name="triangleExclamationRounded" size={20} color={ColorEnum.danger} />
          <AppText style={styles.warningText}>{obstacle}</AppText>
        </View>
      ) : (
        <>
          {job.is_applied ? (
            <Button title="Nhắn tin" kind="outline" onPress={chat} style={styles.button} />
          ) : (
            <Bookmark job={job} onSignIn={signedIn ? undefined : onSignIn} />
          )}
          <Button title={applyLabel(job, signedIn)} onPress={onApply} style={styles.button} />
        </>
      )}
    </PageFooter>
  );
}

function applyLabel({ allow_apply, is_applied, can_reapply }: JobDetailInfo, signedIn: boolean) {
  const isClosed = allow_apply === false || (is_applied && can_reapply === false);
  return (isClosed && signedIn) || (is_applied && can_reapply && !isClosed) ? 'Ứng tuyển lại' : 'Ứng tuyển ngay';
}

function Bookmark({ job: { id, is_saved }, onSignIn }: { job: JobDetailInfo; onSignIn?: () => void }) {
  const dispatch = useAppDispatch();
  const toggle = () => {
    if (onSignIn) onSignIn();
    else if (id) dispatch(is_saved ? jobActions.unSaveJob({ jobId: id }) : jobActions.saveJob({ jobId: id }));
  };
  return (
    <Touchable aria-label={is_saved ? 'Bỏ lưu việc làm' : 'Lưu việc làm'} hitSlop={4} onPress={toggle} style={styles.bookmark}>
      <SvgIcon name={is_saved ? 'bookmarkFull' : 'bookmarkOutline'} size={24} color={ColorEnum.main} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  bookmark: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ColorEnum.accentPrimary20,
  },
  warning: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    borderRadius: 12,
    backgroundColor: ColorEnum.red100,
  },
  warningText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.danger },
});
