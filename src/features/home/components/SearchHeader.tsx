import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { animations } from '#/services/animations';
import { ColorEnum } from '#/services/colors';
import { screenHeight } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { PlaceholderSearchBox } from './PlaceholderSearchBox';

/** The free space above the search while the page rests at its top. It scrolls away; the search stays. */
export function useHeaderSizes() {
  const { top } = useSafeAreaInsets();
  const above = top < 60 ? 84 - top : 24;
  const bar = top + barHeight;
  return { top, above, bar, whole: above + bar };
}

/** The search at the top of the home pages. It starts green and decorated and becomes a plain bar as the page moves up. */
export function SearchHeader({ scrollY }: { scrollY: SharedValue<number> }) {
  const { top, above, whole } = useHeaderSizes();
  const decorated = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [0, whole], [1, 0], 'clamp') }));
  const floating = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [whole / 2, whole], [0, 1], 'clamp') }));
  const lifted = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [whole / 2, whole], [1, 0], 'clamp') }));
  const search = () => {
    trackingEvent(gaEvents.CLICK_SEARCH_JOB_HOME);
    Actions.KeywordSearchScreen();
  };
  const openMap = () => {
    trackingEvent(gaEvents.VIEW_NEARBY_JOB);
    Actions.MapScreen();
  };
  return (
    <View style={[styles.header, { paddingTop: top + 6 }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.floating, floating]} />
      <Animated.View style={[styles.decoration, { top: -(above + overhang) }, decorated]}>
        <LinearGradient colors={greens} locations={[0.75, 0.85, 1]} style={StyleSheet.absoluteFill} />
        <Arrows scrollY={scrollY} />
        <Image source={animations.gif.mimzoEyeBlink} style={styles.mascot} />
      </Animated.View>
      <Box lifted={lifted} label="Tìm kiếm việc làm" onPress={search} style={styles.search}>
        <VectorIcon kind="regular" name="search" size={16.8} color={ColorEnum.accentPrimary60} />
        <PlaceholderSearchBox />
      </Box>
      <Box lifted={lifted} label="Việc làm quanh bạn" onPress={openMap} style={styles.map}>
        <SvgIcon name="mapWithFlag" size={20} color={ColorEnum.main} />
      </Box>
    </View>
  );
}

/** Grows while the page is pulled down beyond its top. */
function Arrows({ scrollY }: { scrollY: SharedValue<number> }) {
  const pulled = useAnimatedStyle(() => {
    const offset = Math.min(scrollY.get(), 0);
    return { transform: [{ translateY: Math.max(offset / 2, -screenHeight / 2) }, { scale: 1 - offset / 500 }] };
  });
  return <Animated.Image source={images.home_searchbox_arrow} style={[styles.arrows, pulled]} />;
}

type BoxProps = { lifted: AnimatedStyle<ViewStyle>; label: string; onPress: () => void; style: StyleProp<ViewStyle>; children: ReactNode };

/** White with a shadow on the green, flat and grey on the plain bar. */
const Box = ({ lifted, label, onPress, style, children }: BoxProps) => (
  <Touchable aria-label={label} hitSlop={4} pressRetentionOffset={staying} onPress={onPress} style={[styles.box, style]}>
    <Animated.View style={[StyleSheet.absoluteFill, styles.lifted, lifted]} />
    <View style={styles.content}>{children}</View>
  </Touchable>
);

/** React Native believes that the search has scrolled away. A finger that moves the least bit would have left it, and open nothing. */
const staying = { bottom: Infinity };
const boxHeight = 46;
const barHeight = 6 + boxHeight + 10;
/** How far the green reaches above the page, for those who pull it down. */
const overhang = 300;
const greens = ['rgba(10, 177, 84, 1)', 'rgba(133, 206, 165, 0.48)', 'rgba(255, 255, 255, 0)'] as const;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 10, backgroundColor: ColorEnum.white },
  floating: { backgroundColor: ColorEnum.white, boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.08)' },
  decoration: { position: 'absolute', right: 0, bottom: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
  arrows: { position: 'absolute', bottom: 95, left: 48, width: 141, height: 382 },
  // Looks over the edge of the search.
  mascot: { position: 'absolute', bottom: 10 + boxHeight - 1, left: 44, width: 40 * 1.1528, height: 40 },

  box: { height: boxHeight, borderRadius: 8, backgroundColor: ColorEnum.neutral10s },
  lifted: { borderRadius: 8, backgroundColor: ColorEnum.white, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.08)' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  search: { flex: 1, paddingHorizontal: 12 },
  map: { width: boxHeight },
});
