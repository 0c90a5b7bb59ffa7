import { StyleSheet, View } from 'react-native';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';

/** Only accounts with a verified e-mail may apply. */
export function VerifyAccountModal({ open, onClose }: { open: boolean; onClose: () => void }) {
  const verify = () => {
    onClose();
    setTimeout(Actions.VerifyEmail, 500);
  };
  return (
    <Dialog open={open} onClose={onClose} closeButton label="Xác thực tài khoản">
      <AppText style={styles.title} role="heading">
        Xác thực tài khoản
      </AppText>
      <AppText style={styles.text}>Bạn vui lòng xác thực tài khoản để sử dụng tính năng ứng tuyển.</AppText>
      <View style={styles.buttons}>
        <Button title="Để sau" kind="secondary" size="medium" onPress={onClose} style={styles.button} />
        <Button title="Xác thực ngay" size="medium" onPress={verify} style={styles.button} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { paddingRight: 40, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 16, fontSize: 14, lineHeight: 22, fontWeight: '400' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1, paddingHorizontal: 8 },
});
