import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PlyxSatisfactionSurveyCard } from '#/features/plyx/components/PlyxSatisfactionSurveyCard';
import { SwitchModeHeader } from '#/features/plyx/components/SwitchModeHeader';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { useAppEventListener } from '#/services/events';
import { dispatch } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';
import { PullToRefresh } from '#/UIComponents/PullToRefresh';
import { TourProvider } from '#/UIComponents/Tour';
import { Viewport } from '#/UIComponents/Viewport';
import { BannerTet } from '../../components/BannerTet';
import { SuitableJobsSection } from '../../components/SuitableJobsSection';
import { useOnceInFront } from '../../components/useOnceInFront';
import { useRefreshHome } from '../../components/useRefreshHome';
import { MiniDashboard, type MiniDashboardHandle } from './dashboard/MiniDashboard';
import { HeadhunterJobTeaser } from './HeadhunterJobTeaser';
import { HomeTourTooltip } from './HomeTourTooltip';
import { PlyxSearchBox } from './PlyxSearchBox';

/** The members' home. `dashboardTab` is the tab to show, as a notification or a link asks for it. */
export function PlyxHome({ dashboardTab }: { dashboardTab?: number | string }) {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const isInFront = useIsFocused();
  const page = useRef<Animated.ScrollView>(null);
  const scrollY = useSharedValue(0);
  const onScroll = useScrollReport(scrollY);
  const { IOSRefreshControl, onRefresh, isRefreshing, onReleaseScroll } = useRefreshHome(scrollY, navigation, page);
  const dashboard = useDashboardTab(dashboardTab);
  useOnceInFront(() => trackingEvent(gaEvents.PLYX_HOMEPAGE_DISPLAY, { u_id: String(utilities.getUserId() ?? '') }));
  useAppEventListener('home.tour-guide.show', () => page.current?.scrollTo({ y: 0, animated: false }));
  return (
    <TourProvider tooltip={<HomeTourTooltip />}>
      {isInFront && <StatusBar style="light" />}
      <View style={styles.page}>
        <PinnedSearchBar scrollY={scrollY} />
        {IOSRefreshControl}
        <Viewport style={styles.page}>
          <Animated.ScrollView
            ref={page}
            showsVerticalScrollIndicator={false}
            onScroll={onScroll}
            scrollEventThrottle={16}
            onScrollEndDrag={Platform.OS === 'ios' ? onReleaseScroll : undefined}
            refreshControl={Platform.OS === 'ios' ? undefined : <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
            contentContainerStyle={styles.content}
          >
            <View style={styles.top}>
              <SwitchModeHeader />
              <PlyxSearchBox containerStyle={styles.search} />
              <MiniDashboard ref={dashboard} containerStyle={styles.dashboard} />
            </View>
            <SuitableJobsSection />
            <BannerTet style={styles.side} />
            <PlyxSatisfactionSurveyCard style={styles.side} />
            <HeadhunterJobTeaser containerStyle={styles.side} />
          </Animated.ScrollView>
        </Viewport>
      </View>
    </TourProvider>
  );
}

/** The store learns where the page rests, a second after it came to rest. */
function useScrollReport(scrollY: SharedValue<number>) {
  const rest = useSharedValue(0);
  const report = (offset: number) => dispatch(uiActions.setHomeScrollOffset({ offset }));
  // A page that is built anew begins at its top.
  useEffect(() => void dispatch(uiActions.setHomeScrollOffset({ offset: 0 })), []);
  return useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    scrollY.set(y);
    rest.set(
      withDelay(
        1000,
        withTiming(y, { duration: 0 }, isAtRest => {
          'worklet';
          if (isAtRest) scheduleOnRN(report, y);
        }),
        // Who wants no motion would do without the delay, and the store would hear of every step.
        ReduceMotion.Never,
      ),
    );
  });
}

/** Only another value switches the tab, so that the user's own choice stays. */
function useDashboardTab(wanted?: number | string) {
  const dashboard = useRef<MiniDashboardHandle>(null);
  const change = useEffectEvent((tab: number) => dashboard.current?.changeTab(tab));
  useEffect(() => {
    if (wanted !== undefined) change(Number(wanted));
  }, [wanted]);
  return dashboard;
}

/** Where the search of the page begins to leave the screen. */
const pinnedFrom = 68;

/** Takes the place of the page's search once that has scrolled away. */
function PinnedSearchBar({ scrollY }: { scrollY: SharedValue<number> }) {
  const height = useSharedValue(200);
  const [isShown, setShown] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() > pinnedFrom,
    (isPinned, wasPinned) => {
      if (isPinned !== wasPinned) scheduleOnRN(setShown, isPinned);
    },
  );
  const place = useAnimatedStyle(() => ({ top: scrollY.get() > pinnedFrom ? 0 : -height.get() }));
  return (
    <Animated.View
      aria-hidden={!isShown}
      testID="pinned-search"
      style={[styles.pinned, place]}
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
    >
      <PlyxSearchBox />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  content: { gap: 16, paddingBottom: 32 },
  top: { paddingBottom: 20, borderBottomLeftRadius: 20, borderBottomRightRadius: 20, backgroundColor: ColorEnum.backgroundPlyx },
  search: { marginTop: 12 },
  dashboard: { marginTop: 16 },
  side: { marginHorizontal: 16 },
  pinned: {
    position: 'absolute',
    right: 0,
    left: 0,
    zIndex: 2,
    paddingTop: statusBarHeight + 4,
    paddingBottom: 8,
    backgroundColor: ColorEnum.backgroundPlyx,
    boxShadow: '0px 4px 10px rgba(0, 0, 0, 0.15)',
  },
});
