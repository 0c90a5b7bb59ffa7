import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { getAccessToken } from '#/services/http/accessToken';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { signInAndComeBack } from '#/services/utilities/feedback';
import { checkJobExpired, getDistanceDateToNow } from '#/services/utilities/time';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { useAge } from '#/UIComponents/useAge';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { JobRecord } from '../model';
import { jobActions } from '../state/jobState';

export type JobCardProps = {
  job: JobRecord;
  /** The list's own step before the job opens. */
  onPress?: () => void;
  /** In place of the sheets that explain the marks. */
  onPressVerifiedIcon?: () => void;
  onPressFlashIcon?: () => void;
  /** Where the list stands: the route, and the list's name on it. */
  screen: string;
  box?: string;
};

/** What every card of a job does when it is pressed, whatever it looks like. */
export function useCardActions({ job, onPress, onPressVerifiedIcon, onPressFlashIcon, screen, box }: JobCardProps) {
  const dispatch = useAppDispatch();
  const explainVerified =
    onPressVerifiedIcon ?? (() => dispatch(uiActions.showModalVerifiedJob({ authLevel: configs.constant.AUTH_LEVEL_GREEN_CHECK })));
  return {
    /** Screen readers do not reach the mark inside the card: there the card itself explains it. */
    forReaders: job.is_verified_employer && {
      accessibilityActions: [{ name: 'explain', label: 'Nhà tuyển dụng đã xác thực' }],
      onAccessibilityAction: explainVerified,
    },
    openJob: () => {
      onPress?.();
      if (job.id) Actions.JobDetail({ jobId: job.id, taSource: box ? `${box}In${screen}` : screen });
    },
    toggleSaved: () => {
      if (!getAccessToken()) return signInAndComeBack();
      const change = job.is_saved ? jobActions.unSaveJobNotReload : jobActions.saveJobNotReload;
      dispatch(change({ jobId: job.id }));
    },
    explainVerified,
    explainFlash: onPressFlashIcon ?? (() => dispatch(uiActions.showModalFlashJob())),
  };
}

/** The employer's logo, in bright colours for a flash job. */
export const CompanyLogo = ({ uri, isFlash }: { uri?: string; isFlash?: boolean }) => (
  <View style={[styles.frame, !isFlash && styles.plainFrame]}>
    {isFlash && (
      <LinearGradient colors={['#003E86', '#02D15E']} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={StyleSheet.absoluteFill} />
    )}
    <View style={styles.square}>
      <FallbackImage source={{ uri }} style={styles.logo} resizeMode="contain" fallbackResizeMode="contain" />
    </View>
  </View>
);

export const VerifiedMark = ({ size, onPress }: { size: number; onPress: () => void }) => (
  <Touchable aria-label="Nhà tuyển dụng đã xác thực" hitSlop={(44 - size) / 2} onPress={onPress} style={{ width: size, height: size }}>
    <VectorIcon kind="solid" name="circle-check" size={size} color={ColorEnum.main} />
  </Touchable>
);

/** A title with its mark beside the first line: within the text a long title would take the mark along when it is cut. */
export const MarkedTitle = ({ mark, containerStyle, ...title }: MarkedTitleProps) => (
  <View style={[styles.markedTitle, containerStyle]}>
    <AppText {...title} style={[title.style, styles.shrinks]} />
    {mark && <View style={[styles.mark, { height: StyleSheet.flatten(title.style)?.lineHeight }]}>{mark}</View>}
  </View>
);
type MarkedTitleProps = ComponentProps<typeof AppText> & { mark?: ReactNode; containerStyle?: StyleProp<ViewStyle> };

/** In a list of jobs its name says which one is meant. */
export const FlashBadge = ({ job, onPress }: { job?: JobRecord; onPress: () => void }) => (
  <Touchable
    aria-label={['Tin đăng được tương tác thường xuyên', job?.title].filter(Boolean).join(': ')}
    hitSlop={4}
    onPress={onPress}
    style={styles.flash}
  >
    <Image source={images.flash_job.small_badge} style={styles.flashPicture} />
  </Touchable>
);

const longest = 55;
export const shortTitle = (title = '') => (title.length > longest ? `${title.slice(0, longest).trim()}...` : title);

/** How many days are left to apply, or "over"; nothing for a job without a day that can be read. */
export const useDaysLeft = (deadline?: string) =>
  useAge(deadline, day => (checkJobExpired(day) ? 'over' : getDistanceDateToNow(day, 'day')));

export function DaysLeft({ days, isBold }: { days?: ReturnType<typeof useDaysLeft>; isBold?: boolean }) {
  if (days === undefined) return null;
  if (days === 'over') return <AppText style={[smallText, styles.over]}>Hết hạn ứng tuyển</AppText>;
  return (
    <AppText style={[smallText, styles.shrinks]}>
      Còn <AppText style={isBold ? styles.bold : smallText}>{days}</AppText> ngày để ứng tuyển
    </AppText>
  );
}

export const smallText = { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 } as const;

const styles = StyleSheet.create({
  frame: { width: 64, height: 64, padding: 2, borderRadius: 10, overflow: 'hidden' },
  plainFrame: { padding: 1, backgroundColor: ColorEnum.gray50 },
  square: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 9, backgroundColor: ColorEnum.white },
  logo: { width: '82%', height: '82%' },
  markedTitle: { flexDirection: 'row', gap: 6 },
  shrinks: { flexShrink: 1 },
  mark: { justifyContent: 'center' },
  flash: { position: 'absolute', top: -4, left: 9 },
  flashPicture: { width: 24, height: 33.76 },
  bold: { ...smallText, fontWeight: '700', color: ColorEnum.gray700 },
  over: { color: ColorEnum.danger },
});
