import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Dialog } from '#/UIComponents/Dialog';
import { Input } from '#/UIComponents/Form/Input';
import { RoundButton } from '#/UIComponents/RoundButton';

/** Tells that a CV needs a verified e-mail address. */
export function VerifyEmailModal({ show, onClose, onSendEmail }: VerifyEmailModalProps) {
  const send = () => {
    onClose();
    onSendEmail?.();
  };
  return (
    <Dialog open={show} onClose={onClose} label="Xác thực email" contentStyle={styles.box}>
      <View style={styles.head}>
        <View style={styles.side} />
        <AppText role="heading" style={styles.title}>
          Xác thực email
        </AppText>
        <CloseButton onPress={onClose} />
      </View>
      <AppText style={styles.text}>
        Bạn cần xác thực email, chúng tôi sẽ gửi mã xác thực vào email của bạn, hãy kiểm tra và làm theo hướng dẫn.
      </AppText>
      <View style={styles.row}>
        <AppText style={styles.label}>Địa chỉ email:</AppText>
        <Input
          placeholder="Email nhận mã kích hoạt"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          style={styles.field}
        />
      </View>
      <RoundButton title="Gửi email" backgroundColor={ColorEnum.main} onPress={send} style={styles.send} />
    </Dialog>
  );
}
type VerifyEmailModalProps = { show: boolean; onClose: () => void; onSendEmail?: () => void };

const styles = StyleSheet.create({
  box: { gap: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral20,
  },
  side: { width: 32 },
  title: { flex: 1, textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: ColorEnum.main },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  label: { fontSize: 14, lineHeight: 22, fontWeight: 'bold' },
  field: { flexGrow: 1, minWidth: 180, borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral20 },
  send: { width: 120, minHeight: 36 },
});
