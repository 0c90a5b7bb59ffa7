import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { fieldStyles } from './fieldStyles';
import { PickerField } from './PickerField';

export type TextInputPressableProps = {
  /** Give it the `ref` of a form field, and a failing submit goes to it. */
  ref?: Ref<View>;
  value?: string | number | null;
  placeholder?: string;
  invalid?: boolean;
  /** Only looks disabled: presses still arrive. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** The look of a text field for a value that is chosen in a picker. */
export function TextInputPressable({ value, disabled, placeholder, containerStyle, ...field }: TextInputPressableProps) {
  return (
    <PickerField
      {...field}
      value={disabled ? undefined : value}
      placeholder={disabled && value ? String(value) : placeholder}
      style={[disabled && fieldStyles.disabled, containerStyle]}
    />
  );
}
