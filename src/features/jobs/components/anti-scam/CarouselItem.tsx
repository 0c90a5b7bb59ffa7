import { Image, type ImageRequireSource, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppText } from '#/UIComponents/AppText';

export type ScamSign = { text: string; picture: ImageRequireSource };

/** Fades as the carousel moves away from it. */
export function CarouselItem({ progress, index, item }: { progress: SharedValue<number>; index: number; item: ScamSign }) {
  const fading = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, Math.abs(progress.get() - index)) }));
  return (
    <Animated.View style={[styles.slide, fading]}>
      <Image source={item.picture} style={styles.picture} resizeMode="contain" />
      <AppText style={styles.text} maxFontSizeMultiplier={1.5}>
        {item.text}
      </AppText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: 'center', gap: 36 },
  picture: { width: 140, height: 132 },
  text: { paddingHorizontal: 12, textAlign: 'center', fontSize: 14, lineHeight: 20 },
});
