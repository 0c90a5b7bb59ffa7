import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** Its label turns into "Bắt đầu" while the last slide comes in. */
export function NextButton({ last, isLast, progress, onPress }: NextButtonProps) {
  const next = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.abs(progress.get() - last)) }));
  const begin = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, Math.abs(progress.get() - last)) }));
  return (
    <Touchable onPress={onPress} aria-label={isLast ? 'Bắt đầu' : 'Tiếp'} style={styles.button}>
      <Animated.View style={[styles.label, next]}>
        <Label>Tiếp</Label>
      </Animated.View>
      <Animated.View style={[styles.label, begin]}>
        <Label>Bắt đầu</Label>
      </Animated.View>
    </Touchable>
  );
}

type NextButtonProps = { last: number; isLast: boolean; progress: SharedValue<number>; onPress: () => void };

const Label = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <AppText style={styles.text}>{children}</AppText>
    <VectorIcon kind="regular" name="chevron-right" size={18} color={ColorEnum.white} />
  </View>
);

const styles = StyleSheet.create({
  button: { height: 52, borderRadius: 26, backgroundColor: ColorEnum.main },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.white },
});
