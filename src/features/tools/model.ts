/** A statement of the multiple-intelligences test. The numbers run from 1 without gaps. */
export type MIQuestion = { id: number; name: string };

/** An action of the user during the test; `time` in seconds since 1970, with a fraction. */
export type MIAnswerTrack = { index: number | string; answer: number | string; time: number };

export type MISubmission = {
  /** 1 to 5 by question number */
  answers: Record<number, number>;
  complete_in_seconds: number;
  answer_tracks: MIAnswerTrack[];
};

/** Empty while the user has no result. */
export type MIResult = {
  /** The page that explains it. */
  url?: string;
  /** By kind of intelligence */
  scores?: Record<string, number>;
};
