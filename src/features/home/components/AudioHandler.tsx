import { type Ref, useImperativeHandle, useState } from 'react';
import { type AudioStatus, audio } from '#/platform/audio';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dispatch, getState } from '#/services/store/current';
import { encrypted } from '#/services/utilities/links';
import type { AudioOperations } from '../audioHandlerRef';
import { podcastActions } from '../state/podcastState';

/** Draws nothing. Mounted once, it plays podcasts for as long as the app runs, whatever screen is in front. */
export function AudioHandler({ ref }: { ref: Ref<AudioOperations> }) {
  const [operations] = useState(createPodcastPlayer);
  useImperativeHandle(ref, () => operations, [operations]);
  return null;
}

/** Milliseconds for a track to begin */
const patience = 10_000;

/** Keeps the store informed of what plays and how far it has come. */
function createPodcastPlayer(): AudioOperations {
  let current = 0;
  let state: AudioStatus['state'];
  /** 0 once the track has begun or failed */
  let startedAt = 0;
  let skipped = 0;
  let skipping: ReturnType<typeof setTimeout> | undefined;

  const endSkip = () => {
    clearTimeout(skipping);
    skipped = 0;
  };
  const follow = (id: number, { state: next, position, duration }: AudioStatus) => {
    if (duration > 0) dispatch(podcastActions.setDuration({ podcastId: id, duration: position < duration ? position : 0 }));
    if (next === state) return;
    state = next;
    if (next === 'buffering') return;
    if (next === 'playing') {
      dispatch(podcastActions.playPodcast({ id }));
      trackingEvent(gaEvents.OPEN_PODCAST, { t_i: id });
    } else dispatch(podcastActions.changeState({ state: next }));
    if (next === 'paused') trackingEvent(gaEvents.PAUSE_PODCAST, { t_i: id });
  };

  const player: AudioOperations = {
    play(id) {
      const { podcasts = [], playing, durations = {} } = getState()?.podcastState ?? {};
      // A list that was loaded anew may lack the episode in the player.
      const episode = podcasts.find(episode => episode.id === id) ?? (playing?.id === id ? playing : undefined);
      if (!episode?.audio_url) return;
      // Whoever presses again while a slow network brings the sound would begin it anew each time.
      if (id === current && Date.now() - startedAt < patience) return;
      if (state) follow(current, { state: 'paused', position: 0, duration: 0 });
      endSkip();
      current = id;
      startedAt = Date.now();
      state = undefined;
      const { audio_url, title, avatar: artwork } = episode;
      audio.start({ url: encrypted(audio_url), title, artwork }, durations[id] ?? 0, status => {
        startedAt = 0;
        follow(id, status);
      });
    },
    pause: () => audio.pause(),
    // Another one may have taken its place, and still wait for the network.
    resume: id => (id === current ? audio.resume() : player.play(id)),
    seekMore(seconds) {
      clearTimeout(skipping);
      skipped += seconds;
      const target = audio.progress().position + skipped;
      skipping = setTimeout(() => {
        skipped = 0;
        audio.seekTo(target);
      }, 300);
    },
    reset() {
      endSkip();
      startedAt = 0;
      state = undefined;
      audio.stop();
    },
  };
  return player;
}
