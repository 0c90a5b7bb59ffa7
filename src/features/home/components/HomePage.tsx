import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { type EventName, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { PullToRefresh } from '#/UIComponents/PullToRefresh';
import { Viewport } from '#/UIComponents/Viewport';
import { BannerTet } from './BannerTet';
import { IntroFeatureBar } from './IntroFeatureBar';
import { AttractiveJobsCarousel, FeaturedJobsCarousel } from './JobsCarousel';
import { SearchHeader, useHeaderSizes } from './SearchHeader';
import { SuitableJobsSection } from './SuitableJobsSection';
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
            <FeaturedJobsCarousel />
            <BannerTet style={styles.banner} />
            <AttractiveJobsCarousel />
          </View>
          {/* A group comes to rest below the search, which stays in place. */}
          <GroupContext value={(name, offset) => handleOnLayoutItem(name, offset - header.bar)}>{children}</GroupContext>
        </Animated.ScrollView>
      </Viewport>
    </View>
  );
}

const GroupContext = createContext<(name: string, offset: number) => void>(() => {});

/** A part of a home page to which the shortcuts lead. */
export function HomeGroup({ name, children }: { name: string; children: ReactNode }) {
  const report = use(GroupContext);
  return <View onLayout={event => report(name, event.nativeEvent.layout.y)}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  above: { backgroundColor: ColorEnum.white },
  jobs: { gap: 12, paddingTop: 8, paddingBottom: 24 },
  banner: { marginTop: 8, marginHorizontal: 16 },
});
