import { useState } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormInput, FormInputEye, type FormInputProps } from '#/UIComponents/Form/FormInput';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { FieldContext } from '#/UIComponents/Form/fieldContext';

type Props<Values extends FieldValues, Checked> = Omit<FormInputProps, 'ref' | 'value' | 'defaultValue'> & {
  control: Control<Values, unknown, Checked>;
  name: FieldPath<Values>;
  label?: string;
  required?: boolean;
  /** Hidden until its eye is pressed */
  isPassword?: boolean;
};

/** A field of an account form with its label and what is wrong with it. */
export function FormField<Values extends FieldValues, Checked = Values>({
  control,
  name,
  label,
  required,
  isPassword,
  containerStyle,
  inputStyle,
  onChangeText,
  ...others
}: Props<Values, Checked>) {
  const { field, fieldState } = useController({ control, name });
  const [isVisible, setVisible] = useState(false);
  const input: FormInputProps = {
    autoCapitalize: 'none',
    autoCorrect: false,
    spellCheck: false,
    ...others,
    ref: field.ref,
    value: field.value,
    onChangeText: (text: string) => {
      field.onChange(text);
      onChangeText?.(text);
    },
    onBlur: field.onBlur,
    invalid: fieldState.invalid,
    inputStyle: [styles.input, inputStyle],
  };
  return (
    <View style={[styles.field, containerStyle]}>
      {label && <FormLabel label={label} required={required} />}
      <FieldContext value={{ label, required, error: fieldState.error?.message }}>
        {isPassword ? <FormInputEye {...input} visible={isVisible} onPressEye={() => setVisible(!isVisible)} /> : <FormInput {...input} />}
      </FieldContext>
      <FormError message={fieldState.error?.message} style={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  input: { minHeight: 48, borderRadius: 12 },
  error: { color: '#EA2027' },
});
