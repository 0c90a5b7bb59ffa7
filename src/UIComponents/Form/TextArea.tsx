import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';

export type TextAreaProps = Omit<TextInputProps, 'style' | 'multiline'> & {
  ref?: Ref<TextInput>;
  invalid?: boolean;
  minHeight?: number;
};

export function TextArea({ invalid, minHeight = 100, ...input }: TextAreaProps) {
  return <Input {...input} multiline style={[fieldStyles.box, { minHeight }, invalid && fieldStyles.invalid]} />;
}
