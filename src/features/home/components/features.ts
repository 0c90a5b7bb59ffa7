import type { ImageRequireSource } from 'react-native';
import { images } from '#/services/images';
import { UserLevelEnum } from '#/services/levels';
import type { RouteName } from '#/services/navigation';

/** What the home pages offer, and the positions on them that it scrolls to. */
export enum FeatureName {
  Job = 'job',
  Company = 'company',
  Podcast = 'podcast',
  Blog = 'blog',
  Tool = 'tool',
  CVLibrary = 'cv_library',
  Event = 'event',
}

export type Feature = {
  name: FeatureName;
  image: ImageRequireSource;
  label: string;
  /** Opens instead of, or before, scrolling. */
  screen?: Extract<RouteName, 'SuitableJobs' | 'FeaturedCompanyList'>;
  /** The group that holds its own group. */
  parent?: FeatureName;
  requireLogin?: boolean;
  /** Signed-in users of other levels do not see it. */
  userLevel?: readonly UserLevelEnum[];
};

const { Junior, Senior, Graduate } = UserLevelEnum;
const pictures = images.homeIntroFeature;

export const FEATURE_LIST: readonly Feature[] = [
  { name: FeatureName.Job, label: 'Việc làm', image: pictures.job, screen: 'SuitableJobs', requireLogin: true },
  { name: FeatureName.Company, label: 'Công ty', image: pictures.company, screen: 'FeaturedCompanyList' },
  { name: FeatureName.Podcast, label: 'Podcast', image: pictures.podcast, userLevel: [Junior, Senior] },
  { name: FeatureName.Blog, label: 'Blog', image: pictures.blog },
  { name: FeatureName.Tool, label: 'Công cụ', image: pictures.tool },
  {
    name: FeatureName.CVLibrary,
    label: 'Thư viện CV',
    image: pictures.cv,
    parent: FeatureName.Blog,
    requireLogin: true,
    userLevel: [Graduate],
  },
];

export const featuresFor = (hasAccount: boolean, level: UserLevelEnum) =>
  FEATURE_LIST.filter(({ requireLogin, userLevel }) => (hasAccount ? !userLevel || userLevel.includes(level) : !requireLogin));
