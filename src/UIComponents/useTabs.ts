import { useEffect, useRef, useState } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedReaction, useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { statusBarHeight } from '#/services/configs';

/**
 * Tabs under a header that scrolls away until their bar sticks to the top. Who has scrolled that far finds each tab where it
 * was left; who sees the header goes on seeing it.
 */
export function useTabs() {
  const page = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const headerHeight = useSharedValue(1000);
  const barHeight = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  const [isStuck, setStuck] = useState(false);
  useAnimatedReaction(
    () => offset.get() >= headerHeight.get() - barHeight.get() - statusBarHeight,
    (now, before) => {
      if (now !== before) scheduleOnRN(setStuck, now);
    },
  );

  const [active, setActive] = useState(0);
  const left = useRef<number[]>([]);
  const stickingPoint = () => headerHeight.get() - barHeight.get() - statusBarHeight;

  const open = (tab: number) => {
    if (tab === active || tab < 0) return;
    const before = offset.get();
    const point = stickingPoint();
    left.current[active] = before;
    left.current[tab] = before >= point ? Math.max(point, left.current[tab] ?? 0) : before;
    setActive(tab);
  };
  useEffect(() => {
    // The content of the tab comes first.
    const timer = setTimeout(() => page.current?.scrollTo({ y: left.current[active] ?? 0, animated: false }));
    return () => clearTimeout(timer);
  }, [active, page]);

  return {
    page,
    measureHeader: (height: number) => headerHeight.set(height),
    measureBar: (height: number) => barHeight.set(height),
    isStuck,
    onScroll,
    active,
    open,
    /** `top` counts from where the tabs' content begins. */
    scrollToSection: (top: number) => page.current?.scrollTo({ y: stickingPoint() + top, animated: true }),
  };
}
