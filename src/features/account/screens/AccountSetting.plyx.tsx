import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CandidateBadgesSection } from '#/features/plyx/components/badges/CandidateBadgesSection';
import { PlyxSatisfactionSurveyCard } from '#/features/plyx/components/PlyxSatisfactionSurveyCard';
import { ProfileCompletionCard } from '#/features/profile/components/completion/ProfileCompletionCard';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { ColorEnum } from '#/services/colors';
import type { ScreenProps } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { AccountFooter } from '../components/plyx/AccountFooter';
import { FindingJobManagement } from '../components/plyx/FindingJobManagement';
import { GeneralSettingsSection } from '../components/plyx/GeneralSettingsSection';
import { JobInfoSection } from '../components/plyx/JobInfoSection';
import { PlyxAccountHeader } from '../components/plyx/PlyxAccountHeader';

/** The account tab of the Plyx edition: the professional profile comes first. */
export function AccountSettingPlyx({ turnOnFindJobSuccess, showModalAllowNotification }: ScreenProps<'AccountSettings'>) {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  useEffect(() => {
    dispatch(userSeniorActions.getProfile());
    dispatch(userSeniorActions.getCompleteProfile());
  }, [dispatch]);
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.page}>
      {isInFront && <StatusBar style="light" />}
      <PlyxAccountHeader />
      <View style={styles.column}>
        <ProfileCompletionCard containerStyle={styles.completion} />
        <CandidateBadgesSection />
        <FindingJobManagement hasTurnedOn={turnOnFindJobSuccess} needsNotifications={showModalAllowNotification} />
        <PlyxSatisfactionSurveyCard />
        <JobInfoSection />
        <GeneralSettingsSection />
        <AccountFooter />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  column: { gap: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 48 },
  completion: { marginTop: 0 },
});
