import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, type NativeScrollEvent, type NativeSyntheticEvent, Platform, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { animations } from '#/services/animations';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { images } from '#/services/images';
import { currentScreen } from '#/services/navigation';
import { verticalScale } from '#/services/scaling';
import { getState } from '#/services/store/current';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { isPageIdle, reloadsOf } from './refresh';

/** The pull that starts a refresh on iOS. */
export const REFRESH_CONTROLLER_HEIGHT = statusBarHeight + 32 + verticalScale(40);
const shortest = 2000;

/** Reloads what the page in front consists of: when it is pulled down, or when its tab is pressed once more. */
export function useRefreshHome(
  scrollY: SharedValue<number>,
  navigation: Pick<BottomTabNavigationProp<ParamListBase>, 'addListener'> | undefined,
  scrollViewRef: RefObject<Animated.ScrollView | null>,
) {
  const dispatch = useAppDispatch();
  const isIdle = useAppSelector(isPageIdle);
  const [stage, setStage] = useState<'rest' | 'begun' | 'waiting'>('rest');
  // The indicator stays for a moment, and then until the page is there.
  if (stage === 'waiting' && isIdle) setStage('rest');
  const isRefreshing = stage !== 'rest';

  const later = useLater();
  const onRefresh = () => {
    const state = getState();
    if (!state) return;
    setStage('begun');
    later(() => setStage('waiting'), shortest);
    for (const load of reloadsOf(state, currentScreen())) dispatch(load);
  };
  // The page is on its way back by now: where it was let go counts.
  const onReleaseScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (nativeEvent.contentOffset.y <= -REFRESH_CONTROLLER_HEIGHT) onRefresh();
  };
  const onTabPress = useEffectEvent(() => {
    if (currentScreen() !== 'Home') return;
    scrollViewRef.current?.scrollTo({ y: 0, animated: true });
    later(onRefresh, 600);
  });
  useEffect(() => navigation?.addListener('tabPress', () => onTabPress()), [navigation]);

  const IOSRefreshControl = Platform.OS === 'ios' && <PullIndicator scrollY={scrollY} isRefreshing={isRefreshing} />;
  return { IOSRefreshControl, onRefresh, isRefreshing, onReleaseScroll };
}

/** Timers that end with the page. */
function useLater() {
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const { current } = timers;
    return () => {
      for (const timer of current) clearTimeout(timer);
    };
  }, []);
  return (act: () => void, delay: number) => {
    timers.current.add(setTimeout(act, delay));
  };
}

/** The mascot slides in from above while the page is pulled down, and runs while it loads. */
function PullIndicator({ scrollY, isRefreshing }: { scrollY: SharedValue<number>; isRefreshing: boolean }) {
  const slid = useAnimatedStyle(() => {
    const pulled = isRefreshing ? 1 : Math.min(Math.max(-scrollY.get() / REFRESH_CONTROLLER_HEIGHT, 0), 1);
    return { opacity: pulled, transform: [{ translateY: -32 + pulled * (statusBarHeight + 48) }] };
  });
  return (
    <Animated.View style={[styles.badge, slid]}>
      <Image source={isRefreshing ? animations.gif.mimzoRun : images.mimzoRun} style={styles.mascot} />
    </Animated.View>
  );
}

const mascot = verticalScale(24);
const styles = StyleSheet.create({
  badge: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    zIndex: 1,
    alignSelf: 'center',
    padding: 8,
    borderRadius: mascot,
    backgroundColor: ColorEnum.white,
    boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.15)',
  },
  mascot: { width: mascot, height: mascot },
});
