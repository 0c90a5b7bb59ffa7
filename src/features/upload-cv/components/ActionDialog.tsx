import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Dialog } from '#/UIComponents/Dialog';

/** What the dialogs over an action sheet have in common. The sheet has darkened the screen already. */
export const ActionDialog = ({ open, onClose, title, children }: ActionDialogProps) => (
  <Dialog open={open} onClose={onClose} label={title} backdropOpacity={0} closeButton contentStyle={styles.content}>
    <AppText style={styles.title} role="heading">
      {title}
    </AppText>
    {children}
  </Dialog>
);
type ActionDialogProps = { open: boolean; onClose: () => void; title: string; children: ReactNode };

export const DialogText = ({ children }: { children: ReactNode }) => <AppText style={styles.text}>{children}</AppText>;
export const DialogName = ({ children }: { children: ReactNode }) => <AppText style={styles.name}>{children}</AppText>;

type DialogButtonsProps = { action: string; onPress: () => void; onCancel: () => void; isDangerous?: boolean };

export const DialogButtons = ({ action, onPress, onCancel, isDangerous }: DialogButtonsProps) => (
  <View style={styles.buttons}>
    <Button title="Huỷ" kind="secondary" size="medium" onPress={onCancel} style={styles.button} />
    <Button
      title={action}
      size="medium"
      onPress={onPress}
      style={[styles.button, isDangerous && styles.danger]}
      textStyle={isDangerous && styles.dangerText}
    />
  </View>
);

const text = { fontSize: 14, lineHeight: 22, color: ColorEnum.gray600 } as const;
const styles = StyleSheet.create({
  content: { gap: 16 },
  title: { minHeight: 24, paddingHorizontal: 36, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { ...text, textAlign: 'center', fontWeight: '400' },
  name: { ...text, fontWeight: '600', color: ColorEnum.gray700 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  danger: { backgroundColor: ColorEnum.red10, borderColor: ColorEnum.red10 },
  dangerText: { color: ColorEnum.red50 },
});
