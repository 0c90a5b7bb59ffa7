import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { FieldContext } from '#/UIComponents/Form/fieldContext';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { Input } from '#/UIComponents/Form/Input';
import { SvgIcon } from '#/UIComponents/Icon';

type Props = Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur' | 'editable'> & {
  ref?: Ref<TextInput>;
  label: string;
  required?: boolean;
  error?: string;
  disabled?: boolean;
};

export function EventFormField({ label, required, error, disabled, ...input }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.field}>
      <FormLabel label={label} required={required} />
      <FieldContext value={{ label, required, error }}>
        <Input
          {...input}
          editable={!disabled}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[
            fieldStyles.box,
            styles.input,
            input.multiline && styles.area,
            isFocused && styles.focused,
            error !== undefined && fieldStyles.invalid,
            disabled && fieldStyles.disabled,
          ]}
        />
      </FieldContext>
      {error !== undefined && (
        <View style={styles.error}>
          <SvgIcon name="infoCircleSolid" size={16} color={ColorEnum.red50} />
          <FormError message={error} style={styles.message} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  input: { minHeight: 48, borderRadius: 8 },
  area: { height: 84 },
  focused: { borderColor: ColorEnum.main },
  error: { flexDirection: 'row', gap: 4 },
  message: { flex: 1 },
});
