import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { currentScreen } from '#/services/navigation';
import type { SnackOptions } from '#/services/utilities/feedback';
import { AppText } from './AppText';
import { SvgIcon } from './Icon';
import { Touchable } from './Touchable';
import { useNotice } from './useNotice';

/** The tabs of the normal edition: their bar stays in view under a snack. */
const tabs = ['Home', 'CreateCV', 'ListConversation', 'Notification', 'AccountSettings'];
const tabBarHeight = 58;

/** The green bar at the bottom edge that offers to go on with what was just done. */
export function BottomSnackBar({ ref }: { ref?: Ref<SnackBarHandle> }) {
  const { notice, style, show, hide } = useNotice<SnackOptions & { lift: number }>();
  const { bottom } = useSafeAreaInsets();
  useImperativeHandle(ref, () => ({
    hide,
    show: options =>
      show({ ...options, lift: tabs.includes(currentScreen() ?? '') ? tabBarHeight : 0 }, options.content, {
        fadeTime: positive(options.duration) ?? 500,
        holdTime: positive(options.showDuration) ?? 2500,
      }),
  }));
  if (!notice) return null;
  const press = () => {
    hide();
    notice.action?.();
  };
  return (
    <Animated.View style={[styles.place, style]} pointerEvents="box-none">
      <Touchable onPress={press} activeOpacity={0.95} hitSlop={0} aria-live="polite" style={styles.bar}>
        <View style={styles.message}>
          {typeof notice.icon === 'string' ? notice.icon && <SvgIcon name={notice.icon} size={20} color={ColorEnum.white} /> : notice.icon}
          <AppText style={styles.content}>{notice.content}</AppText>
        </View>
        {typeof notice.actionText === 'string' ? <AppText style={styles.text}>{notice.actionText}</AppText> : notice.actionText}
      </Touchable>
      <View style={{ height: notice.lift }} pointerEvents="none" />
      <View style={[styles.strip, { height: bottom }]} pointerEvents="none" />
    </Animated.View>
  );
}
export type SnackBarHandle = { show: (snack: SnackOptions) => void; hide: () => void };

const positive = (time: unknown) => (typeof time === 'number' && time > 0 ? time : undefined);

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 2000 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: ColorEnum.green500,
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { fontSize: 14, fontWeight: '500', color: ColorEnum.white },
  content: { flex: 1, fontSize: 14, fontWeight: '500', color: ColorEnum.white },
  strip: { backgroundColor: ColorEnum.white },
});
