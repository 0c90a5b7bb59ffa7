export type Option = { id: number | string; name: string };
/** A province (`parent` 0) or a district of the province that `parent` names. */
export type City = { id: number; parent: number; name: string; short_name: string; postal_code: number };
type Labels = Record<string, string>;

/** The configuration that the server hands the app at every start. */
export type SystemConfigs = {
  /** Option lists from id to label. */
  config?: { exp?: Labels; salary?: Labels; job_type?: Labels; welfare?: Labels; work_culture?: Labels };
  cities?: City[];
  categories?: Option[];
  skills?: Option[];
  fields?: { name: string }[];
  web_view?: { intro_url?: string; help_url?: string; tos_url?: string; privacy_url?: string };
  app_latest_version?: { ios?: string; android?: string };
  is_chat_on?: boolean;
  disable_feature?: { job_fitness?: boolean };
  cv_avatar_root_url?: string;
  firebase_topics?: string[];
  /** From the text shown to the text it is found by. */
  suggest_keywords?: Labels;
  recommended_keywords?: string[];
  /** From a keyword to words related to it. */
  related_keywords?: Labels;
  popular_keywords?: string[];
  profile_major?: string[];
  profile_position?: string[];
  linkra_feedback_url?: string;
  banner_tet_2024_link?: string;
  banner_tet_2024_active?: boolean;
  blog_velka_default_category_id?: number;
  blog_velka_scholarship_category_id?: number;
  blog_velka_book_category_id?: number;
};
