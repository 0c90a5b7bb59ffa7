import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';

/**
 * A sign of life on a dark ground, for a start that takes its time. Until then nothing stands there: Android can end the app when what
 * should fade in has gone before a busy phone comes to it.
 */
export function LateSpinner() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 1500);
    return () => clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <Animated.View entering={FadeIn}>
      <ActivityIndicator color={ColorEnum.white} accessibilityLabel="Đang tải" />
    </Animated.View>
  );
}
