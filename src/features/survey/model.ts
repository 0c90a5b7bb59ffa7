import type { JobImpression } from '#/services/impressionModel';

/** A banner of the home or centre sections. */
export type Banner = { id?: number; image?: string; url?: string; title?: string };

/** A course offered beside a job. */
export type Course = { id: number; title?: string; image?: string; url?: string };

/** What the server tells of an MBTI type. */
export type MBTIDetail = Record<string, unknown>;

export type ImpressionBatch = { listImpression: JobImpression[]; userID: number | string };

/** What the user says of the fit analysis of a job; level 1 found it useful, 2 did not. */
export type JobSuitableSurvey = {
  jobId: number;
  level: number;
  useful_comment?: string;
  useful_improvement?: string;
  useless_reason?: string;
  useless_score?: number;
  useless_improvement?: string;
  /** Sends without a sign that anything runs. */
  handleBackground?: boolean;
};

export type LevelCompetitionSurvey = {
  jobId: number;
  level: number;
  usefulImprovement?: string;
  uselessReason?: string;
  uselessScore?: number;
};
