import type { PositionRecord, SurveySubmission } from '#/features/survey/model';

type Bit = 0 | 1;

/** Kinds of e-mail that the user does not want. */
export type EmailSettings = {
  unsubscribe_email_important_system_update: Bit;
  unsubscribe_email_employer_view_cv: Bit;
  unsubscribe_email_new_feature_update: Bit;
  unsubscribe_email_other_system_notification: Bit;
  unsubscribe_email_job_suggestion: Bit;
  unsubscribe_email_employer_invite_job: Bit;
  unsubscribe_email_service_intro: Bit;
  unsubscribe_email_program_event_intro: Bit;
  /** Gifts and discount codes from partners */
  unsubscribe_email_gift_coupon: Bit;
};

/** Other keys go back to the server as they came. */
export type PrivacySettings = { flg_job_offer?: Bit; flg_velka_review?: Bit; time_job_offer?: unknown; [other: string]: unknown };

/** The account's own record, as the server sends it. */
export type AccountProfile = {
  user_id: number;
  fullname?: string | null;
  email?: string | null;
  phone?: string | null;
  avatar?: string | null;
  is_email_verified?: boolean;
  /** The job-seeking status. */
  is_job_waiting_on?: boolean;
  /** Employers may find and contact the user. */
  is_allow_epl_view_cv?: boolean;
  /** Type code of the last personality test, in lower case. */
  mbti?: string;
  'email-settings'?: Partial<EmailSettings>;
  privacy_settings?: PrivacySettings;

  // What the job suggestions go by
  gender?: number;
  positions?: PositionRecord[];
  categories?: number[];
  skills?: number[];
  exp?: string;
  salary?: string;
  cities?: number[];
};

export type UserInfo = {
  profile?: AccountProfile;
  /** The user's own push topic. */
  firebase_topic?: string;
  show_register_plyx?: boolean;
  'input-data'?: { cvs?: { cv_id: number | string; title: string }[] };
};

export type FindingJobCount = {
  applied_jobs: number;
  epl_viewed: number;
  saved_jobs: number;
  suitable_jobs: number;
  followed_company: number;
  total_job_notification_settings: number;
};

/** The user's most recent application. One with an online CV was sent without the contact. */
export type LatestApply = {
  id: number;
  cv_title: string;
  cv_url?: string;
  /** ISO 8601 */
  created_at: string;
  fullname?: string | null;
  email?: string | null;
  phone?: string | null;
  letter?: string | null;
};

/** Switching job seeking on offers the named CVs to employers. */
export type JobWaitingStatus = { status: Bit; cvIds?: (number | string)[]; cvUploadIds?: number[] };

/** One answer of the first survey, given anew. */
export type JobPreferenceChange = Partial<Pick<SurveySubmission, 'exp' | 'positions' | 'custom_positions' | 'locations'>>;

/** What the job suggestions are to go by. */
export type SuggestionSetting = {
  categoryIds: (number | string)[];
  skillIds: (number | string)[];
  exp: number | string;
  gender: number;
  salary: number | string;
  cityIds: number[];
  positionIds: number[];
  custom_positions: string[];
};

/** `type_request` 0 asks to delete the account, 1 to deactivate it. */
export type DeletionRequest = { email: string; phone: string; reason: string; type_data_deletion?: number; type_request: Bit };

/** A request for a copy of the data that the user and employers have exchanged. */
export type InteractionDataRequest = {
  name: string;
  email: string;
  phone: string;
  informationRequest: string;
  purposeRequest: string;
};
