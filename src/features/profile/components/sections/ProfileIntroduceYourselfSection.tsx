import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { ProfileSection } from '../ProfileSection';

export function ProfileIntroduceYourselfSection() {
  const description = useAppSelector(state => state.profileState.profileOnlineInfo.profile?.description);
  return (
    <ProfileSection
      title="Giới thiệu bản thân"
      noun="giới thiệu bản thân"
      icon="pen"
      isEmpty={!description}
      onAdd={Actions.UpdateIntroduceYourSelf}
    >
      <AppText style={{ fontSize: 14, lineHeight: 22, fontWeight: '400' }}>{description}</AppText>
    </ProfileSection>
  );
}
