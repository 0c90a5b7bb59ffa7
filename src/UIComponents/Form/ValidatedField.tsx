import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { FormError } from './FormError';
import { fieldStyles } from './fieldStyles';
import { getErrorMessage, validator } from './rules';
import { useFieldText } from './useFieldText';
import type { ValidatedHandle } from './validateFields';

export type ValidatedFieldProps = Omit<TextInputProps, 'value' | 'style' | 'onChangeText'> & {
  ref?: Ref<ValidatedHandle>;
  field?: string;
  label: string;
  require?: boolean;
  validateRule?: readonly string[];
  /** Checks the text at every change, not only when the form asks. */
  showError?: boolean;
  /** Also gets a `defaultValue` that is not empty. */
  onTextChange?: (text: string) => void;
  inputStyle?: StyleProp<TextStyle>;
};

/** A text field with its label above and its error below. */
export function ValidatedField({
  ref,
  field = '',
  label,
  require = false,
  validateRule,
  showError = false,
  onTextChange,
  defaultValue,
  inputStyle,
  ...input
}: ValidatedFieldProps) {
  const { text, isTyped, setText } = useFieldText(defaultValue);
  const [error, setError] = useState('');
  const inputRef = useRef<TextInput>(null);

  const reportDefault = useEffectEvent((value?: string) => {
    if (value && !isTyped) onTextChange?.(value);
  });
  useEffect(() => reportDefault(defaultValue), [defaultValue]);

  const validate = (value = text) => {
    const message = messageOf(value, field, require, validateRule);
    setError(message ?? '');
    return message;
  };
  useImperativeHandle(ref, () => ({ validate, focus: () => inputRef.current?.focus() }));

  return (
    <View style={styles.field}>
      <AppText style={styles.label}>
        {label}
        {require && <AppText style={styles.star}> *</AppText>}
      </AppText>
      <TextInput
        aria-label={label}
        accessibilityHint={error || undefined}
        placeholderTextColor={ColorEnum.gray400}
        selectionColor={ColorEnum.main}
        {...input}
        ref={inputRef}
        value={text}
        onChangeText={value => {
          setText(value);
          if (showError) validate(value);
          onTextChange?.(value);
        }}
        style={[
          fieldStyles.input,
          styles.input,
          input.multiline && styles.multiline,
          inputStyle,
          error !== '' && { borderColor: ColorEnum.danger },
        ]}
      />
      <FormError message={error} style={styles.error} />
    </View>
  );
}

function messageOf(text: string, field: string, require: boolean, rules?: readonly string[]) {
  if (require && !text.trim()) return 'Không được để trống trường thông tin này';
  const result = validator(field, rules, text);
  return result.status ? undefined : getErrorMessage(result.error);
}

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  star: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.danger },
  input: {
    minHeight: 48,
    marginTop: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorEnum.gray200,
    color: ColorEnum.secondary,
    textAlignVertical: 'center',
  },
  multiline: { paddingVertical: 12, textAlignVertical: 'top' },
  error: { marginTop: 4, fontWeight: '500', color: ColorEnum.danger },
});
