/** Codes of the professional profile, as the server knows them. */
export enum ProfessionalUserOpenToWorkStatus {
  OFF = 0,
  ON = 1,
}

export enum ProfessionalUserEmployerContactType {
  ALL = 1,
  EMPLOYER_PRO = 2,
}

export enum ProfessionalUserEmployerContactChannel {
  ALL = 1,
  LINKRA = 2,
  EMAIL_AND_SDT = 3,
}

export enum ProfessionalProfileCurrentPositionType {
  EMPLOYEE = 1,
  MANAGER = 2,
  DIRECTOR_AND_HIGHER = 3,
}

export enum ProfessionalProfileExperienceWithPositionType {
  CURRENT_POSITION = 1,
  PREVIOUS_POSITIONS = 2,
}

/** Where a profile is filled from. */
export enum TYPE_UPLOAD_CV {
  CV_ONLINE = 1,
  CV_UPLOADED = 2,
  LOCAL_FILE = 3,
}

export enum ProfessionalProfileSkillType {
  MAIN_SKILL = 1,
  SUPPLEMENTARY_SKILL = 2,
}

export enum ProfessionalProfileAchievementType {
  PRODUCT = 1,
  AWARD = 2,
  PROJECT = 3,
  EDUCATION = 4,
  LEADER = 5,
  OTHER = 100,
}

export enum ProfessionalProfileWebsiteType {
  LINKEDIN = 1,
  STACKOVERFLOW = 2,
  BEHANCE = 3,
  GITHUB = 4,
  PORTFOLIO = 5,
  FACEBOOK = 6,
  OTHER = 100,
}

export enum ProfessionalProfileLanguageEnum {
  ENGLISH = 1,
  CHINESE,
  JAPANESE,
  KOERAN,
  ARABIC,
  AMHARA,
  BENGAL,
  PORTUGUESE,
  GERMAN,
  GUJARAT,
  HAUSA,
  HINDI,
  INDONESIAN,
  ITALIAN,
  JAVA,
  MARATHI,
  RUSSIAN,
  FRANCE,
  PUNJAB,
  SWAHILI,
  TAMIL,
  SPANISH,
  TELUGU,
  THAI,
  THO_NHI_KI,
  URDU,
  VIETNAMESE,
  OTHER = 100,
}

export enum ProfessionalProfileLanguageLevelEnum {
  CEFR_A1 = 1,
  CEFR_A2 = 2,
  CEFR_B1 = 3,
  CEFR_B2 = 4,
  CEFR_C1 = 5,
  CEFR_C2 = 6,
}
