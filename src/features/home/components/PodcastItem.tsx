import { useEffect, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Bone } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';
import { audioHandlerRef } from '../audioHandlerRef';
import type { PodcastEpisode } from '../model';
import { podcastActions } from '../state/podcastState';

type Props = {
  podcast: PodcastEpisode;
  isPlaying: boolean;
  /** It is the one in the player, be it paused or not. */
  isActive: boolean;
  onPlayButtonPressed: () => void;
};

/** An episode, which grows into a small player while it plays. */
export function PodcastItem({ podcast, isPlaying, isActive, onPlayButtonPressed }: Props) {
  const { id, title, created_at, avatar, time = 0, audio_url, is_pro } = podcast;
  const isComingSoon = !audio_url;
  const isExpanded = useExpanded(isPlaying);
  const position = useAppSelector(state => state.podcastState.durations[id] ?? 0);
  const [hadControls, setHadControls] = useState(isExpanded);
  if (isExpanded && !hadControls) setHadControls(true);

  const isInert = isComingSoon || (isActive && isExpanded);
  const date = (
    <AppText style={[styles.date, isComingSoon && styles.comingSoon]} numberOfLines={1}>
      {isComingSoon ? 'Coming soon' : created_at}
    </AppText>
  );
  const playButton = { isPlaying, title, onPress: onPlayButtonPressed };
  return (
    // The buttons inside do the same for screen readers.
    <Touchable
      accessible={false}
      role="none"
      tabIndex={-1}
      hitSlop={0}
      activeOpacity={isInert ? 1 : 0.9}
      onPress={isInert ? undefined : onPlayButtonPressed}
    >
      <Animated.View style={[styles.card, moving.card, isExpanded && styles.openCard]}>
        <View style={styles.row}>
          <View>
            {isExpanded && <View style={styles.behindAvatar} />}
            <FallbackImage source={{ uri: avatar }} style={styles.avatar} />
          </View>
          <View style={styles.texts}>
            <View style={styles.firstLine}>
              {isExpanded ? (
                <>
                  <SvgIcon name="headphone" size={16} color={ColorEnum.lightGreen} />
                  <AppText style={styles.listening}>Bạn đang nghe</AppText>
                </>
              ) : (
                date
              )}
            </View>
            <AppText style={[styles.title, isActive && styles.active, isExpanded && styles.openTitle]} numberOfLines={2}>
              {title}
            </AppText>
            <View style={styles.lastLine}>
              {isExpanded && date}
              {!isComingSoon && (
                <Animated.View
                  aria-hidden={isExpanded}
                  style={[styles.progress, moving.progress, isExpanded && styles.gone]}
                  pointerEvents={isExpanded ? 'none' : 'auto'}
                >
                  <PodcastProgressBar playedTime={position} durationTime={time} containerStyle={styles.shortBar} />
                  <AppText style={styles.time}>{formatPlayTime(Math.max(0, time - Math.floor(position)))}</AppText>
                  <PlayButton {...playButton} size={32} />
                </Animated.View>
              )}
            </View>
          </View>
        </View>
        {!isComingSoon && (
          <Animated.View
            aria-hidden={!isExpanded}
            style={[styles.footer, moving.footer, isExpanded && styles.openFooter]}
            pointerEvents={isExpanded ? 'auto' : 'none'}
          >
            {hadControls && <Controls id={id} position={position} time={time} playButton={playButton} />}
          </Animated.View>
        )}
        <Heart podcast={podcast} isOnDark={isExpanded} />
        {is_pro && <Image source={images.plyx.rounded_badge} style={styles.proBadge} />}
      </Animated.View>
    </Touchable>
  );
}

/** A pause that is followed by a resume at once does not make the card jump. */
function useExpanded(isPlaying: boolean) {
  const [isExpanded, setExpanded] = useState(isPlaying);
  if (isPlaying && !isExpanded) setExpanded(true);
  useEffect(() => {
    if (isPlaying) return;
    const closing = setTimeout(() => setExpanded(false), 300);
    return () => clearTimeout(closing);
  }, [isPlaying]);
  return isExpanded;
}

type PlayButtonProps = { isPlaying: boolean; title: string; size: number; onPress: () => void };

const PlayButton = ({ isPlaying, title, size, onPress }: PlayButtonProps) => (
  <Touchable
    aria-label={`${isPlaying ? 'Tạm dừng' : 'Phát'}: ${title}`}
    hitSlop={8}
    onPress={onPress}
    style={[styles.play, { width: size, height: size, borderRadius: size / 2 }]}
  >
    <SvgIcon name={isPlaying ? 'pause' : 'play'} size={size / 2} color={ColorEnum.white} />
  </Touchable>
);

type ControlsProps = { id: number; position: number; time: number; playButton: Omit<PlayButtonProps, 'size'> };

function Controls({ id, position, time, playButton }: ControlsProps) {
  const skip = (seconds: number) => {
    trackingEvent(seconds < 0 ? gaEvents.BACKWARD_10S_PODCAST : gaEvents.FORWARD_10S_PODCAST, { t_i: id });
    audioHandlerRef.current?.seekMore(seconds);
  };
  return (
    <>
      <PodcastProgressBar playedTime={position} durationTime={time} />
      <View style={styles.controls}>
        <AppText style={[styles.time, styles.edgeTime]}>{formatPlayTime(Math.max(0, Math.floor(position)))}</AppText>
        <SkipButton icon="rotateLeft10" label="Lùi 10 giây" onPress={() => skip(-10)} />
        <PlayButton {...playButton} size={40} />
        <SkipButton icon="rotateRight10" label="Tiến 10 giây" onPress={() => skip(10)} />
        <AppText style={[styles.time, styles.edgeTime, styles.end]}>{formatPlayTime(Math.max(0, Math.floor(time)))}</AppText>
      </View>
    </>
  );
}

const SkipButton = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <Touchable aria-label={label} onPress={onPress}>
    <SvgIcon name={icon} size={24} color={ColorEnum.white} />
  </Touchable>
);

function Heart({ podcast: { id, is_liked }, isOnDark }: { podcast: PodcastEpisode; isOnDark: boolean }) {
  const dispatch = useAppDispatch();
  const toggle = () => {
    trackingEvent(gaEvents.LIKE_PODCAST, { podcast_id: id });
    dispatch(is_liked ? podcastActions.unLikePodcast({ podcast_id: id }) : podcastActions.likePodcast({ podcast_id: id }));
  };
  return (
    <Touchable aria-label={is_liked ? 'Bỏ thích' : 'Thích'} aria-pressed={Boolean(is_liked)} onPress={toggle} style={styles.heart}>
      <SvgIcon
        name={is_liked ? 'heartFull' : 'heartOutline'}
        size={20}
        color={is_liked ? ColorEnum.main : isOnDark ? ColorEnum.white : ColorEnum.gray400}
      />
    </Touchable>
  );
}

type BarProps = {
  /** In seconds */
  playedTime: number;
  durationTime: number;
  containerStyle?: StyleProp<ViewStyle>;
  playedProgressStyle?: StyleProp<ViewStyle>;
};

export function PodcastProgressBar({ playedTime, durationTime, containerStyle, playedProgressStyle }: BarProps) {
  const share = Math.floor(100 * Math.min(1, playedTime / durationTime || 0));
  return (
    <View style={[styles.track, containerStyle]}>
      <View style={[styles.played, { width: `${share}%` }, playedProgressStyle]} />
    </View>
  );
}

/** 3725 is "01:02:05". */
export const formatPlayTime = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');

export const PodcastItemSkeleton = () => (
  <View style={[styles.card, styles.row]} aria-hidden>
    <Bone width={96} height={96} radius={8} />
    <View style={[styles.texts, styles.bones]}>
      <Bone width="40%" height={20} />
      <Bone width="90%" height={20} />
      <Bone width="60%" height={20} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { ...configs.commonStyles.boxShadow, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.white },
  openCard: { padding: 16, backgroundColor: '#293741' },
  row: { flexDirection: 'row', gap: 12 },
  avatar: { width: 96, height: 96, borderRadius: 8 },
  behindAvatar: { position: 'absolute', top: 2, left: 2, width: 96, height: 96, borderRadius: 8, backgroundColor: ColorEnum.green300 },
  texts: { flex: 1, minHeight: 96 },
  bones: { justifyContent: 'space-evenly' },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20, paddingRight: 32 },
  date: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray400 },
  comingSoon: { fontWeight: '600', color: ColorEnum.main },
  listening: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: ColorEnum.lightGreen },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  active: { color: ColorEnum.main },
  openTitle: { color: ColorEnum.white },
  lastLine: { flexGrow: 1, minHeight: 32, justifyContent: 'flex-end' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 32 },
  gone: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0 },
  shortBar: { flex: 1, maxWidth: 120 },
  time: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray400, fontVariant: ['tabular-nums'] },
  play: { alignItems: 'center', justifyContent: 'center', backgroundColor: ColorEnum.main },

  footer: { height: 0, marginTop: 0, opacity: 0, overflow: 'hidden' },
  openFooter: { height: 52, marginTop: 20, opacity: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, paddingTop: 6 },
  edgeTime: { flex: 1 },
  end: { textAlign: 'right' },

  heart: { position: 'absolute', top: 12, right: 12 },
  proBadge: { position: 'absolute', top: 0, left: 0, width: 42, height: 18 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: ColorEnum.gray200 },
  played: { height: 4, borderRadius: 2, backgroundColor: ColorEnum.main },
});
const moving = css.create({
  card: { transitionProperty: ['backgroundColor', 'padding'], transitionDuration: 300, transitionTimingFunction: 'linear' },
  progress: { transitionProperty: 'opacity', transitionDuration: 200 },
  footer: { transitionProperty: ['height', 'marginTop', 'opacity'], transitionDuration: 200 },
});
