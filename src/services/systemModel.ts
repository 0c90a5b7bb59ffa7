export type Option = { id: number | string; name: string };
type Labels = Record<string, string>;

/** The configuration that the server hands the app at every start. */
export type SystemConfigs = {
  /** Option lists from id to label. */
  config?: { exp?: Labels; salary?: Labels; job_type?: Labels; welfare?: Labels; work_culture?: Labels };
  cities?: Option[];
  categories?: Option[];
  skills?: Option[];
  fields?: { name: string }[];
  web_view?: { intro_url?: string; help_url?: string; tos_url?: string; privacy_url?: string };
  app_latest_version?: { ios?: string; android?: string };
  is_chat_on?: boolean;
  disable_feature?: { job_fitness?: boolean };
  cv_avatar_root_url?: string;
  firebase_topics?: string[];
  suggest_keywords?: string[];
  recommended_keywords?: string[];
  related_keywords?: string[];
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

/** A post of the blog, as its lists hold it. */
export type BlogPost = { id: number; title?: string; link?: string; image?: string; date?: string; excerpt?: string };
