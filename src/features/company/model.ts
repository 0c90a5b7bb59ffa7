import type { Id } from '#/services/dataServices/wire';

/** A company as its own page shows it. A company may have told as little as its name. */
export type CompanyRecord = {
  id?: Id;
  name?: string;
  logo_url?: string;
  cover_url?: string;
  /** Tabs and figures of the branded page are drawn in it. */
  primary_color?: string;
  /** Rankings it stands in. */
  top_lists?: { title: string }[];
  /** HTML, like the policies below. */
  description?: string;
  year?: string | number;
  /** Staff, as a range in words. */
  size?: string;
  avg_age?: string | number;
  services?: CompanyWork[];
  projects?: CompanyWork[];
  images?: CompanyPicture[];
  youtube_video_id?: string;
  hr_policy?: string;
  education_policy?: string;
  welfare_policy?: string;
  address?: string;
  /** A map to be shown in a frame. */
  address_iframe_url?: string;
  website?: string;
  /** The company's page on the web site, for sharing. */
  url?: string;
  /** Key of its ranking badge. */
  label?: string;
  number_followers?: number;
};

export type CompanyPicture = { image: string; caption?: string };

/** A product, service or project. */
export type CompanyWork = { title: string; description: string; image: string; url: string };

/** A company as lists hold it. */
export type CompanySummary = {
  id: number;
  name: string;
  logo: string;
  industry: string;
  /** Key of its ranking badge. */
  label?: string;
  /** Has a branded page. */
  is_premium: boolean;
  number_followers?: number;

  // Open jobs, by the list that the company came in
  /** Search */
  active_job_count?: number;
  /** Top companies, also of one field */
  totalActiveJobs?: number;
  /** Followed companies */
  total_active_jobs?: number;
};

export type CompanyReview = {
  title: string;
  pros: string;
  cons: string;
  would_recommend: boolean;
  avg_rating: number;
  criteria: Record<'rate_career_oppotunity' | 'rate_salary' | 'rate_training_learning' | 'rate_office_workspace' | 'rate_culture', number>;
};

export type OverallReview = {
  review_count: number;
  /** From 1 to 5, 0 without reviews. */
  overall_average: number;
  would_recommend_percentage: number;
  reviews: CompanyReview[];
};

/** A company that the user is invited to review. */
export type ReviewableCompany = { id: Id; name: string };

/** A review as its form gives it, with scores from 1 to 5. */
export type CompanyReviewForm = {
  id: Id;
  name: string;
  title: string;
  pros: string;
  cons: string;
  careerProspect: number;
  benefits: number;
  learning: number;
  facilities: number;
  culture: number;
  wouldRecommend: boolean;
};

/** Which companies a search asks for. */
export type CompanySearch = { keyword: string; top_list_id?: Id; company_type?: string; limit?: number };
