import type { ReactNode } from 'react';
import { Actions } from '#/services/navigation';
import { useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { ProfessionalProfileLanguageEnum } from '../../professionalCodes';
import type { ProfessionalLanguageItem, ProfessionalProfile } from '../../professionalModel';
import {
  ProfileAchievementData,
  ProfileAchievementIconMap,
  ProfileLanguageArrayData,
  ProfileLevelLanguageArrayData,
  ProfileWebsiteImageMap,
} from '../../professionalTables';
import { ProfileItem, ProfileItemPicture, ProfileSection } from '../ProfileSection';
import { ProfileAwardSection } from './ProfileAwardSection';

export const ProfileAchievementSlot = () => (useGetPlyxStatus() ? <ProfileAchievementSection /> : <ProfileAwardSection />);

const ProfileAchievementSection = () => (
  <ProfessionalSection list="achievements" title="Thành tích" noun="thành tích" onAdd={Actions.CUDAchievement}>
    {achievement => {
      const { type = 0, name, received_at } = achievement;
      const icon = ProfileAchievementIconMap[type];
      return (
        icon && (
          <ProfileItem
            key={achievement.id}
            isBrief
            picture={<ProfileItemPicture source={icon} size={40} />}
            title={name}
            details={[ProfileAchievementData[type], received_at]}
            onPress={() => Actions.CUDAchievement({ achievement })}
          />
        )
      );
    }}
  </ProfessionalSection>
);

export const ProfileWebsiteSection = () => (
  <ProfessionalSection
    list="websites"
    title="Trang web cá nhân"
    noun="trang web"
    emptyText="Chưa thông tin trang web cá nhân"
    onAdd={Actions.CUDProfileWebsite}
  >
    {website => {
      const logo = ProfileWebsiteImageMap[website.type ?? 0];
      return (
        logo && (
          <ProfileItem
            key={website.id}
            isCentered
            picture={<ProfileItemPicture source={logo} size={32} />}
            title={website.link}
            titleLines={1}
            onPress={() => Actions.CUDProfileWebsite({ website })}
          />
        )
      );
    }}
  </ProfessionalSection>
);

export const ProfileLanguageSection = () => (
  <ProfessionalSection list="languages" title="Ngoại ngữ" noun="ngoại ngữ" onAdd={Actions.CUDProfileLanguage}>
    {language => {
      const name = languageName(language);
      const level = ProfileLevelLanguageArrayData.find(({ id }) => id === language.level)?.name;
      return (
        name && (
          <ProfileItem
            key={language.id}
            isCentered
            title={name}
            details={[level]}
            onPress={() => Actions.CUDProfileLanguage({ language })}
          />
        )
      );
    }}
  </ProfessionalSection>
);

const languageName = ({ language_id, other_language }: ProfessionalLanguageItem) =>
  language_id === ProfessionalProfileLanguageEnum.OTHER
    ? other_language
    : ProfileLanguageArrayData.find(({ id }) => id === language_id)?.name;

type Lists = Required<Pick<ProfessionalProfile, 'achievements' | 'websites' | 'languages'>>;
type ProfessionalSectionProps<List extends keyof Lists> = {
  list: List;
  title: string;
  noun: string;
  emptyText?: string;
  onAdd: (nothing: object) => void;
  /** Gives nothing for an item of a kind that the app does not know. */
  children: (item: Lists[List][number]) => ReactNode;
};

/** A list of the professional profile: only members of the Plyx edition have one. */
function ProfessionalSection<List extends keyof Lists>({ list, onAdd, children, ...section }: ProfessionalSectionProps<List>) {
  const isPlyx = useAppSelector(state => state.userSeniorState.isPlyx);
  const items: Lists[List][number][] = useAppSelector(state => state.userSeniorState.profile?.professional_profile?.[list]) ?? [];
  if (!isPlyx) return null;
  return (
    <ProfileSection {...section} isEmpty={items.length === 0} onAdd={() => onAdd({})}>
      {items.map(children)}
    </ProfileSection>
  );
}
