import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';

export function ProgressUploadingCV({ percent, style }: { percent: number; style?: StyleProp<ViewStyle> }) {
  const width = useSharedValue(0);
  useEffect(() => {
    width.set(withTiming(percent, { duration: 500, easing: Easing.linear }));
  }, [percent, width]);
  const fill = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  return (
    <View style={[styles.track, style]} role="progressbar" aria-label="Đang tải lên" aria-valuenow={percent}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 2, backgroundColor: ColorEnum.white, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2, backgroundColor: ColorEnum.main },
});
