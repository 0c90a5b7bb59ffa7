import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { FormError } from './FormError';
import { FieldContext } from './fieldContext';
import { Input } from './Input';
import { messageOf } from './rules';
import { useValidatedText } from './useValidatedText';
import type { ValidatedHandle } from './validateFields';

export type ValidatedFieldProps = Omit<TextInputProps, 'value' | 'style' | 'onChangeText'> & {
  ref?: Ref<ValidatedHandle>;
  field?: string;
  label: string;
  require?: boolean;
  validateRule?: readonly string[];
  /** A test of the form's own, in place of rules: gives a message or an empty text. */
  check?: (text: string) => string;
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
  check = text => messageOf(text, field, validateRule),
  showError = false,
  onTextChange,
  defaultValue,
  inputStyle,
  ...input
}: ValidatedFieldProps) {
  const {
    text,
    isTyped,
    setText,
    error,
    validate,
    input: inputRef,
    focus,
  } = useValidatedText(defaultValue, value => (require && !value.trim() ? 'Không được để trống trường thông tin này' : check(value)));
  useImperativeHandle(ref, () => ({ validate, focus }));

  const reportDefault = useEffectEvent((value?: string) => {
    if (value && !isTyped) onTextChange?.(value);
  });
  useEffect(() => reportDefault(defaultValue), [defaultValue]);

  return (
    <View style={styles.field}>
      <AppText style={styles.label}>
        {label}
        {require && <AppText style={styles.star}> *</AppText>}
      </AppText>
      <FieldContext value={{ label, required: require, error }}>
        <Input
          placeholderTextColor={ColorEnum.gray400}
          {...input}
          ref={inputRef}
          value={text}
          onChangeText={value => {
            setText(value);
            if (showError) validate(value);
            onTextChange?.(value);
          }}
          style={[styles.input, input.multiline && styles.multiline, inputStyle, error !== '' && { borderColor: ColorEnum.danger }]}
        />
      </FieldContext>
      <FormError message={error} style={styles.error} />
    </View>
  );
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
  },
  multiline: { paddingVertical: 12 },
  error: { marginTop: 4, fontWeight: '500', color: ColorEnum.danger },
});
