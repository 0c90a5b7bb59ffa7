import type { JobImpression } from '#/services/impressionModel';

/** A job position of the server's catalogue. */
export type PositionRecord = { id: number; name: string };

/** What the user looks for, as the server holds it. */
export type SurveyAnswers = {
  /** A key of the experience table; it comes as a number or as text. */
  exp: number | string;
  positions: number[];
  locations: number[];
};

export type SurveySubmission = SurveyAnswers & {
  /** Positions that the user typed and the catalogue does not know. */
  custom_positions?: string[];
  /** The suggested jobs open once the answers are in. */
  showSuggestJobModal?: boolean;
};

/** Texts of the chosen answers, by question index. */
export type JobDemandAnswerTexts = Record<string, string[]>;

/** A banner of the home or centre sections. */
export type Banner = { id?: number; image?: string; url?: string; title?: string };

/** A course offered beside a job. */
export type Course = { thumbnail?: string; name: string; link: string };

/** What the server tells of an MBTI type: texts in HTML, and the page to share. */
export type MBTIDetail = {
  tong_quan?: string;
  moi_quan_he?: string;
  nguyen_tac_thanh_cong?: string;
  su_nghiep?: string;
  share_url?: string;
};

/** "a" or "b" by question number. */
export type MBTIAnswers = Record<number, 'a' | 'b'>;

export type ImpressionBatch = { listImpression: JobImpression[]; userID: number | string };

/** What the user says of the fit analysis of a job; level 1 found it useful, 2 did not. */
export type JobSuitableSurvey = {
  jobId: number;
  level: number;
  useful_comment?: string;
  useful_improvement?: string;
  useless_reason?: string;
  useless_score?: string[];
  useless_improvement?: string;
  /** Sends without a sign that anything runs. */
  handleBackground?: boolean;
};

export type LevelCompetitionSurvey = {
  jobId: number;
  level: number;
  usefulImprovement?: string;
  uselessReason?: string;
  uselessScore?: string[];
};
