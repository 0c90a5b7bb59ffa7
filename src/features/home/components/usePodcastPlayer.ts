import { audio } from '#/platform/audio';
import { useAppSelector } from '#/services/store/hooks';
import { audioHandlerRef } from '../audioHandlerRef';
import type { PodcastEpisode } from '../model';

/** What is in the player, and what a press on an episode's play button does. */
export function usePodcastPlayer() {
  const playing = useAppSelector(state => state.podcastState.playing);
  const trackState = useAppSelector(state => state.podcastState.state);
  const onPressPlayButton = ({ id, audio_url }: PodcastEpisode) => {
    const player = audioHandlerRef.current;
    if (!player || !audio_url) return;
    if (id !== playing?.id) return player.play(id);
    if (trackState === 'playing') return player.pause();
    const { position, duration } = audio.progress();
    if (position < duration) player.resume(id);
    else player.play(id);
  };
  return { onPressPlayButton, trackState, playing };
}
