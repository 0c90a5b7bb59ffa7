import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export type AudioTrack = { url: string; title: string; artwork?: string };
/** Times in seconds. There is no `state` once the track has ended or failed. */
export type AudioStatus = { state?: 'playing' | 'paused' | 'buffering'; position: number; duration: number };

let player: AudioPlayer | undefined;
let mode: Promise<void> | undefined;

/**
 * The one player of the app, with one track at a time. It goes on while the app lies in the background,
 * where the system's media controls play, pause and seek by themselves.
 */
export const audio = {
  /** Plays the track from that second on, in place of the one before. `tell` hears of this track alone, until it ends, fails or makes room. */
  start({ url, title, artwork }: AudioTrack, from: number, tell: (status: AudioStatus) => void) {
    audio.stop();
    mode ??= setAudioModeAsync({ shouldPlayInBackground: true, playsInSilentMode: true, interruptionMode: 'doNotMix' });
    const own = createAudioPlayer(url, { updateInterval: 1000 });
    player = own;

    const begin = async () => {
      await mode?.catch(() => {});
      if (from && own === player) await own.seekTo(from, 0, 0);
      if (own === player) own.play();
    };
    let isLoaded = false;
    let hasBegun = false;
    own.addListener('playbackStatusUpdate', status => {
      if (own !== player) return;
      const { duration } = status;
      if (status.error || status.didJustFinish) {
        audio.stop();
        return tell(status.error ? { position: 0, duration: 0 } : { position: duration, duration });
      }
      if (status.isLoaded && !isLoaded) {
        isLoaded = true;
        void begin();
      }
      // The browser calls a track that has just started, or that seeks, a silent one.
      const isPlaying = status.playing || own.playing;
      hasBegun ||= isPlaying && !status.isBuffering;
      if (hasBegun)
        tell({ state: status.isBuffering ? 'buffering' : isPlaying ? 'playing' : 'paused', position: status.currentTime, duration });
    });
    own.setActiveForLockScreen(true, { title, artworkUrl: artwork });
  },

  pause: () => player?.pause(),
  resume: () => player?.play(),
  seekTo(seconds: number) {
    void player?.seekTo(Math.min(Math.max(seconds, 0), player.duration), 0, 0);
  },
  /** Where the track stands; both are 0 without one. */
  progress: () => ({ position: player?.currentTime ?? 0, duration: player?.duration ?? 0 }),

  stop() {
    const old = player;
    player = undefined;
    old?.pause();
    old?.remove();
    old?.release();
  },
};
