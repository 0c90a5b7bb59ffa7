import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';
import { EdgeBox, EdgeBoxLink } from '../analysis/EdgeBox';

// What the user can do to get a better comparison.

export function BoxUpdateSalary() {
  const signedIn = useAppSelector(isSignedIn);
  const { levelCompetitionJob: record } = useGetDataJobDetail();
  if (!signedIn || record?.user_salary) return null;
  return (
    <EdgeBox tone="plain" icon="infoCircle" text="Bạn chưa cập nhật mức lương mong muốn">
      <EdgeBoxLink title="Cập nhật mức lương" onPress={() => Actions.Account()} />
    </EdgeBox>
  );
}

export const BoxUpdateInfo = () => (
  <EdgeBox tone="info" icon="infoCircle" text="Cập nhật lại hồ sơ nếu bạn cần thay đổi thông tin nhé!">
    <EdgeBoxLink title="Cập nhật hồ sơ" onPress={() => Actions.CreateCV()} />
  </EdgeBox>
);

export function BoxViewAppliedJobs() {
  const signedIn = useAppSelector(isSignedIn);
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <View style={styles.round}>
          <SvgIcon name="question" size={16} color={ColorEnum.white} />
        </View>
        <AppText style={styles.text}>
          Bạn có thể xem lại thông tin hoặc theo dõi mức độ cạnh tranh của các công việc khác mà bạn đã ứng tuyển.
        </AppText>
      </View>
      <Button
        title="Xem việc làm đã ứng tuyển"
        kind="secondary"
        size="medium"
        onPress={() => (signedIn ? Actions.AppliedJobs() : Actions.AuthScreen())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: '#00B14F66', backgroundColor: '#10182080' },
  row: { flexDirection: 'row', gap: 8 },
  round: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: '#FFFFFF26' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.white },
});
