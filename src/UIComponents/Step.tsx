import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';

/** The filled dot of one page of a carousel, fading as the carousel moves away from its page. */
export function Step({ progress, index, size = 10 }: { progress: SharedValue<number>; index: number; size?: number }) {
  const diameter = moderateScale(size);
  const opacity = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, Math.abs(progress.get() - index)) }));
  return (
    <Animated.View style={[{ width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: ColorEnum.main }, opacity]} />
  );
}
