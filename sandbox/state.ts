import type { SavedDocument } from './documents';
import { createAccounts } from './seed/accounts';
import { createCompanies } from './seed/companies';
import { createConversations } from './seed/conversations';
import { createEvents } from './seed/events';
import { createJobs } from './seed/jobs';
import type { Application, JobAlert, Notification, OnlineProfile, Professional, SurveyAnswers, UploadedCV } from './types';

/** A user with all that belongs to that user alone. */
export type Account = {
  id: number;
  email: string;
  /** Accounts from a social sign-in have none at first. */
  password?: string;
  fullname: string;
  phone?: string;
  is_phone_verified?: boolean;
  /** One-time codes asked for today. */
  otpSends?: number;
  /** Path of the picture. */
  avatar?: string;
  is_email_verified: boolean;
  is_job_waiting_on: boolean;
  is_allow_epl_view_cv: boolean;
  mbti?: string;
  /** What the job suggestions go by. */
  suggestion: {
    gender?: number;
    positions?: number[];
    custom_positions?: string[];
    categories?: number[];
    skills?: number[];
    exp?: string;
    salary?: string;
    cities?: number[];
  };
  survey?: SurveyAnswers;
  emailSettings: Record<string, 0 | 1>;
  privacySettings: Record<string, unknown>;
  /** Job ids, the latest first. */
  savedJobs: number[];
  ignoredJobs: number[];
  applications: Application[];
  followedCompanies: number[];
  jobAlerts: JobAlert[];
  notifications: Notification[];
  cvs: SavedDocument[];
  letters: SavedDocument[];
  uploadedCVs: UploadedCV[];
  /** The online profile; none until the user starts one. */
  profile?: OnlineProfile;
  /** What makes the user a member of the Plyx edition. */
  professional?: Professional;
  /** A request to join the Plyx edition that waits for its answer. */
  plyxRequest?: { full_name: string; email: string; phone: string; cv_name: string; cv_url: string };
  hasDoneJobDemandSurvey: boolean;
  hasAgreedChatTerm?: boolean;
  lightningJob?: Record<string, unknown>;
  miScores?: Record<string, number>;
  likedPodcasts?: number[];
  caredEvents?: number[];
  /** When the user registered, by event. */
  registeredEvents?: Record<number, string>;
  /** Jobs whose competition analysis the user waits for. */
  competitionNotifications?: number[];
};

export type State = ReturnType<typeof createState>;

/** All that the platform knows, as the seed has it. */
export function createState() {
  const companies = createCompanies();
  const jobs = createJobs(companies);
  const uploads = new Map<string, { type: string; data: Buffer }>();
  let lastId = 900_000;
  const nextId = () => ++lastId;
  return {
    companies,
    jobs,
    events: createEvents(),
    conversations: createConversations(),
    accounts: createAccounts(jobs),
    /** Who is signed in, by access token. */
    sessions: new Map<string, Account>(),
    /** What users have uploaded, by path. */
    uploads,
    /** Keeps an uploaded file and tells its path. */
    keep: ({ type, data }: { type: string; data: Buffer }) => {
      const path = `/uploads/${nextId()}`;
      uploads.set(path, { type, data });
      return path;
    },
    nextId,
  };
}
