import { createRef } from 'react';

export type AudioOperations = {
  /** Plays the episode from where the user stopped; of two quick calls the later one wins. */
  play: (episodeId: number) => void;
  pause: () => void;
  resume: (episodeId: number) => void;
  /** Skips that follow each other quickly make one jump. */
  seekMore: (seconds: number) => void;
  reset: () => void;
};

/** The app's podcast player, from the moment that the root has mounted it. */
export const audioHandlerRef = createRef<AudioOperations>();
