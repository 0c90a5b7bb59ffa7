import { useDeferredValue, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewabilityConfigCallbackPair, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import type { JobRecord } from '#/features/jobs/model';
import { attractiveJobListActions, featuredJobListActions } from '#/features/jobs/state/curatedJobListState';
import { ColorEnum } from '#/services/colors';
import { configs, screenWidth } from '#/services/configs';
import { JobImpressionTracker } from '#/services/impressions';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import type { ImpressionTracker } from '#/services/utilities/impressions';
import { MouseDrag } from '#/UIComponents/MouseDrag';
import { Skeleton } from '#/UIComponents/Skeleton';
import { Step } from '#/UIComponents/Step';
import { sideways } from '#/UIComponents/sideways';
import { InViewport } from '#/UIComponents/Viewport';
import { CompactJobCard, useCompactCardHeight } from './CompactJobCard';
import { GroupHeader } from './GroupHeader';
import { JobSkeleton } from './JobSkeleton';
import { useFirstSight } from './useFirstSight';

type CarouselProps = { containerStyles?: StyleProp<ViewStyle> };
const search = { keyword: '', limit: configs.constant.PAGE_LIMIT_DEFAULT };

export function FeaturedJobsCarousel({ containerStyles }: CarouselProps) {
  const dispatch = useAppDispatch();
  const { list, isLoadingSearch } = useAppSelector(state => state.featuredJobListState);
  return (
    <JobsCarousel
      title="Việc làm tốt nhất"
      box="FeaturedJobs"
      pitch={screenWidth - 32}
      jobs={list}
      isLoading={isLoadingSearch}
      onFirstSeen={() => dispatch(featuredJobListActions.searchJobs(search))}
      onPressMore={() => Actions.FeaturedJobSearchScreen()}
      style={containerStyles}
    />
  );
}

export function AttractiveJobsCarousel({ containerStyles }: CarouselProps) {
  const dispatch = useAppDispatch();
  const { list, isLoadingSearch } = useAppSelector(state => state.attractiveJobListState);
  return (
    <JobsCarousel
      title="Việc làm hấp dẫn"
      box="AttractiveJobs"
      pitch={screenWidth - moderateScale(32)}
      jobs={list}
      isLoading={isLoadingSearch}
      onFirstSeen={() => dispatch(attractiveJobListActions.searchJobs(search))}
      onPressMore={() => Actions.AttractiveJobSearchScreen()}
      style={containerStyles}
    />
  );
}

type ListOfJobs = { box: string; pitch: number; jobs: JobRecord[] };
type JobsCarouselProps = ListOfJobs & {
  title: string;
  isLoading: boolean;
  onFirstSeen: () => void;
  onPressMore: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Asks for its jobs when its title comes into view, and goes away when there are none. */
function JobsCarousel({ title, isLoading, onFirstSeen, onPressMore, style, ...list }: JobsCarouselProps) {
  const { wasSeen, enter } = useFirstSight(onFirstSeen);
  const isReady = wasSeen && !isLoading;
  // The cards are built between the frames, while the user scrolls on.
  const isBuilt = useDeferredValue(isReady);
  if (isReady && list.jobs.length === 0) return null;
  return (
    <InViewport share={0} onEnter={enter} style={style}>
      <GroupHeader title={title} showMoreButton showMoreButtonPressed={onPressMore} />
      {isReady && isBuilt ? <Pages {...list} /> : <Placeholder />}
    </InViewport>
  );
}

function Pages({ box, pitch, jobs }: ListOfJobs) {
  const pages = inFours(jobs);
  const progress = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    progress.set(contentOffset.x / pitch);
  });
  const { tracker, viewabilityConfigCallbackPairs } = useSeenPages(box);
  return (
    <>
      <JobImpressionTracker ref={tracker} screen="Home" />
      <MouseDrag snap={pitch} inset={edge}>
        <Animated.FlatList
          data={pages}
          keyExtractor={page => String(page[0].id)}
          renderItem={({ item }) => (
            <View style={[styles.page, { marginRight: pitch - pageWidth }]}>
              {item.map(job => (
                <CompactJobCard key={job.id} job={job} box={box} screen="Home" />
              ))}
            </View>
          )}
          {...sideways}
          pagingEnabled
          snapToInterval={pitch}
          decelerationRate="fast"
          contentContainerStyle={[styles.pages, { paddingRight: screenWidth - edge - pitch }]}
          getItemLayout={(_, index) => ({ length: pitch, offset: edge + pitch * index, index })}
          initialNumToRender={1}
          maxToRenderPerBatch={1}
          windowSize={3}
          onScroll={onScroll}
          scrollEventThrottle={16}
          viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
        />
      </MouseDrag>
      <Dots count={pages.length} progress={progress} />
    </>
  );
}

const inFours = (jobs: JobRecord[]) => Array.from({ length: Math.ceil(jobs.length / 4) }, (_, page) => jobs.slice(page * 4, page * 4 + 4));

/** Reports the jobs of the pages that come to the front and leave it. */
function useSeenPages(box: string) {
  const tracker = useRef<ImpressionTracker>(null);
  // A list takes no other handler after its first drawing.
  const [viewabilityConfigCallbackPairs] = useState((): ViewabilityConfigCallbackPair[] => [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 80 },
      onViewableItemsChanged: ({ changed }) => {
        const jobs = changed.flatMap(({ item, isViewable }) => item.map((job: JobRecord) => ({ item: job, isViewable })));
        utilities.flatlistViewItemChangedImpressionHandle(jobs, tracker, box);
      },
    },
  ]);
  return { tracker, viewabilityConfigCallbackPairs };
}

const Dots = ({ count, progress }: { count: number; progress: SharedValue<number> }) => (
  <View style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={styles.dot}>
        <Step progress={progress} index={index} size={8} />
      </View>
    ))}
  </View>
);

/** As high as a page with its dots, so that nothing below moves when the jobs arrive. */
function Placeholder() {
  const height = useCompactCardHeight();
  return (
    <Skeleton style={styles.placeholder}>
      {[1, 2, 3, 4].map(card => (
        <JobSkeleton key={card} height={height} />
      ))}
    </Skeleton>
  );
}

const edge = 16;
const pageWidth = screenWidth - 38;
const dot = moderateScale(8);
const dots = { height: dot, marginTop: 16 };
const styles = StyleSheet.create({
  // The badge of a flash job stands a little above its card.
  pages: { paddingLeft: edge, paddingTop: 4, paddingBottom: 2 },
  page: { width: pageWidth, gap: verticalScale(12) },
  dots: { ...dots, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: dot, height: dot, borderRadius: dot / 2, backgroundColor: ColorEnum.gray100 },
  placeholder: {
    width: edge + pageWidth,
    gap: verticalScale(12),
    paddingLeft: edge,
    paddingTop: 4,
    paddingBottom: 2 + dots.height + dots.marginTop,
  },
});
