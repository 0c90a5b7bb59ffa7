/** The account's own record, as the server sends it. */
export type AccountProfile = {
  user_id: number;
  fullname?: string;
  email?: string;
  phone?: string | null;
  avatar?: string | null;
  is_email_verified?: boolean;
  /** The job-seeking status. */
  is_job_waiting_on?: boolean;
};

export type UserInfo = {
  profile?: AccountProfile;
  /** The user's own push topic. */
  firebase_topic?: string;
  privacy_settings?: Record<string, unknown>;
  'email-settings'?: Record<string, unknown>;
  show_register_plyx?: boolean;
};

export type FindingJobCount = {
  applied_jobs: number;
  epl_viewed: number;
  saved_jobs: number;
  suitable_jobs: number;
  followed_company: number;
  total_job_notification_settings: number;
};

/** The user's most recent application. */
export type LatestApply = { id: number };
