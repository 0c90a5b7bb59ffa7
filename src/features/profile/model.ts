type Id = number;

/** A month or a year; older forms post texts of digits. An end still to come is "present", none at all is null. */
export type ProfileMoment = number | string | null;
type Start = { start_month?: ProfileMoment; start_year?: ProfileMoment };
type Period = Start & { end_month?: ProfileMoment; end_year?: ProfileMoment };

export enum GenderEnum {
  Female = 1,
  Male = 2,
  Unspecified = 3,
}

export type ProfileAttachment = {
  type: 'image' | 'link' | 'video';
  title?: string;
  /** The stored picture, or the preview picture of a page. */
  filename?: string;
  description?: string;
  /** Where a link or a video leads; pictures have none. */
  url?: string;
  image_url?: string;
};
type Attached = { attachments?: ProfileAttachment[] };

export type ProfileExperienceItem = Period &
  Attached & {
    /** The server gives it; new items have none. */
    id?: Id | null;
    /** Absent for a name that was typed freely. */
    company_id?: Id;
    company_name?: string;
    company_logo?: string;
    company_logo_url?: string;
    position_id?: Id;
    position_name?: string;
    description?: string;
  };

export type ProfileEducationItem = Period & {
  id?: Id | null;
  school_id?: Id;
  school_name?: string;
  school_logo?: string;
  school_logo_url?: string;
  /** The major */
  title?: string;
  gpa?: string;
  description?: string;
};

export type ProfileCertificateItem = Period & Attached & { title?: string; organization?: string; organization_id?: Id };

/** The start is the month in which it was received. */
export type ProfileAwardItem = Period & Attached & { title?: string; organization?: string; description?: string };

export type ProfileSkillItem = {
  title?: string;
  skill_id?: Id;
  /** 1 to 5 stars */
  rate?: number;
  description?: string;
  /** Set where the skill has a picture */
  image?: string;
  image_url?: string;
};

export type ProfileCourseItem = Period & Attached & { name?: string; organization?: string; description?: string };

export type ProfileProjectItem = Period &
  Attached & {
    project_name?: string;
    customer?: string;
    team_size?: number | string;
    my_position?: string;
    my_responsibility?: string;
    technology_used?: string;
    description?: string;
  };

export type ProfileProductItem = Attached & {
  name?: string;
  category?: string;
  release_month?: ProfileMoment;
  release_year?: ProfileMoment;
  description?: string;
};

export type ProfileSocialActivityItem = Period & Attached & { organization?: string; position_name?: string; description?: string };

/** The lists of the profile. Each is saved whole. */
export type ProfileItems = {
  educations: ProfileEducationItem;
  experiences: ProfileExperienceItem;
  certificates: ProfileCertificateItem;
  awards: ProfileAwardItem;
  skills: ProfileSkillItem;
  courses: ProfileCourseItem;
  projects: ProfileProjectItem;
  products: ProfileProductItem;
  social_activities: ProfileSocialActivityItem;
};
export type ProfileSection = keyof ProfileItems;
export type ProfileLists = { [Section in ProfileSection]?: ProfileItems[Section][] };

export type OnlineProfile = ProfileLists & {
  /** The profile counts as a CV under this id. */
  cv_id: Id;
  data_cv_id?: Id;
  preview_url?: string;
  download_url?: string;
  is_primary?: boolean;
  /** ISO 8601 */
  updated_at?: string;
  /** Offered to employers while the user looks for a job. */
  is_on_job?: boolean;
  /** The name in the public address. */
  slug?: string;
  name?: string;
  position?: string;
  /** One of the experiences, chosen as the current company. */
  company?: ProfileExperienceItem;
  /** One of the educations, chosen as the main one. */
  education?: ProfileEducationItem;
  /** The self-introduction */
  description?: string;
  avatar?: string;
  cover?: string;
  /** ISO 8601 date */
  dob?: string;
  gender?: GenderEnum;
  email?: string;
  phone?: string;
  address?: string;
};

/** What the server answers; without `profile` the user has none. */
export type ProfileOnlineInfo = { profile?: OnlineProfile };

export type PersonalInfo = {
  name?: string;
  phone?: string;
  email?: string;
  position?: string;
  slug?: string;
  description?: string;
  address?: string;
  day?: string | null;
  month?: string | null;
  year?: string | null;
  gender?: number;
  /** Ids of the experience and the education that stand for the current ones. */
  company_id?: Id | null;
  education_id?: Id | null;
};
export type BasicInfo = { name: string; position?: string; company_id?: Id | null; slug: string };

/**
 * A change of one item: the new item alone is added, the opened one alone is deleted, and both together replace one by the other.
 * `at` and `of` are the opened item's position and the length of the list as the form was opened.
 */
export type ItemChange<Section extends ProfileSection = ProfileSection> = {
  [Name in Section]: {
    section: Name;
    item?: ProfileItems[Name];
    opened?: { item: ProfileItems[Name]; at?: number; of?: number };
    /** New items go last, unless this is set. */
    isFirst?: boolean;
    /** What a success says, in place of the server's own words. */
    message?: string;
    /** Key of the form's route. */
    form: string;
  };
}[Section];

/** Suggestions are handed on whole, with whatever else the server tells. */
export type InstitutionSuggestion = {
  id?: Id;
  name: string;
  /** The short name of a school */
  code?: string;
  /** Of a company */
  address?: string;
  logo?: string;
  logo_url?: string;
};
export type SkillSuggestion = { id?: Id; name: string; image?: string; image_url?: string };
export type OrganizationSuggestion = { id?: Id; name: string; image?: string };
