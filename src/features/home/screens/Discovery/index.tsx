import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { PullToRefresh } from '#/UIComponents/PullToRefresh';
import { TourProvider } from '#/UIComponents/Tour';
import { Viewport } from '#/UIComponents/Viewport';
import { SuccessStorySection } from '../../components/BlogSections';
import { EventsSection } from '../../components/events/EventsSection';
import { FeatureName } from '../../components/features';
import { PodcastSection } from '../../components/PodcastSection';
import { ToolsSection } from '../../components/ToolsSection';
import { RankingLink, TopCompaniesSection } from '../../components/TopCompaniesSection';
import { useRefreshHome } from '../../components/useRefreshHome';
import { useScrollToSection } from '../../components/useScrollToSection';
import { CategoriesBlogEnum } from '../../model';
import { DiscoveryHeader } from './DiscoveryHeader';
import { DiscoverySectionHeader } from './DiscoverySectionHeader';

/** The members' second tab: what to read, to hear and to use for a career. */
export function Discovery() {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const isInFront = useIsFocused();
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.set(contentOffset.y);
  });
  const { scrollViewRef, handleOnLayoutItem, onPressFeatureItem } = useScrollToSection();
  const { IOSRefreshControl, onRefresh, isRefreshing, onReleaseScroll } = useRefreshHome(scrollY, navigation, scrollViewRef);
  useEffect(() => trackingEvent(gaEvents.JUNIOR_HOMEPAGE_DISPLAY), []);
  const block = (name: FeatureName, content: ReactNode) => (
    <View onLayout={({ nativeEvent: { layout } }) => handleOnLayoutItem(name, layout.y)}>{content}</View>
  );
  return (
    <TourProvider tooltip={null}>
      {isInFront && <StatusBar style="light" />}
      <View style={styles.page}>
        {IOSRefreshControl}
        <Viewport style={styles.page}>
          <Animated.ScrollView
            ref={scrollViewRef}
            showsVerticalScrollIndicator={false}
            onScroll={onScroll}
            scrollEventThrottle={16}
            onScrollEndDrag={Platform.OS === 'ios' ? onReleaseScroll : undefined}
            refreshControl={Platform.OS === 'ios' ? undefined : <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
          >
            <DiscoveryHeader onPressFeatureItem={onPressFeatureItem} />
            <View style={styles.column}>
              {block(FeatureName.Podcast, <PodcastSection header={<PodcastHeader />} />)}
              <TopCompaniesSection header={<CompaniesHeader />} />
              {block(
                FeatureName.Blog,
                <View style={styles.group}>
                  <SuccessStorySection categoryType={CategoriesBlogEnum.SUCCESSFUL_EXP_JUNIOR} />
                  <EventsSection header={<EventsHeader />} />
                </View>,
              )}
              {block(
                FeatureName.Tool,
                <>
                  <DiscoverySectionHeader title="Công cụ" />
                  <ToolsSection style={styles.tools} />
                </>,
              )}
            </View>
          </Animated.ScrollView>
        </Viewport>
      </View>
    </TourProvider>
  );
}

const PodcastHeader = () => (
  <DiscoverySectionHeader title="Podcast" showLeftButton onPressLeftButton={Actions.PodcastList}>
    <AppText style={styles.subtitle}>Podcast độc quyền dành riêng cho Senior</AppText>
  </DiscoverySectionHeader>
);

const CompaniesHeader = () => (
  <DiscoverySectionHeader title="Top Công ty hàng đầu" showLeftButton onPressLeftButton={Actions.FeaturedCompanyList}>
    <RankingLink style={styles.link} />
  </DiscoverySectionHeader>
);

const EventsHeader = () => <DiscoverySectionHeader title="Sự kiện" showLeftButton onPressLeftButton={() => Actions.EventList()} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  column: { gap: 20, paddingVertical: 20 },
  group: { gap: 20 },
  tools: { marginTop: 8 },
  subtitle: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  link: { marginBottom: 12 },
});
