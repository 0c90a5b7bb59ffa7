import { type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { AppText } from './AppText';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useNotice } from './useNotice';

export const DURATION = { SHORT: 1500, LONG: 3000 } as const;
export const POSTION = { BOTTOM: 'bottom', TOP: 'top', CENTER: 'center' } as const;

/** The app-wide message. A new one replaces the one on screen. */
export function Toast({ position = POSTION.BOTTOM, positionOffset = 64, containerStyle, textStyle, ref }: ToastProps) {
  const { notice, style, show } = useNotice<{ title: string; color: string }>(0.9);
  const { width, height } = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  useImperativeHandle(ref, () => ({
    show: (title, color = '#28a25d', duration = DURATION.SHORT) => show({ title, color }, title, { holdTime: duration }),
  }));
  if (!notice) return null;
  const place = {
    [POSTION.BOTTOM]: { bottom: positionOffset + keyboard },
    [POSTION.TOP]: { top: positionOffset },
    [POSTION.CENTER]: { top: height / 2 },
  }[position];
  return (
    <Animated.View
      accessible
      role="alert"
      aria-live="polite"
      pointerEvents="none"
      style={[styles.box, { maxWidth: width - 32 }, containerStyle, place, { backgroundColor: notice.color }, style]}
    >
      <AppText style={[styles.text, StyleSheet.flatten(textStyle)]}>{notice.title}</AppText>
    </Animated.View>
  );
}
export type ToastHandle = { show: (title: string, color?: string, duration?: number) => void };
type ToastProps = {
  position?: (typeof POSTION)[keyof typeof POSTION];
  /** From the edge of the screen, for "bottom" and "top". */
  positionOffset?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<ToastHandle>;
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    alignSelf: 'center',
    zIndex: 1000,
    minWidth: 250,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
  },
  text: { textAlign: 'center', fontSize: 14, color: '#fff' },
});
