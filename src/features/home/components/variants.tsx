import { CVLanguageEnum } from '#/features/cv/model';
import { CVLibraryByIndustryLevelEnum } from '#/features/upload-cv/model';
import { gaEvents } from '#/services/analytics';
import { images } from '#/services/images';
import { CategoriesBlogEnum } from '../model';
import { CVWritingGuideSection, SuccessStorySection } from './BlogSections';
import { CVLibraryByIndustrySection } from './CVLibraryByIndustrySection';
import { EnhanceValueCards } from './EnhanceValueCards';
import { EventsSection } from './events/EventsSection';
import { FeatureName } from './features';
import { HomeGroup, HomePage } from './HomePage';
import { PodcastSection } from './PodcastSection';
import { SectionCover } from './SectionCover';
import { ToolsSection } from './ToolsSection';

/** For guests and for everybody without a page of their own. */
export const JuniorHome = () => (
  <HomePage displayEvent={gaEvents.JUNIOR_HOMEPAGE_DISPLAY}>
    <Podcasts />
    <HomeGroup name={FeatureName.Blog}>
      <SharingCover />
      <SuccessStorySection categoryType={CategoriesBlogEnum.SUCCESSFUL_EXP_JUNIOR} />
      <CVLibraryByIndustrySection level={CVLibraryByIndustryLevelEnum.Junior} lang={CVLanguageEnum.VI} />
      <EventsSection />
    </HomeGroup>
    <HomeGroup>
      <Tests />
    </HomeGroup>
    <Tools />
  </HomePage>
);

export const SeniorHome = () => (
  <HomePage displayEvent={gaEvents.SENIOR_HOMEPAGE_DISPLAY}>
    <Podcasts />
    <HomeGroup name={FeatureName.Blog}>
      <SharingCover />
      <SuccessStorySection categoryType={CategoriesBlogEnum.SUCCESSFUL_EXP_SENIOR} />
      <EventsSection />
    </HomeGroup>
    <Tools />
  </HomePage>
);

export const GraduateHome = () => (
  <HomePage displayEvent={gaEvents.GRAD_HOMEPAGE_DISPLAY}>
    <HomeGroup name={FeatureName.Blog}>
      <SharingCover />
      <SuccessStorySection categoryType={CategoriesBlogEnum.SUCCESSFUL_EXP_GRADUATE} />
      <CVWritingGuideSection categoryType={CategoriesBlogEnum.GUIDE_WRITE_CV_GRADUATE} />
      <HomeGroup name={FeatureName.CVLibrary}>
        <CVLibraryByIndustrySection lang={CVLanguageEnum.VI} />
      </HomeGroup>
      <EventsSection />
    </HomeGroup>
    <HomeGroup name={FeatureName.Tool}>
      <Tests />
    </HomeGroup>
  </HomePage>
);

// Groups that several pages have

const Podcasts = () => (
  <HomeGroup name={FeatureName.Podcast}>
    <PodcastSection />
  </HomeGroup>
);

const SharingCover = () => <SectionCover sectionTitle="Cùng chia sẻ - Cùng vươn xa" coverImage={images.section_banner_successful_share} />;

const Tests = () => (
  <>
    <SectionCover sectionTitle="Định vị bản thân - Nâng tầm giá trị" coverImage={images.section_banner_enhance_value} />
    <EnhanceValueCards />
  </>
);

const Tools = () => (
  <HomeGroup name={FeatureName.Tool}>
    <SectionCover sectionTitle="Thêm công cụ - Thêm vượt trội" coverImage={images.section_banner_tool} />
    <ToolsSection />
  </HomeGroup>
);
