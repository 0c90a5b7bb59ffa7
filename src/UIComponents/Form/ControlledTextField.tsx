import { type Ref, useImperativeHandle, useRef } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { VectorIcon } from '../VectorIcon';
import { FormField } from './FormField';
import { fieldStyles } from './fieldStyles';
import { Input } from './Input';

export type ControlledTextFieldProps<Values extends FieldValues, Checked = Values> = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'style'
> & {
  ref?: Ref<{ focus: () => void }>;
  control: Control<Values, unknown, Checked>;
  name: FieldPath<Values>;
  label: string;
  required?: boolean;
  /** "date" adds a calendar mark; the field stays a text field. */
  type?: string;
  /** Fixed text before the input */
  prefix?: string;
};

/** A labelled text field of a form: value, error and focus after a failing submit come from the form. */
export function ControlledTextField<Values extends FieldValues, Checked = Values>({
  ref,
  control,
  name,
  label,
  required,
  type,
  prefix,
  ...input
}: ControlledTextFieldProps<Values, Checked>) {
  const { field, fieldState } = useController({ control, name });
  const inputRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => inputRef.current?.focus() }));
  return (
    <FormField label={label} required={required} error={fieldState.error?.message}>
      <View style={[fieldStyles.box, styles.row, fieldState.invalid && fieldStyles.invalid]}>
        {prefix && <AppText style={styles.prefix}>{prefix}</AppText>}
        <Input
          {...input}
          ref={instance => {
            inputRef.current = instance;
            field.ref(instance);
          }}
          value={String(field.value ?? '')}
          onChangeText={text => {
            field.onChange(text);
            input.onChangeText?.(text);
          }}
          onBlur={event => {
            field.onBlur();
            input.onBlur?.(event);
          }}
          style={fieldStyles.inputInRow}
        />
        {type === 'date' && <VectorIcon kind="regular" name="calendar" size={14} color={ColorEnum.neutral40} />}
      </View>
    </FormField>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  prefix: { fontSize: 14, fontWeight: '400', color: ColorEnum.neutral40 },
});
