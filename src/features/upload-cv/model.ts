import type { CVBlocks, CVLanguageEnum, CVLayout, CVStructure, CVTemplate } from '#/features/cv/model';

/** A CV made in the app, as the user's list holds it. */
export type OnlineCVItem = {
  cv_id: string;
  /** The id that a request to join the Plyx edition goes by */
  data_cv_id?: number | string;
  title: string;
  /** Picture of the first page */
  thumbnail?: string;
  preview_url?: string;
  download_url?: string;
  template_name?: string;
  /** Made with the web site's new editor: the app only shows it. */
  is_cv_builder?: boolean;
  /** yyyy-MM-dd HH:mm:ss */
  updated_at?: string;
  /** The one that employers see first */
  is_primary?: boolean;
  /** Stands first in the search of employers */
  is_top?: boolean;
  /** Employers may find its owner by it */
  is_on_job?: boolean;
};

/** A CV file that the user has uploaded. */
export type UploadedCVItem = {
  id: number;
  /** Only files that the server has read can go with a request to join the Plyx edition. */
  data_cv_id?: number | string;
  title: string;
  thumbnail?: string;
  view_url?: string;
  /** ISO 8601 */
  updated_at?: string;
  is_primary?: boolean;
  /** Employers may find its owner by it */
  is_on_job?: boolean;
};

export type CoverLetterItem = {
  cover_letter_id: number;
  title: string;
  thumbnail?: string;
  preview_url?: string;
  download_url?: string;
  template_name?: string;
  /** ISO 8601 */
  updated_at?: string;
};

/** A cover letter, sent whole like a CV. */
export type CLDocument = {
  layout?: CVLayout;
  global?: { cv_title?: string };
  /** The sender */
  profile?: CVBlocks['profile'];
  receiver?: { fullname?: string; title?: string; company?: string; address?: string };
  /** The body is HTML. */
  content?: { subject?: string; date?: string; body?: string };
};
export type CLDocumentPart = { [Key in keyof CLDocument]-?: { key: Key; value: CLDocument[Key] } }[keyof CLDocument];

/** One template of the list, with 1 for each language that it is offered in. */
export type CLTemplate = CVTemplate & Partial<Record<CVLanguageEnum, number>>;

/** A template in one language, and the letter that editing starts with. */
export type CLStructure = {
  template: CVStructure['template'];
  initialData: Omit<CVStructure['initialData'], 'cvData'> & { cvData?: CLDocument };
};

/** The careers that the CV library is sorted by. */
export enum CVLibraryByIndustryLevelEnum {
  Junior = 1,
  Middle = 2,
  Senior = 3,
  Graduate = 4,
}

/** A sample CV of the library. */
export type CVLibraryItem = {
  title: string;
  /** The industry that it belongs to */
  description: string;
  image_url: string;
  /** Its web page */
  link: string;
  level_name: string;
};

/** Somebody who has looked at the user's CV or profile. */
export type EmployerViewRecord = {
  employer_name: string;
  company_name: string;
  company_logo_url?: string;
  /** How long ago, in words */
  date_diff: string;
};
