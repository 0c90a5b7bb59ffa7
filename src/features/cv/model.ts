export type Id = number | string;

export const CVLanguageEnum = { VI: 'vi', EN: 'en', JP: 'jp' } as const;
export type CVLanguageEnum = (typeof CVLanguageEnum)[keyof typeof CVLanguageEnum];

/** How the server orders the templates. */
export const FilterCVTemplateEnum = { NEWEST: 'newest', MOST_USE: 'most_popular' } as const;
export type FilterCVTemplateEnum = (typeof FilterCVTemplateEnum)[keyof typeof FilterCVTemplateEnum];

export const CVBlockKeys = {
  profile: 'profile',
  education: 'education',
  experience: 'experience',
  skillGroup: 'skillgroup',
  skillRate: 'skillrate',
  skills: 'skills',
  activity: 'activity',
  additionalInfo: 'additional_info',
  award: 'award',
  certificate: 'certification',
  interest: 'interest',
  interests: 'interests',
  project: 'project',
  reference: 'reference',
  objective: 'objective',
  researchExperience: 'research_experience',
} as const;
export type CVBlockKey = (typeof CVBlockKeys)[keyof typeof CVBlockKeys];

/** Free text, as the user typed it. */
type Period = { start?: string; end?: string };

/** The blocks of a CV. Long texts are HTML. */
export type CVBlocks = {
  profile: {
    fullname?: string;
    /** The position applied for */
    title?: string;
    /** dd/MM/yyyy */
    dob?: string;
    gender?: string;
    phone?: string;
    email?: string;
    address?: string;
    website?: string;
    /** The file's name on the server */
    avatar?: string;
  };
  objective: { objective?: string };
  experience: (Period & { position?: string; company?: string; experience?: string })[];
  research_experience: (Period & { organization?: string; position?: string; experience?: string })[];
  activity: (Period & { organization?: string; position?: string; experience?: string })[];
  education: (Period & { school?: string; title?: string; details?: string })[];
  award: { title?: string; award_time?: string }[];
  project: (Period & {
    project_name?: string;
    customer?: string;
    team_size?: string;
    my_position?: string;
    my_responsibility?: string;
    technologies_used?: string;
    description?: string;
  })[];
  certification: { title?: string; certification_time?: string }[];
  interest: { title?: string }[];
  /** 1 to 5 stars */
  skillrate: { title?: string; rate?: number }[];
  interests: { interests?: string };
  skillgroup: { area?: string; skill_description?: string }[];
  additional_info: { details?: string };
  skills: { skills?: string };
  reference: { content?: string }[];
};
export type CVListBlockKey = { [Key in CVBlockKey]: CVBlocks[Key] extends unknown[] ? Key : never }[CVBlockKey];

/** Which blocks each group of the template shows, in their order. */
export type CVLayout = Record<string, string[]>;

/** The document of a CV, sent whole: its blocks, and the title printed above each. */
export type CVDocument = Partial<CVBlocks> & { [Key in CVBlockKey as `${Key}_meta`]?: { blocktitle?: string } } & {
  layout?: CVLayout;
  global?: { cv_title?: string };
};
export type CVDocumentPart = { [Key in keyof CVDocument]-?: { key: Key; value: CVDocument[Key] } }[keyof CVDocument];
export type CVListItem = { [Key in CVListBlockKey]: { block: Key; index: number; value: CVBlocks[Key][number] } }[CVListBlockKey];

/** Colours are six hexadecimal digits without "#". */
export type CVStyle = { color: string | null; font: string; fontsize: string; spacing: string; lang: CVLanguageEnum };

/** One template of the list. */
export type CVTemplate = {
  id: number;
  /** The name in requests */
  name: string;
  title: string;
  thumbs: Partial<Record<CVLanguageEnum, { large: string }>>;
  colors: string[];
};

export type CVMasterLayout = {
  /** All groups with the blocks that each may hold. Those of a fixed group cannot be moved. */
  groups: { name: string; blocks: string[]; fixed?: boolean }[];
  /** Blocks that keep the title of the language table. */
  fixed_title_blocks?: string[];
};

/** A template in one language, and the document that editing starts with. */
export type CVStructure = {
  template: {
    name: string;
    title: string;
    templateId?: number;
    lang: CVLanguageEnum;
    masterLayout?: CVMasterLayout;
    available_languages?: CVLanguageEnum[];
    fonts?: { value: string; title: string }[];
    colors?: string[];
    /** Width to height of the photo */
    cropRatio?: number | string;
  };
  initialData: {
    layout?: { groups?: { name: string; blocks: string[] }[] };
    /** Sample text for a new CV, else what was saved. */
    cvData?: CVDocument;
    color: string;
    font: string;
    fontSize: string;
    spacing: string;
    title?: string;
  };
};

/** What is kept on the device of a CV that was not saved yet. */
export type RecoveryCVData = {
  cvStyle: CVStyle;
  cvoData: CVDocument;
  template: CVTemplate;
  createdAt: number;
  templateStructure?: CVStructure['template'];
};

type Option = { id: Id; name: string };
/** The last choices in the template finders. */
export type CVOptions = { cvLanguage?: Option & { id: CVLanguageEnum }; cvCategory?: Option; cvExp?: Option; findJobStatus?: Option };
