import { type ReactNode, useDeferredValue } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import { InViewport } from '#/UIComponents/Viewport';
import { podcastActions } from '../state/podcastState';
import { PodcastItem, PodcastItemSkeleton } from './PodcastItem';
import { SectionCover } from './SectionCover';
import { useFirstSight } from './useFirstSight';
import { usePodcastPlayer } from './usePodcastPlayer';

type Props = {
  /** In place of the usual one. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The latest episodes, and the one in the player. */
export function PodcastSection({ header, style }: Props) {
  const dispatch = useAppDispatch();
  const podcasts = useAppSelector(state => state.podcastState.podcasts);
  const isLoading = useAppSelector(state => state.podcastState.isLoading);
  const { wasSeen, enter } = useFirstSight(() => dispatch(podcastActions.getPodcasts()));
  const { onPressPlayButton, trackState, playing } = usePodcastPlayer();
  const isReady = wasSeen && !isLoading;
  const isBuilt = useDeferredValue(isReady);
  if (isReady && podcasts.length === 0) return null;

  const latest = podcasts.slice(0, 5);
  const shown = playing && !latest.some(({ id }) => id === playing.id) ? [...latest, playing] : latest;
  return (
    <InViewport share={0} onEnter={enter} style={style}>
      {header ?? <SectionCover sectionTitle="Velka Podcast" coverImage={images.section_banner_podcast} />}
      <View style={styles.list}>
        {isReady && isBuilt
          ? shown.map(podcast => (
              <PodcastItem
                key={podcast.id}
                podcast={podcast}
                isActive={podcast.id === playing?.id}
                isPlaying={podcast.id === playing?.id && trackState === 'playing'}
                onPlayButtonPressed={() => onPressPlayButton(podcast)}
              />
            ))
          : [1, 2, 3, 4, 5].map(card => <PodcastItemSkeleton key={card} />)}
        <Button title="Xem thêm" kind="outline" size="medium" icon="arrowRight" onPress={() => Actions.PodcastList()} style={styles.more} />
      </View>
    </InViewport>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  more: { alignSelf: 'center', flexDirection: 'row-reverse', paddingHorizontal: 24 },
});
