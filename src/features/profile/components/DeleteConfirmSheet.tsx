import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';

type DeleteConfirmOptions = { onConfirm?: () => void };
export type DeleteConfirmHandle = { show: (options: DeleteConfirmOptions) => void; hide: () => void };

/** Asks before an item of the profile is deleted. */
export function DeleteConfirmSheet({ title, text, ref }: { title: string; text: string; ref?: Ref<DeleteConfirmHandle> }) {
  const [{ open, onConfirm }, setState] = useState<DeleteConfirmOptions & { open: boolean }>({ open: false });
  const hide = () => setState(({ onConfirm }) => ({ open: false, onConfirm }));
  useImperativeHandle(ref, () => ({ show: ({ onConfirm }) => setState({ open: true, onConfirm }), hide }));
  const confirm = () => {
    // What has been confirmed once is on its way out.
    if (!open || !onConfirm) return;
    onConfirm();
    hide();
  };
  return (
    <Dialog open={open} onClose={hide} label={title} closeButton contentStyle={styles.content}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      <AppText style={styles.text}>{text}</AppText>
      <View style={styles.buttons}>
        <Button title="Huỷ" kind="secondary" size="medium" onPress={hide} style={styles.button} />
        <Button title="Xóa" size="medium" onPress={confirm} style={[styles.button, styles.delete]} textStyle={styles.deleteText} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  title: { paddingHorizontal: 32, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '700' },
  text: { paddingHorizontal: 4, textAlign: 'center', fontSize: 14, lineHeight: 22 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  delete: { borderColor: ColorEnum.red10, backgroundColor: ColorEnum.red10 },
  deleteText: { color: ColorEnum.red50 },
});
