import { StyleSheet, View } from 'react-native';
import { css } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { Sheet } from '#/UIComponents/Sheet';
import { ModalMenuItem, type ModalMenuItemProps } from './ModalMenuItem';

export type MenuEntry = Omit<ModalMenuItemProps, 'radius'>;
type MenuSheetProps = {
  open: boolean;
  onClose: () => void;
  title?: string;
  /** Rows that belong together touch each other. */
  groups: MenuEntry[][];
  /** Out of sight, but still open beneath a dialog of its own. */
  isFaded?: boolean;
};

/** A document's actions. */
export const MenuSheet = ({ open, onClose, title, groups, isFaded }: MenuSheetProps) => (
  <Sheet open={open} onClose={onClose} title={title || ' '} contentStyle={styles.ground} style={isFaded ? fading.out : fading.in}>
    {groups
      .filter(rows => rows.length > 0)
      .map(rows => (
        <View key={rows[0].text} style={styles.group}>
          {rows.map((row, index) => (
            <ModalMenuItem key={row.text} {...row} radius={place(index === 0, index === rows.length - 1)} />
          ))}
        </View>
      ))}
  </Sheet>
);

const place = (isFirst: boolean, isLast: boolean) => {
  if (isFirst) return isLast ? 'all' : 'top';
  return isLast ? 'bottom' : 'none';
};

const transition = { transitionProperty: 'opacity', transitionDuration: 300 } as const;
const fading = css.create({ in: { opacity: 1, ...transition }, out: { opacity: 0, ...transition } });
const styles = StyleSheet.create({
  ground: { gap: 12, backgroundColor: ColorEnum.neutral10 },
  group: { gap: 1 },
});
