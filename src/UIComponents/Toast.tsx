import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { AppText } from './AppText';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useNotice } from './useNotice';

export const DURATION = { SHORT: 1500, LONG: 3000 } as const;
export const POSTION = { BOTTOM: 'bottom', TOP: 'top', CENTER: 'center' } as const;

/** Milliseconds within which two messages are about the same event */
const oneEvent = 200;

/** Milliseconds more for a text that is longer than one look takes in */
const readingTime = (text: string) => Math.max(text.length - 60, 0) * 30;

/**
 * The app-wide message. A new one replaces the one on screen. Where one event is reported twice, first by what broke off and
 * then by what it broke, both stand together: the first tells the reason.
 */
export function Toast({ position = POSTION.BOTTOM, positionOffset = 64, containerStyle, textStyle, ref }: ToastProps) {
  const { notice, style, show } = useNotice<{ titles: string[]; color: string }>(0.9);
  const last = useRef({ titles: [''], color: '', at: 0 });
  const { width, height } = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  useImperativeHandle(ref, () => ({
    show: (title, color = '#28a25d', duration = DURATION.SHORT) => {
      const { titles: before, color: colorBefore, at } = last.current;
      const belongsToLast = colorBefore === color && Date.now() - at < oneEvent;
      const titles = belongsToLast ? [...new Set([before[0], title])] : [title];
      last.current = { titles, color, at: Date.now() };
      show({ titles, color }, title, { holdTime: duration + readingTime(titles.join(' ')) });
    },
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
      {notice.titles.map(title => (
        <AppText key={title} style={[styles.text, StyleSheet.flatten(textStyle)]}>
          {title}
        </AppText>
      ))}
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
    gap: 4,
    borderRadius: 8,
  },
  text: { textAlign: 'center', fontSize: 14, color: '#fff' },
});
