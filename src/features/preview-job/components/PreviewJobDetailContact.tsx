import { StyleSheet, View } from 'react-native';
import { JobBlock } from '#/features/jobs/components/JobBlocks';
import { EmployerAvatar } from '#/features/linkra/components/EmployerAvatar';
import { useEmployerOnline } from '#/features/linkra/hooks/useEmployerOnline';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { useGetDataPreviewJobDetail } from '../hooks/PreviewJobDetailContext';

/** Who answers for the job, for members in Plyx mode. */
export function PreviewJobDetailContact() {
  const { jobDetailInfo: job } = useGetDataPreviewJobDetail();
  const isMember = useGetPlyxStatus();
  const signedIn = useAppSelector(isSignedIn);
  const isShown = signedIn && isMember;
  const employerId = job?.employer?.id;
  const isOnline = useEmployerOnline(isShown ? employerId : undefined);
  if (!isShown || !job) return null;
  const open = () => {
    trackingEvent(gaEvents.PLYX_USER_VIEW_TAPROFILE_FROM_JOBDETAIL);
    Actions.EmployerProfile({ employerID: employerId, showAction: true });
  };
  return (
    <JobBlock title="Thông tin liên hệ">
      <Touchable role="link" hitSlop={4} onPress={open} style={styles.row}>
        <EmployerAvatar size={48} avatar={job.employer?.logo_url} companyLogo={job.company?.logo_url} isOnline={isOnline} />
        <View style={styles.fill}>
          <AppText style={styles.name} numberOfLines={1}>
            {job.employer?.name}
          </AppText>
          <AppText style={styles.position} numberOfLines={1}>
            {job.employer?.position_label}
          </AppText>
        </View>
      </Touchable>
    </JobBlock>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  position: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
});
