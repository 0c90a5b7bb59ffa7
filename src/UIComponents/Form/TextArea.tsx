import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { fieldStyles } from './fieldStyles';

export type TextAreaProps = Omit<TextInputProps, 'style' | 'multiline'> & { ref?: Ref<TextInput>; invalid?: boolean };

export function TextArea({ ref, invalid, ...input }: TextAreaProps) {
  return (
    <TextInput
      aria-label={input.placeholder}
      placeholderTextColor={ColorEnum.neutral30}
      selectionColor={ColorEnum.main}
      {...input}
      ref={ref}
      multiline
      style={[fieldStyles.box, fieldStyles.input, { minHeight: 100, textAlignVertical: 'top' }, invalid && fieldStyles.invalid]}
    />
  );
}
