import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import type { LevelCompetition } from '../../model';
import { jobActions } from '../../state/jobState';
import { EdgeBox, EdgeBoxLink } from '../analysis/EdgeBox';

enum LevelCompetitionJobErrorEnum {
  NOT_APPLY = 1,
  NOT_FITNESS_DATA = 3,
  NOT_ENOUGH_CANDIDATES_APPLY = 4,
  MISS_DATA_OF_OTHER_CANDIDATES = 5,
  MISS_DATA = 6,
}
/** Reasons that pass with time. */
const passing: number[] = [
  LevelCompetitionJobErrorEnum.NOT_ENOUGH_CANDIDATES_APPLY,
  LevelCompetitionJobErrorEnum.MISS_DATA_OF_OTHER_CANDIDATES,
];

/** Why there is nothing to compare yet. */
export function LevelCompetitionStatus({ onApply }: { onApply: () => void }) {
  const dispatch = useAppDispatch();
  const signedIn = useAppSelector(isSignedIn);
  const { jobDetailInfo: job, levelCompetitionJob: record, loadLevelCompetition } = useGetDataJobDetail();
  if (!job) return null;
  if (!job.is_applied) return <BoxApplyToViewCompetition onApply={onApply} />;
  if (record?.error)
    return (
      <LevelCompetitionNotice
        {...record.error}
        type={record.error.code}
        notify={record.notification}
        onRegisterNotify={() => dispatch(jobActions.registerLevelCompetitionNotification({ jobId: job.id, status: 1 }))}
      />
    );
  if (record || !signedIn) return null;
  return (
    <View style={styles.place}>
      <EdgeBox tone="warning" icon="triangleExclamationRounded" text="Không tải được dữ liệu so sánh">
        <EdgeBoxLink title="Thử lại" onPress={() => void loadLevelCompetition?.()} />
      </EdgeBox>
    </View>
  );
}

type LevelCompetitionNoticeProps = {
  type: number;
  title?: string;
  message?: string;
  notify: LevelCompetition['notification'];
  onRegisterNotify: () => void;
};

const LevelCompetitionNotice = ({ type, title, message, notify, onRegisterNotify }: LevelCompetitionNoticeProps) => (
  <View style={styles.place}>
    <EdgeBox tone="warning" icon="triangleExclamationRounded" title={title} text={message}>
      {passing.includes(type) && !notify && <EdgeBoxLink title="Đăng ký thông báo" onPress={onRegisterNotify} />}
      {passing.includes(type) && Boolean(notify) && (
        <View style={styles.registered}>
          <SvgIcon name="check" size={16} color={ColorEnum.main} />
          <AppText style={styles.registeredText}>Đã đăng ký thông báo</AppText>
        </View>
      )}
    </EdgeBox>
  </View>
);

const BoxApplyToViewCompetition = ({ onApply }: { onApply: () => void }) => (
  <View style={[styles.place, styles.apply]}>
    <View style={styles.invitation}>
      <Image source={images.mimzo_happy} style={styles.mascot} />
      <AppText style={styles.invitationText}>Ứng tuyển để xem thông tin cạnh tranh với các ứng viên khác</AppText>
    </View>
    <Touchable hitSlop={4} onPress={onApply} style={styles.button}>
      <AppText style={styles.buttonText}>Ứng tuyển</AppText>
      <SvgIcon name="arrowRight" size={18} color={ColorEnum.white} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  place: { marginHorizontal: 16 },
  registered: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  registeredText: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
  apply: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.accentPrimary20 },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mascot: { width: 60, height: 75 },
  invitationText: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '600' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: ColorEnum.main,
  },
  buttonText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.white },
});
