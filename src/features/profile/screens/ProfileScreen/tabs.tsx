import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '#/services/store/hooks';
import { ProfileCompletionCard } from '../../components/completion/ProfileCompletionCard';
import { ProfilePending } from '../../components/ProfilePending';
import {
  ProfileCertificateSection,
  ProfileCourseSection,
  ProfileEducationSection,
  ProfileExperienceSection,
  ProfileProductSection,
  ProfileProjectSection,
  ProfileSocialActivitySection,
} from '../../components/sections/itemSections';
import { ProfileIntroduceYourselfSection } from '../../components/sections/ProfileIntroduceYourselfSection';
import { ProfilePersonalInformationSection } from '../../components/sections/ProfilePersonalInformationSection';
import { ProfileQuickUpdateCard } from '../../components/sections/ProfileQuickUpdateCard';
import { ProfileSkillSection } from '../../components/sections/ProfileSkillSection';
import { ProfileAchievementSlot, ProfileLanguageSection, ProfileWebsiteSection } from '../../components/sections/professionalSections';
import { knowsProfile } from '../../state/profileState';

const ProfileUpdateCards = () => (
  <>
    <ProfileQuickUpdateCard />
    <ProfileCompletionCard />
  </>
);

type Tab = {
  title: string;
  /** Names the tab as a whole, for who has no section to go to. */
  name?: string;
  sections: { name?: string; Section: ComponentType }[];
};

/** The tabs of the profile. Whoever leads here may name the section to show. */
export const profileTabs: Tab[] = [
  {
    title: 'Giới thiệu',
    sections: [
      { Section: ProfileUpdateCards },
      { name: 'introduce-yourself', Section: ProfileIntroduceYourselfSection },
      { name: 'achievement', Section: ProfileAchievementSlot },
      { name: 'website', Section: ProfileWebsiteSection },
    ],
  },
  { title: 'Kinh nghiệm', name: 'experience', sections: [{ Section: ProfileExperienceSection }] },
  {
    title: 'Học vấn',
    sections: [
      { name: 'education', Section: ProfileEducationSection },
      { name: 'language', Section: ProfileLanguageSection },
    ],
  },
  {
    title: 'Kỹ năng & Chứng chỉ',
    sections: [
      { name: 'skill', Section: ProfileSkillSection },
      { name: 'certificate', Section: ProfileCertificateSection },
    ],
  },
  { title: 'Thông tin cá nhân', name: 'personal-information', sections: [{ Section: ProfilePersonalInformationSection }] },
  {
    title: 'Khác',
    sections: [
      { name: 'course', Section: ProfileCourseSection },
      { name: 'project', Section: ProfileProjectSection },
      { name: 'product', Section: ProfileProductSection },
      { name: 'activity', Section: ProfileSocialActivitySection },
    ],
  },
];

/** What a tab shows at this moment. */
export const useSections = (tab: number) => (useAppSelector(knowsProfile) ? profileTabs[tab].sections : pending);

const pending: Tab['sections'] = [
  {
    Section: () => (
      // It brings its own distance from the edges.
      <View style={{ margin: -16 }}>
        <ProfilePending />
      </View>
    ),
  },
];
