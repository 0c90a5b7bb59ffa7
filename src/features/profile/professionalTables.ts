import { images } from '#/services/images';
import {
  ProfessionalProfileAchievementType,
  ProfessionalProfileLanguageEnum,
  ProfessionalProfileLanguageLevelEnum,
  ProfessionalProfileWebsiteType,
} from './professionalCodes';

/** By code, in ascending order. The server may know codes that the app does not. */
type Table<Value> = { readonly [code: number]: Value | undefined };

export const ProfileAchievementData: Table<string> = {
  [ProfessionalProfileAchievementType.PRODUCT]: 'Sản phẩm',
  [ProfessionalProfileAchievementType.AWARD]: 'Giải thưởng',
  [ProfessionalProfileAchievementType.PROJECT]: 'Dự án',
  [ProfessionalProfileAchievementType.EDUCATION]: 'Học tập',
  [ProfessionalProfileAchievementType.LEADER]: 'Lãnh đạo',
  [ProfessionalProfileAchievementType.OTHER]: 'Khác',
};

const { achievement, website } = images.profile;

export const ProfileAchievementIconMap: Table<typeof achievement.icon_other> = {
  [ProfessionalProfileAchievementType.PRODUCT]: achievement.icon_product,
  [ProfessionalProfileAchievementType.AWARD]: achievement.icon_award,
  [ProfessionalProfileAchievementType.PROJECT]: achievement.icon_project,
  [ProfessionalProfileAchievementType.EDUCATION]: achievement.icon_education,
  [ProfessionalProfileAchievementType.LEADER]: achievement.icon_leader,
  [ProfessionalProfileAchievementType.OTHER]: achievement.icon_other,
};

export const ProfileAchievementImageMap: Table<typeof achievement.other> = {
  [ProfessionalProfileAchievementType.PRODUCT]: achievement.product,
  [ProfessionalProfileAchievementType.AWARD]: achievement.award,
  [ProfessionalProfileAchievementType.PROJECT]: achievement.project,
  [ProfessionalProfileAchievementType.EDUCATION]: achievement.education,
  [ProfessionalProfileAchievementType.LEADER]: achievement.leader,
  [ProfessionalProfileAchievementType.OTHER]: achievement.other,
};

export const ProfileWebsiteMapNameData: Table<string> = {
  [ProfessionalProfileWebsiteType.LINKEDIN]: 'Linkedin',
  [ProfessionalProfileWebsiteType.STACKOVERFLOW]: 'Stackoverflow',
  [ProfessionalProfileWebsiteType.BEHANCE]: 'Behance',
  [ProfessionalProfileWebsiteType.GITHUB]: 'Github',
  [ProfessionalProfileWebsiteType.PORTFOLIO]: 'Portfolio',
  [ProfessionalProfileWebsiteType.FACEBOOK]: 'Facebook',
  [ProfessionalProfileWebsiteType.OTHER]: 'Khác',
};

export const ProfileWebsiteImageMap: Table<typeof website.other> = {
  [ProfessionalProfileWebsiteType.LINKEDIN]: website.linkedin,
  [ProfessionalProfileWebsiteType.STACKOVERFLOW]: website.stackoverflow,
  [ProfessionalProfileWebsiteType.BEHANCE]: website.behance,
  [ProfessionalProfileWebsiteType.GITHUB]: website.github,
  [ProfessionalProfileWebsiteType.PORTFOLIO]: website.portfolio,
  [ProfessionalProfileWebsiteType.FACEBOOK]: website.facebook,
  [ProfessionalProfileWebsiteType.OTHER]: website.other,
};

const languages = [
  ...['Anh', 'Trung Quốc', 'Nhật', 'Hàn', 'Ả Rập', 'Amhara', 'Bengal', 'Bồ Đào Nha', 'Đức', 'Gujarat', 'Hausa', 'Hindi', 'Indonesia'],
  ...[
    'Italia',
    'Java',
    'Marathi',
    'Nga',
    'Pháp',
    'Punjab',
    'Swahili',
    'Tamil',
    'Tây Ban Nha',
    'Telugu',
    'Thái',
    'Thổ Nhĩ Kì',
    'Urdu',
    'Việt',
  ],
];
/** In the order of the codes, which is that of the choice. */
export const ProfileLanguageArrayData = [
  ...languages.map((name, index) => ({ id: index + 1, name: `Tiếng ${name}` })),
  { id: ProfessionalProfileLanguageEnum.OTHER, name: 'Khác' },
];

export const ProfileLevelLanguageArrayData = [
  { id: ProfessionalProfileLanguageLevelEnum.CEFR_A1, name: 'Sơ cấp - Bậc 1 (CEFR A1)' },
  { id: ProfessionalProfileLanguageLevelEnum.CEFR_A2, name: 'Sơ cấp - Bậc 2 (CEFR A2)' },
  { id: ProfessionalProfileLanguageLevelEnum.CEFR_B1, name: 'Trung cấp - Bậc 1 (CEFR B1)' },
  { id: ProfessionalProfileLanguageLevelEnum.CEFR_B2, name: 'Trung cấp - Bậc 2 (CEFR B2)' },
  { id: ProfessionalProfileLanguageLevelEnum.CEFR_C1, name: 'Cao cấp - Bậc 1 (CEFR C1)' },
  { id: ProfessionalProfileLanguageLevelEnum.CEFR_C2, name: 'Cao cấp - Bậc 2 (CEFR C2)' },
];
