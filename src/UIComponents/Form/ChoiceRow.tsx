import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Touchable, type TouchableProps } from '../Touchable';
import { VectorIcon } from '../VectorIcon';

export type ChoiceProps = {
  active?: boolean;
  /** A text, or an element that is drawn as it is */
  label?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A mark and its label. The touch area reaches 11 points over the row on both sides, so that one line is easy to hit. */
export function ChoiceRow({ role, active = false, mark, children, style, ...touchable }: ChoiceRowProps) {
  return (
    <View style={style}>
      <Touchable {...touchable} role={role} aria-checked={active} hitSlop={{ left: 12, right: 12 }} style={styles.row}>
        {mark}
        {children != null && <View style={styles.words}>{children}</View>}
      </Touchable>
    </View>
  );
}
type ChoiceRowProps = Omit<TouchableProps, 'children' | 'role'> & {
  role: 'checkbox' | 'radio';
  active?: boolean;
  mark: ReactNode;
  children?: ReactNode;
};

export function ChoiceLabel({ label, fontWeight }: { label: ReactNode; fontWeight: '400' | '600' }) {
  if (typeof label !== 'string') return label;
  return <AppText style={[styles.label, { fontWeight }]}>{label}</AppText>;
}

export function RadioMark({ active = false, color = ColorEnum.neutral30 }: { active?: boolean; color?: string }) {
  return (
    <View style={[styles.mark, styles.ring, { borderColor: active ? ColorEnum.accentPrimary60 : color }]}>
      {active && <View style={styles.dot} />}
    </View>
  );
}

export function TickMark({ active = false }: { active?: boolean }) {
  return (
    <View style={[styles.mark, styles.square, active && styles.ticked]}>
      {active && <VectorIcon kind="solid" name="check" size={12} color={ColorEnum.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -11, paddingVertical: 11 },
  // No `flex: 1`: where the row is as wide as its content, phones leave no room for the words then.
  words: { flexGrow: 1, flexShrink: 1 },
  label: { fontSize: 14, lineHeight: 22, letterSpacing: 0.14, color: ColorEnum.neutral50 },
  mark: { width: 20, height: 20, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  ring: { borderRadius: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: ColorEnum.accentPrimary60 },
  square: { borderRadius: 4, borderColor: ColorEnum.neutral30 },
  ticked: { borderColor: ColorEnum.accentPrimary60, backgroundColor: ColorEnum.accentPrimary60 },
});
