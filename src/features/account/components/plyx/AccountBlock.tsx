import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';

/** A titled card of rows, as the members' account tab consists of. */
export const AccountBlock = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    <View style={styles.card}>{children}</View>
  </View>
);

type IconKind = 'regular' | 'solid';
export type AccountRowProps = {
  icon?: VectorIconName<IconKind>;
  iconKind?: IconKind;
  title: string;
  /** Without it the row is no button: what stands at its end may be one. */
  onPress?: () => void;
  /** For a row that opens and closes others. */
  isOpen?: boolean;
  /** At the end of the row */
  children?: ReactNode;
};

export function AccountRow({ icon, iconKind = 'regular', title, onPress, isOpen, children }: AccountRowProps) {
  const content = (
    <>
      {icon && <VectorIcon kind={iconKind} name={icon} size={20} color={ColorEnum.gray700} />}
      <AppText style={styles.label}>{title}</AppText>
      {children}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable aria-expanded={isOpen} hitSlop={0} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

export const RowArrow = ({ name = 'chevron-right' }: { name?: 'chevron-right' | 'chevron-down' | 'arrow-right' }) => (
  <VectorIcon kind="regular" name={name} size={16} color={ColorEnum.gray400} />
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  card: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.white },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: ColorEnum.neutral10,
  },
  label: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
});
