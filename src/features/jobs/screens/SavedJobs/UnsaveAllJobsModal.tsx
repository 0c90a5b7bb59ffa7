import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';

type UnsaveAllJobsModalProps = { open: boolean; onClose: () => void; onConfirm: () => void };

export function UnsaveAllJobsModal({ open, onClose, onConfirm }: UnsaveAllJobsModalProps) {
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <Dialog open={open} onClose={onClose} closeButton label="Bỏ theo dõi tất cả việc làm">
      <AppText style={styles.title} role="heading">
        Bỏ theo dõi tất cả việc làm
      </AppText>
      <AppText style={styles.text}>Bạn có chắc chắn muốn bỏ lưu tất cả việc làm?</AppText>
      <View style={styles.buttons}>
        <Button title="Huỷ" kind="secondary" onPress={onClose} style={styles.button} />
        <Button title="Bỏ lưu" kind="secondary" onPress={confirm} style={[styles.button, styles.danger]} textStyle={styles.dangerText} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { paddingRight: 40, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 16, fontSize: 14, lineHeight: 22, fontWeight: '400' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
  danger: { borderColor: ColorEnum.semanticRed10, backgroundColor: ColorEnum.semanticRed10 },
  dangerText: { color: ColorEnum.semanticRed50 },
});
