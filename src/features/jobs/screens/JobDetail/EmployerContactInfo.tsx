import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmployerAvatar } from '#/features/linkra/components/EmployerAvatar';
import { useEmployerOnline } from '#/features/linkra/hooks/useEmployerOnline';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { animations } from '#/services/animations';
import { ColorEnum } from '#/services/colors';
import { useAppEventListener } from '#/services/events';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { isFirstTime } from '#/services/utilities/firstTime';
import { AnimationPlayer } from '#/UIComponents/AnimationPlayer';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { TourStep, useTour } from '#/UIComponents/Tour';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { JobBlock } from '../../components/JobBlocks';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';

/** Who answers for the job on show, for members in Plyx mode. Needs the job's tour around it. */
export function EmployerContactInfo() {
  const { jobDetailInfo: job } = useGetDataJobDetail();
  const hasAccount = useAppSelector(isSignedIn);
  const isShown = useGetPlyxStatus() && hasAccount;
  const isFirstJob = useFirstJob();
  const { employer, company } = job ?? {};
  const isOnline = useEmployerOnline(isShown ? employer?.id : undefined);
  const tellLaidOut = useChatTour();
  if (!isShown || !employer) return null;
  const open = () => {
    trackingEvent(gaEvents.PLYX_USER_VIEW_TAPROFILE_FROM_JOBDETAIL);
    Actions.EmployerProfile({ employerID: employer.id, showAction: true });
  };
  const chat = () => Actions.Conversation({ employer_id: employer.id });
  return (
    <JobBlock title="Thông tin liên hệ">
      <View style={styles.row}>
        <Touchable role="link" aria-label={employer.name} hitSlop={4} onPress={open} style={styles.employer}>
          <EmployerAvatar size={48} avatar={employer.logo_url} companyLogo={company?.logo_url} isOnline={isOnline} />
          <View style={styles.texts}>
            <AppText style={styles.name} numberOfLines={1}>
              {employer.name}
            </AppText>
            <AppText style={styles.position} numberOfLines={1}>
              {employer.position_label}
            </AppText>
          </View>
        </Touchable>
        {isFirstJob === true && (
          <TourStep name="chat" order={1} radius={20}>
            <Touchable aria-label="Nhắn tin" onPress={chat} onLayout={tellLaidOut}>
              <AnimationPlayer source={animations.lottie.chat} style={styles.animation} />
            </Touchable>
          </TourStep>
        )}
        {isFirstJob === false && (
          <Touchable onPress={chat} style={styles.chat}>
            <AppText style={styles.chatText}>Nhắn tin</AppText>
            <VectorIcon kind="regular" name="chevron-right" size={14} color={ColorEnum.main} />
          </Touchable>
        )}
      </View>
    </JobBlock>
  );
}

/** Whether this is the first job that the phone shows; unknown for a moment. */
function useFirstJob() {
  const [isFirst, setFirst] = useState<boolean>();
  useEffect(() => {
    void isFirstTime('job_detail_first_time', '1').then(setFirst);
  }, []);
  return isFirst;
}

/** The tour begins once its target stands and the news about the page have been read, whichever comes last. */
function useChatTour() {
  const tour = useTour();
  const due = useRef({ isLaidOut: false, isIntroClosed: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const note = (news: Partial<typeof due.current>) => {
    Object.assign(due.current, news);
    const { isLaidOut, isIntroClosed } = due.current;
    if (isLaidOut && isIntroClosed && !timer.current) timer.current = setTimeout(() => tour.start(), 1000);
  };
  useAppEventListener('job-detail.modal-intro.close', () => note({ isIntroClosed: true }));
  return () => note({ isLaidOut: true });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  employer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  position: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  animation: { width: 40, height: 40 },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chatText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
