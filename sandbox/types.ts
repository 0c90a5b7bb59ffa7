import type { ProfileSection } from '#/features/profile/model';

/** What the platform keeps. The records that leave the servers are made of these in `views/`. */

export type Place = {
  id: number;
  /** 0 for a province, else the province's id. */
  parent: number;
  name: string;
  short_name: string;
  postal_code: number;
  latitude?: number;
  longitude?: number;
};

export type Employer = { id: number; fullname: string; position: string; is_pro: boolean /** Path of the picture. */; avatar: string };

export type CompanyReview = {
  title: string;
  pros: string;
  cons: string;
  would_recommend: boolean;
  criteria: Record<'rate_career_oppotunity' | 'rate_salary' | 'rate_training_learning' | 'rate_office_workspace' | 'rate_culture', number>;
};

export type Company = {
  id: number;
  slug: string;
  name: string;
  short_name: string;
  trade: string;
  city_id: number;
  district_id: number;
  address: string;
  /** The address of its map, where the company gave one of its own. */
  map?: string;
  colour: string;
  motto: string;
  size: string;
  year: number;
  avg_age: number;
  /** Has a branded page. */
  is_premium: boolean;
  /** Has told nothing about itself but its name. */
  is_bare: boolean;
  /** A ranking it stands in. */
  label?: string;
  is_verified: boolean;
  is_top: boolean;
  number_followers: number;
  employers: Employer[];
  reviews: CompanyReview[];
};

export type Job = {
  id: number;
  title: string;
  company_id: number;
  employer_id: number;
  category_id: number;
  city_id: number;
  district_id: number;
  address: string;
  latitude?: number;
  longitude?: number;
  /** Million dong a month; without it the salary is a matter of agreement. */
  salary?: { from: number; to: number };
  years: number;
  level: string;
  /** A key of the job types. */
  type: number;
  quantity: number;
  gender: string;
  published_at: Date;
  deadline?: Date;
  skills: string[];
  tasks: string[];
  requirements: string[];
  benefits: string[];
  apply_reasons: string[];
  is_featured: boolean;
  is_attractive: boolean;
  is_hot: boolean;
  is_urgent: boolean;
  is_bulk: boolean;
  is_remote: boolean;
  is_flash: boolean;
  is_plyx: boolean;
  /** Applying happens on the employer's own site. */
  apply_url?: string;
  views: number;
};

export type Application = {
  id: number;
  job_id: number;
  at: Date;
  cv_title: string;
  /** Path of the document that was sent. */
  cv_path: string;
  fullname: string;
  email: string;
  phone: string;
  letter: string;
};

export type SurveyAnswers = { exp: number | string; positions: number[]; custom_positions?: string[]; locations: number[] };

export type JobAlert = {
  id: number;
  keyword: string;
  city_id: number | string | null;
  district_id: number | string | null;
  exp: number | string | null;
  salary: number | string | null;
  category_id: number | string | null;
  advanced_type: number | string | null;
  created_at: Date;
};

export type Notification = {
  id: number;
  headings: string;
  contents: string;
  /** Path of its picture; none shows the app's icon. */
  image?: string;
  viewed: 0 | 1;
  created_at: Date;
  payload: Record<string, unknown>;
};

export type UploadedCV = {
  id: number;
  title: string /** Path of the file. */;
  path: string;
  updated_at: Date;
  is_primary: boolean;
  is_on_job?: boolean;
};

/** An element of a section, as the app sent it. */
export type ProfileItem = Record<string, unknown>;

export type OnlineProfile = {
  cv_id: number;
  slug: string;
  name: string;
  position?: string;
  /** Ids of the experience and education that stand for the current ones. */
  company_id?: number;
  education_id?: number;
  description?: string;
  /** Paths of the pictures. */
  avatar?: string;
  cover?: string;
  dob?: string;
  gender?: number;
  email?: string;
  phone?: string;
  address?: string;
  is_primary: boolean;
  is_on_job: boolean;
  updated_at: Date;
  sections: Record<ProfileSection, ProfileItem[]>;
};

type Listed = ProfileItem & { id: number };
export type Professional = {
  active_at?: Date;
  employer_contact_channel: number;
  open_to_work_status: number;
  employer_contact_type: number;
  title?: string;
  current_position?: number;
  experience_with_positions: ProfileItem[];
  main_skills: ProfileItem[];
  supplementary_skills: ProfileItem[];
  achievements: Listed[];
  websites: Listed[];
  languages: Listed[];
  /** What the user told about the job they dream of, as the app sent it. */
  desiredJob?: Record<string, unknown>;
  ignoredEmployers: number[];
  /** Medal ids given, by employer. */
  gaveMedals: Record<number, number[]>;
};
