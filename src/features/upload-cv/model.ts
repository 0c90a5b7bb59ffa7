import type { CVBlocks, CVLanguageEnum, CVLayout, CVStructure, CVTemplate } from '#/features/cv/model';

/** A CV made in the app, as the user's list holds it. */
export type OnlineCVItem = { cv_id: string; title: string; updated_at?: string; preview_url?: string };

/** A CV file that the user has uploaded. */
export type UploadedCVItem = { id: number; title: string; updated_at?: string; view_url?: string };

export type CoverLetterItem = { id: number; title: string };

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
