import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, use, useDeferredValue, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { type EventName, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { PullToRefresh } from '#/UIComponents/PullToRefresh';
import { Viewport } from '#/UIComponents/Viewport';
import { BannerTet } from './BannerTet';
import type { Feature, FeatureName } from './features';
import { IntroFeatureBar } from './IntroFeatureBar';
import { AttractiveJobsCarousel, FeaturedJobsCarousel } from './JobsCarousel';
import { SearchHeader, useHeaderSizes } from './SearchHeader';
import { SuitableJobsSection } from './SuitableJobsSection';
import { TopCompaniesSection } from './TopCompaniesSection';
import { useOnceInFront } from './useOnceInFront';
import { useRefreshHome } from './useRefreshHome';
import { useScrollToSection } from './useScrollToSection';

/** The frame of the home pages: search, shortcuts and jobs, and below them what the page has of its own. */
export function HomePage({ displayEvent, children }: { displayEvent: EventName; children?: ReactNode }) {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const header = useHeaderSizes();
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });
  const { scrollViewRef, handleOnLayoutItem, onPressFeatureItem } = useScrollToSection();
  const { IOSRefreshControl, onRefresh, isRefreshing, onReleaseScroll } = useRefreshHome(scrollY, navigation, scrollViewRef);
  const page = useRef<View>(null);
  const groups = useRef(new Map<string, View | null>());
  /** What lies above a group grows and shrinks without a word to it, so its place is measured at the press. */
  const goTo = (feature: Feature) => {
    const group = groups.current.get(feature.name);
    if (!group) return onPressFeatureItem(feature);
    page.current?.measureInWindow((_left, top) =>
      group.measureInWindow((_groupLeft, groupTop) => {
        // It comes to rest below the search, which stays in place.
        handleOnLayoutItem(feature.name, scrollY.get() + groupTop - top - header.bar);
        onPressFeatureItem({ ...feature, parent: undefined });
      }),
    );
  };
  const [isSwipingJob, setSwipingJob] = useState(false);
  // What lies further down is built once the top stands.
  const lowerJobs = useDeferredValue(<LowerJobs />, null);
  const lowerGroups = useDeferredValue(children, null);
  useOnceInFront(() => trackingEvent(displayEvent));
  return (
    <View ref={page} style={styles.page}>
      {IOSRefreshControl}
      <Viewport style={styles.page}>
        <Animated.ScrollView
          ref={scrollViewRef}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={[1]}
          scrollEnabled={!isSwipingJob}
          onScroll={onScroll}
          scrollEventThrottle={16}
          onScrollEndDrag={Platform.OS === 'ios' ? onReleaseScroll : undefined}
          refreshControl={Platform.OS === 'ios' ? undefined : <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
        >
          <View style={[styles.above, { height: header.above }]} />
          <SearchHeader scrollY={scrollY} />
          <IntroFeatureBar onPressItem={goTo} />
          {/* Android would draw cards with an elevation over the search that stays, were they its neighbours. */}
          <View collapsable={false} style={styles.jobs}>
            <SuitableJobsSection onChangeGestureState={setSwipingJob} />
            {lowerJobs}
          </View>
          <GroupContext value={{ hold: (name, group) => void groups.current.set(name, group), isPart: false }}>{lowerGroups}</GroupContext>
        </Animated.ScrollView>
      </Viewport>
    </View>
  );
}

const LowerJobs = () => (
  <>
    <FeaturedJobsCarousel />
    <BannerTet style={styles.banner} />
    <AttractiveJobsCarousel />
    <TopCompaniesSection />
  </>
);

const GroupContext = createContext({ hold: (_name: string, _group: View | null) => {}, isPart: false });

/** A part of a home page to which the shortcuts lead. */
export function HomeGroup({ name, children }: { name?: FeatureName; children: ReactNode }) {
  const { hold, isPart } = use(GroupContext);
  const keep = (group: View | null) => {
    if (name) hold(name, group);
  };
  return (
    <View ref={keep} collapsable={false} style={[styles.group, isPart && styles.part]}>
      <GroupContext value={{ hold, isPart: true }}>{children}</GroupContext>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  above: { backgroundColor: ColorEnum.white },
  jobs: { gap: 12, paddingTop: 8, paddingBottom: 24 },
  group: { gap: 12, paddingBottom: 24 },
  part: { paddingBottom: 0 },
  banner: { marginTop: 8, marginHorizontal: 16 },
});
