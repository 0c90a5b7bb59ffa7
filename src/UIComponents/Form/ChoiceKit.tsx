import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { RadioMark } from './ChoiceRow';
import { PickerField } from './PickerField';

export type RadioBlockProps = {
  label: string;
  active?: boolean;
  onPress?: () => void;
  radioLabelTextStyle?: StyleProp<TextStyle>;
  /** Drawn under the label; may take presses itself */
  children?: ReactNode;
};

/** One choice as a card, with room for its details. */
function RadioBlock({ label, active = false, onPress, radioLabelTextStyle, children }: RadioBlockProps) {
  return (
    <Touchable accessible={false} role="none" tabIndex={-1} hitSlop={0} onPress={onPress} style={[styles.card, active && styles.active]}>
      <Touchable role="radio" aria-checked={active} onPress={onPress} style={styles.row}>
        <RadioMark active={active} color={ColorEnum.gray400} />
        <AppText style={[styles.label, radioLabelTextStyle]}>{label}</AppText>
      </Touchable>
      {children && <View>{children}</View>}
    </Touchable>
  );
}

export type SingleDropdownProps = { value?: string | null; placeholder?: string; onPress?: () => void };

function SingleDropdown(props: SingleDropdownProps) {
  return <PickerField {...props} activeOpacity={0.9} icon="chevron-down" iconSize={16} iconColor={ColorEnum.neutral30} />;
}

export const ChoiceKit = { RadioBlock, SingleDropdown };

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: ColorEnum.neutral20, backgroundColor: ColorEnum.white },
  active: { borderColor: ColorEnum.green500 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1, fontSize: 16, fontWeight: '600', letterSpacing: -0.16, color: ColorEnum.neutral50 },
});
