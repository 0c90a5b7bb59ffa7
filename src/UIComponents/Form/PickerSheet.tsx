import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { AppText } from '../AppText';
import { Sheet } from '../Sheet';
import { Touchable } from '../Touchable';

/** The sheet of all wheels: a head with its buttons, the wheels side by side below. */
export function PickerSheet({ open, title, cancelText, confirmText, duration, onCancel, onConfirm, children }: PickerSheetProps) {
  return (
    <Sheet
      open={open}
      onClose={onCancel}
      label={title}
      duration={duration}
      scroll={false}
      header={
        <View style={styles.head}>
          {cancelText && (
            <Touchable onPress={onCancel} style={styles.button}>
              <AppText style={styles.action}>{cancelText}</AppText>
            </Touchable>
          )}
          <AppText role="heading" numberOfLines={2} style={[styles.title, cancelText ? { textAlign: 'center' } : null]}>
            {title}
          </AppText>
          <Touchable onPress={onConfirm} style={[styles.button, { alignItems: 'flex-end' }]}>
            <AppText style={[styles.action, { color: ColorEnum.main }]}>{confirmText}</AppText>
          </Touchable>
        </View>
      }
    >
      <View style={styles.wheels}>{children}</View>
    </Sheet>
  );
}
type PickerSheetProps = {
  open: boolean;
  title?: string;
  /** Without it only the backdrop cancels. */
  cancelText?: string;
  confirmText: string;
  duration?: number;
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingHorizontal: 16 },
  title: { flex: 1, fontSize: moderateScale(16), fontWeight: '600' },
  button: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  action: { fontSize: moderateScale(16), fontWeight: '600', color: ColorEnum.gray500 },
  wheels: { flexDirection: 'row' },
});
