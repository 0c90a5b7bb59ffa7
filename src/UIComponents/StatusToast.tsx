import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW } from '#/services/configs';
import { AppText } from './AppText';
import { Above } from './Layer';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useNotice } from './useNotice';
import { VectorIcon } from './VectorIcon';

const kinds = {
  danger: { fill: ColorEnum.semanticRed10, ink: ColorEnum.semanticRed50, icon: 'circle-xmark' },
  warning: { fill: ColorEnum.warning, ink: ColorEnum.white, icon: 'warning' },
  success: { fill: ColorEnum.success, ink: ColorEnum.white, icon: 'check' },
} as const;

/** The message of one screen or sheet, coloured by its kind. It stands over the sheet that mounts it. */
export function StatusToast({ top, bottom, ref }: StatusToastProps) {
  const { notice, style, show } = useNotice<Status>();
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  useImperativeHandle(ref, () => ({ show: status => show(status, status.content, { holdTime: 2500 }) }));
  if (!notice) return null;
  const { fill, ink, icon } = kinds[notice.type ?? 'danger'];
  return (
    <Above>
      <Animated.View
        accessible
        role="alert"
        aria-live="polite"
        pointerEvents="none"
        style={[styles.card, { backgroundColor: fill }, top ? { top } : { bottom: (bottom || insets.bottom + 32) + keyboard }, style]}
      >
        <VectorIcon kind="solid" name={icon} size={20} color={ink} />
        <AppText style={[styles.text, { color: ink }]}>{notice.content}</AppText>
      </Animated.View>
    </Above>
  );
}
type Status = { content: string; type?: keyof typeof kinds };
export type StatusToastHandle = { show: (status: Status) => void };
type StatusToastProps = { top?: number; bottom?: number; ref?: Ref<StatusToastHandle> };

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    ...CARD_SHADOW,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '400' },
});
