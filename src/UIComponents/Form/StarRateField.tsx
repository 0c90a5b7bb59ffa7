import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Star } from '../Stars';
import { Touchable } from '../Touchable';
import { FormField } from './FormField';

/** A form's field for one to five stars. A rating can be changed, not taken back. */
export function StarRateField<Values extends FieldValues, Checked = Values>({
  control,
  name,
  label,
  required,
  maxLength = 5,
}: StarRateFieldProps<Values, Checked>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <FormField label={label} required={required} error={fieldState.error?.message}>
      <View role="radiogroup" aria-label={label} style={styles.stars}>
        {Array.from({ length: maxLength }, (_, place) => place + 1).map(count => (
          <Touchable
            key={count}
            role="radio"
            aria-label={`${count} sao`}
            aria-checked={Number(field.value) === count}
            hitSlop={6}
            onPress={() => field.onChange(count)}
            style={styles.star}
          >
            <Star isFilled={count <= Number(field.value)} size={25} />
          </Touchable>
        ))}
      </View>
    </FormField>
  );
}
type StarRateFieldProps<Values extends FieldValues, Checked> = {
  control: Control<Values, unknown, Checked>;
  name: FieldPath<Values>;
  label: string;
  required?: boolean;
  /** How many stars there are */
  maxLength?: number;
};

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', gap: 12 },
  star: { width: 40, height: 40, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
