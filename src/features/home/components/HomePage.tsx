import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, use, useDeferredValue, useEffect, useState } from 'react';
import { type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { type EventName, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { PullToRefresh } from '#/UIComponents/PullToRefresh';
import { Viewport } from '#/UIComponents/Viewport';
import { BannerTet } from './BannerTet';
import type { FeatureName } from './features';
import { IntroFeatureBar } from './IntroFeatureBar';
import { AttractiveJobsCarousel, FeaturedJobsCarousel } from './JobsCarousel';
import { SearchHeader, useHeaderSizes } from './SearchHeader';
import { SuitableJobsSection } from './SuitableJobsSection';
import { TopCompaniesSection } from './TopCompaniesSection';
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
  const [isSwipingJob, setSwipingJob] = useState(false);
  // What lies further down is built once the top stands.
  const lowerJobs = useDeferredValue(<LowerJobs />, null);
  const groups = useDeferredValue(children, null);
  useEffect(() => trackingEvent(displayEvent), [displayEvent]);
  return (
    <View style={styles.page}>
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
          <IntroFeatureBar onPressItem={onPressFeatureItem} />
          <View style={styles.jobs}>
            <SuitableJobsSection onChangeGestureState={setSwipingJob} />
            {lowerJobs}
          </View>
          {/* A group comes to rest below the search, which stays in place. */}
          <GroupContext value={{ report: handleOnLayoutItem, above: header.bar }}>{groups}</GroupContext>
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

const GroupContext = createContext({ report: (_name: string, _offset: number) => {}, above: 0 });

/** A part of a home page to which the shortcuts lead. One inside another tells where it lies in that one. */
export function HomeGroup({ name, children }: { name?: FeatureName; children: ReactNode }) {
  const { report, above } = use(GroupContext);
  const isPart = above === 0;
  const layOut = name && (({ nativeEvent: { layout } }: LayoutChangeEvent) => report(name, layout.y - above));
  return (
    <View onLayout={layOut} style={[styles.group, isPart && styles.part]}>
      <GroupContext value={{ report, above: 0 }}>{children}</GroupContext>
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
