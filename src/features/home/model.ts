import type { Id } from '#/services/dataServices/wire';

// Blog

/** Kinds of categories that the home pages look for. Others carry values of their own. */
export enum CategoriesBlogEnum {
  SUCCESSFUL_EXP_SENIOR = 'successful_exp_senior',
  SUCCESSFUL_EXP_JUNIOR = 'successful_exp_junior',
  SUCCESSFUL_EXP_GRADUATE = 'successful_exp_graduate',
  GUIDE_WRITE_CV_GRADUATE = 'guide_write_cv_graduate',
}

export type BlogPost = { post_title: string; thumbnail?: string; link?: string; post_date?: string; description?: string };
export type BlogCategory = {
  id: number;
  name: string;
  category_type?: string;
  isLoading?: boolean;
  /** Its own posts, when they were asked for. */
  listPost?: BlogPost[];
};

// Podcasts

export type PodcastEpisode = {
  id: number;
  title: string;
  /** As it is shown. */
  created_at?: string;
  avatar?: string;
  /** Length in seconds */
  time?: number;
  /** Missing while the episode is only announced. */
  audio_url?: string;
  is_liked?: boolean;
  /** From the Plyx edition */
  is_pro?: boolean;
};

// Events

export type AppEvent = {
  id: Id;
  title: string;
  image?: string;
  /** Day and time as they are shown; `start` and `end` ("yyyy-MM-dd HH:mm:ss") are for reckoning. */
  time_start?: string;
  start?: string;
  end?: string;
  /** Online or on site, in words. */
  type?: string;
  venue?: string;
  live_stream?: string;
  link_live_stream?: string;
  can_register?: boolean;
  /** Empty while the user has not registered. */
  registered_at?: string;
  /** The user wants to be reminded of it. */
  is_cared?: boolean;
};

export type EventRegistration = {
  event_id: Id;
  name: string;
  email: string;
  phone: string;
  position: string;
  company?: string;
  /** For the speaker */
  question?: string;
};
