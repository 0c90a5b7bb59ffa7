import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ColorEnum } from '#/services/colors';
import { screenHeight, statusBarHeight } from '#/services/configs';
import { Resting } from './Resting';
import { Viewport } from './Viewport';

/** What a page with `StickyTabs` knows of them: the tab on show, and ways to another one and to a place within it. */
export function useStickyTabs() {
  const page = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const headerHeight = useSharedValue(1000);
  const stickyHeight = useSharedValue(0);
  const stickingPoint = () => headerHeight.get() - stickyHeight.get();

  const [active, setActive] = useState(0);
  const left = useRef<number[]>([]);
  const open = (tab: number) => {
    if (tab === active || tab < 0) return;
    const before = offset.get();
    const point = stickingPoint();
    left.current[active] = before;
    left.current[tab] = before >= point ? Math.max(point, left.current[tab] ?? 0) : before;
    setActive(tab);
  };
  useEffect(() => {
    const y = left.current[active];
    // Nothing was left yet when the page opens: the user may be scrolling already.
    if (y === undefined) return;
    // The content of the tab comes first.
    const timer = setTimeout(() => page.current?.scrollTo({ y, animated: false }));
    return () => clearTimeout(timer);
  }, [active, page]);

  return {
    page,
    offset,
    headerHeight,
    stickyHeight,
    active,
    open,
    /** `top` counts from where the tabs' content begins. */
    scrollToSection: (top: number) => page.current?.scrollTo({ y: stickingPoint() + top, animated: true }),
  };
}

/**
 * Tabs under a header that scrolls away until their bar sticks to the top. Who has scrolled that far finds each tab where it
 * was left; who sees the header goes on seeing it.
 */
export function StickyTabs({ tabs, header, title, bar, barStyle, style, children }: StickyTabsProps) {
  const { page, offset, headerHeight, stickyHeight } = tabs;
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const [isStuck, setStuck] = useState(false);
  useAnimatedReaction(
    () => offset.get() >= headerHeight.get() - stickyHeight.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(setStuck, now);
    },
  );
  return (
    <>
      <Resting
        isResting={!isStuck}
        onLayout={({ nativeEvent }) => stickyHeight.set(nativeEvent.layout.height)}
        style={[styles.sticky, !isStuck && styles.hidden]}
      >
        {title}
        {bar}
      </Resting>
      <Viewport style={styles.fill}>
        <Animated.ScrollView ref={page} onScroll={onScroll} scrollEventThrottle={12} bounces={false} showsVerticalScrollIndicator={false}>
          <View onLayout={({ nativeEvent }) => headerHeight.set(nativeEvent.layout.height)}>
            {header}
            <Resting isResting={isStuck} style={barStyle}>
              {bar}
            </Resting>
          </View>
          <View key={tabs.active} style={[styles.tab, style]}>
            {children}
          </View>
        </Animated.ScrollView>
      </Viewport>
    </>
  );
}
type StickyTabsProps = {
  tabs: ReturnType<typeof useStickyTabs>;
  /** Scrolls away above the bar. */
  header: ReactNode;
  /** Stands above the bar once that sticks. */
  title: ReactNode;
  bar: ReactNode;
  barStyle?: StyleProp<ViewStyle>;
  /** Of the active tab. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const styles = StyleSheet.create({
  sticky: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2, paddingTop: statusBarHeight, backgroundColor: ColorEnum.white },
  // Always on top: phones put a new order of views into effect by taking the page out of the window, and the finger would lose it.
  hidden: { opacity: 0, pointerEvents: 'none' },
  fill: { flex: 1 },
  // Even a short tab can be scrolled until its bar sticks.
  tab: { minHeight: screenHeight - statusBarHeight - 100 },
});
