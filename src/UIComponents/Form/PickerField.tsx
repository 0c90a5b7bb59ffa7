import { type Ref, use } from 'react';
import { Keyboard, type View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Touchable, type TouchableProps } from '../Touchable';
import { VectorIcon } from '../VectorIcon';
import { FieldContext, hintOf } from './fieldContext';
import { fieldStyles } from './fieldStyles';

export type PickerFieldProps = Omit<TouchableProps, 'children' | 'onPress'> & {
  ref?: Ref<View>;
  /** What screen readers hear before the value; without one it is that of the field around it. */
  label?: string;
  value?: string | number | null;
  placeholder?: string;
  invalid?: boolean;
  icon?: 'chevron-down' | 'calendar-day';
  iconSize?: number;
  iconColor?: string;
  onPress?: () => void;
};

/** Looks like a text field and opens the owner's picker. An empty value and 0 show the placeholder. */
export function PickerField({
  label,
  value,
  placeholder,
  invalid,
  icon,
  iconSize = 14,
  iconColor,
  style,
  onPress,
  ...touchable
}: PickerFieldProps) {
  const field = use(FieldContext);
  return (
    <Touchable
      aria-label={[...new Set([label ?? field.label ?? placeholder, value || placeholder])].filter(Boolean).join(', ')}
      accessibilityHint={hintOf(field)}
      hitSlop={2}
      {...touchable}
      onPress={() => {
        Keyboard.dismiss();
        onPress?.();
      }}
      style={[fieldStyles.box, fieldStyles.row, invalid && fieldStyles.invalid, style]}
    >
      <AppText numberOfLines={1} style={[fieldStyles.fill, value ? fieldStyles.value : fieldStyles.placeholder]}>
        {value || placeholder}
      </AppText>
      {icon && <VectorIcon kind="regular" name={icon} size={iconSize} color={iconColor ?? ColorEnum.neutral40} />}
    </Touchable>
  );
}
