import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type ScanSuccessSheetProps = { open: boolean; onClose: () => void; onConfirm: () => void };

/** Asks before what was read from a CV replaces the profile. */
export const ScanSuccessSheet = ({ open, onClose, onConfirm }: ScanSuccessSheetProps) => (
  <Dialog open={open} onClose={onClose} closeButton label="Quét hồ sơ thành công" contentStyle={styles.content}>
    <View style={styles.sign}>
      <VectorIcon kind="solid" name="check" size={32} color={ColorEnum.white} />
    </View>
    <AppText role="heading" style={styles.title}>
      Quét hồ sơ thành công
    </AppText>
    <AppText style={styles.text}>
      Thông tin hồ sơ của bạn sẽ được thay thế bằng thông tin từ hồ sơ đã quét, ví dụ: kỹ năng, học vấn, kinh nghiệm,... và không thể hoàn
      tác sau khi bấm Xác nhận
    </AppText>
    <View style={styles.buttons}>
      <Button title="Huỷ" kind="secondary" onPress={onClose} style={styles.button} />
      <Button title="Xác nhận" onPress={onConfirm} style={styles.button} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingTop: 32 },
  sign: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 32, backgroundColor: ColorEnum.main },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
