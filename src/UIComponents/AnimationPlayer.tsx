import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export type AnimationPlayerProps = {
  /** One of the vector animations of `animations.lottie` */
  source: AnimationObject;
  /** From 0 to 1 */
  start?: number;
  loop?: boolean;
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Plays a vector animation from the moment it is drawn. */
export function AnimationPlayer({ source, start = 0, loop = true, onFinish, style }: AnimationPlayerProps) {
  // An iPhone may begin twice, and then reports the first time as broken off.
  const finish = (isBrokenOff: boolean) => {
    if (!isBrokenOff) onFinish?.();
  };
  return <LottieView source={source} progress={start} autoPlay loop={loop} onAnimationFinish={finish} style={style} />;
}
