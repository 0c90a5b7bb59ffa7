import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from './AppText';
import { Sheet } from './Sheet';
import { Touchable } from './Touchable';

/** A short list of things to do. The chosen one runs once the sheet is gone, so that it may open a picker or another sheet. */
export function ActionSheet({ open, onClose, onHidden, title, options, cancel = 'Đóng' }: ActionSheetProps) {
  const chosen = useRef<ActionSheetOption>(undefined);
  const finish = () => {
    const option = chosen.current;
    chosen.current = undefined;
    onHidden?.();
    option?.onPress();
  };
  return (
    <Sheet open={open} onClose={onClose} onHidden={finish} label={title} contentStyle={styles.content} style={styles.panel}>
      {title && (
        <AppText style={styles.title} role="heading">
          {title}
        </AppText>
      )}
      {options.map(option => (
        <Touchable
          key={option.title}
          hitSlop={0}
          style={styles.row}
          onPress={() => {
            chosen.current = option;
            onClose();
          }}
        >
          <AppText style={[styles.option, option.destructive && styles.destructive]}>{option.title}</AppText>
        </Touchable>
      ))}
      <View style={styles.gap} />
      <Touchable hitSlop={0} style={styles.last} onPress={onClose}>
        <AppText style={styles.option}>{cancel}</AppText>
      </Touchable>
    </Sheet>
  );
}
export type ActionSheetOption = { title: string; onPress: () => void; destructive?: boolean };
export type ActionSheetProps = {
  open: boolean;
  onClose: () => void;
  onHidden?: () => void;
  title?: string;
  options: ActionSheetOption[];
  cancel?: string;
};

const row = { minHeight: 52, paddingHorizontal: 16, paddingVertical: 8, alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  panel: { backgroundColor: ColorEnum.white },
  content: { paddingHorizontal: 0, paddingTop: 0 },
  title: { padding: 12, textAlign: 'center', fontSize: 15, fontWeight: '600', color: ColorEnum.black },
  row: { ...row, borderTopWidth: 1, borderTopColor: ColorEnum.neutral10 },
  last: row,
  option: { textAlign: 'center', fontSize: 16, lineHeight: 24, color: ColorEnum.gray700 },
  destructive: { color: ColorEnum.danger },
  gap: { height: 8, backgroundColor: ColorEnum.neutral10 },
});
