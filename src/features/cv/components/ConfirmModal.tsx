import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Dialog } from '#/UIComponents/Dialog';

/** Asks before something is lost. The owner hides it. */
export function ConfirmModal({ visible, title, message, cancelText, okText, onClose, onOk, ...colors }: ConfirmModalProps) {
  const { cancelButtonColor: grey = ColorEnum.neutral10, cancelButtonTextColor: ink = ColorEnum.gray700 } = colors;
  const { okButtonColor: pale = ColorEnum.red10, okButtonTextColor: red = ColorEnum.red50 } = colors;
  return (
    <Dialog open={visible} onClose={onClose} label={title} contentStyle={styles.box}>
      <View style={styles.head}>
        <View style={styles.side} />
        <AppText style={styles.title} role="heading">
          {title}
        </AppText>
        <CloseButton onPress={onClose} />
      </View>
      <AppText style={styles.message}>{message}</AppText>
      <View style={styles.buttons}>
        <Button
          title={cancelText}
          size="medium"
          onPress={onClose}
          style={[styles.button, { backgroundColor: grey, borderColor: grey }]}
          textStyle={{ color: ink }}
        />
        <Button
          title={okText}
          size="medium"
          onPress={onOk}
          style={[styles.button, { backgroundColor: pale, borderColor: pale }]}
          textStyle={{ color: red }}
        />
      </View>
    </Dialog>
  );
}
type ConfirmModalProps = {
  visible: boolean;
  title: string;
  message: string;
  cancelText: string;
  okText: string;
  onClose: () => void;
  onOk: () => void;
  cancelButtonColor?: string;
  cancelButtonTextColor?: string;
  okButtonColor?: string;
  okButtonTextColor?: string;
};

const styles = StyleSheet.create({
  box: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  side: { width: 32 },
  title: { flex: 1, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  message: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 8 },
});
