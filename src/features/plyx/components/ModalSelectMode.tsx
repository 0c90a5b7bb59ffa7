import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';
import { useCloseThen } from '#/UIComponents/useCloseThen';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** Members choose here between the Plyx edition and the basic one. One of these stands over the whole app. */
export function ModalSelectMode() {
  const dispatch = useAppDispatch();
  const open = useAppSelector(state => state.uiState.showModalSelectMode);
  const isPlyx = useGetPlyxStatus();
  const close = () => dispatch(uiActions.setShowModalSelectMode({ value: false }));
  const closeThen = useCloseThen(close);
  const choose = (status: boolean) => {
    if (status === isPlyx) return close();
    trackingEvent(status ? gaEvents.USER_SWITCH_MODE_PLYX : gaEvents.USER_SWITCH_MODE_NORMAL);
    closeThen(300, () => dispatch(userSeniorActions.setProMode({ status })));
  };
  return (
    <Sheet open={open} onClose={close} title="Lựa chọn phiên bản" contentStyle={styles.content}>
      <Mode
        title="Dành cho ứng viên Pro"
        text="Trải nghiệm khác biệt, tiếp cận công việc độc quyền, chọn lọc"
        isCurrent={isPlyx}
        onPress={() => choose(true)}
      >
        <Image source={images.badgeTopLeftBackground} style={styles.ribbon} />
        <AppText style={styles.beta}>BETA</AppText>
        <Image source={images.plyx.logoGreen} style={styles.logo} resizeMode="contain" />
      </Mode>
      <Mode title="Phiên bản cơ bản" isCurrent={!isPlyx} onPress={() => choose(false)}>
        <Image source={images.logo} style={styles.logo} resizeMode="contain" />
      </Mode>
      <Touchable role="link" onPress={() => closeThen(300, Actions.BenefitsUsingPlyx)} style={styles.link}>
        <VectorIcon kind="regular" name="circle-info" size={16} color={ColorEnum.main} />
        <AppText style={styles.linkText}>Tìm hiểu thêm về Plyx</AppText>
      </Touchable>
    </Sheet>
  );
}

type ModeProps = { title: string; text?: string; isCurrent: boolean; onPress: () => void; children: ReactNode };

const Mode = ({ title, text, isCurrent, onPress, children }: ModeProps) => (
  <Touchable role="radio" aria-checked={isCurrent} aria-label={title} hitSlop={0} onPress={onPress} style={styles.card}>
    {children}
    <View style={styles.texts}>
      <AppText style={styles.title}>{title}</AppText>
      {text && <AppText style={styles.text}>{text}</AppText>}
    </View>
    <View style={styles.mark}>{isCurrent && <SvgIcon name="checkCircle" size={24} color={ColorEnum.main} />}</View>
  </Touchable>
);

const styles = StyleSheet.create({
  content: { gap: 12, backgroundColor: ColorEnum.neutral10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 92,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ColorEnum.white,
  },
  ribbon: { position: 'absolute', top: 0, left: 0, width: 40, height: 40 },
  beta: {
    position: 'absolute',
    top: 9,
    left: 0,
    width: 28,
    textAlign: 'center',
    fontSize: 8,
    lineHeight: 10,
    fontWeight: '700',
    color: ColorEnum.white,
    transform: [{ rotate: '315deg' }],
  },
  logo: { width: 72, height: 32 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  mark: { width: 24 },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 12 },
  linkText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
