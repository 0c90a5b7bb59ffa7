import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';

export type TextAreaProps = Omit<TextInputProps, 'style' | 'multiline'> & { ref?: Ref<TextInput>; invalid?: boolean };

export function TextArea({ invalid, ...input }: TextAreaProps) {
  return <Input {...input} multiline style={[fieldStyles.box, { minHeight: 100 }, invalid && fieldStyles.invalid]} />;
}
