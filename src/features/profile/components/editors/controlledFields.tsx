import { useRef, useState } from 'react';
import { type Control, type FieldPathByValue, type FieldValues, useController } from 'react-hook-form';
import { View } from 'react-native';
import { DatePicker } from '#/UIComponents/Form/DatePicker';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { Input } from '#/UIComponents/Form/Input';
import { PickerField } from '#/UIComponents/Form/PickerField';
import { TextInputPressable } from '#/UIComponents/Form/TextInputPressable';
import type { MonthYear } from '../../schemas';
import { monthOf } from './itemForm';
import { type PickerHandle, PositionSearchModal } from './pickers';
import { type SkillOption, type SkillSearchHandle, SkillSearchModal } from './SkillSearchModal';

// Fields of forms that a schema checks.

type FieldProps<Values extends FieldValues, Checked, Value> = {
  control: Control<Values, unknown, Checked>;
  name: FieldPathByValue<Values, Value>;
  label: string;
  required?: boolean;
  placeholder: string;
};

export function MonthYearField<Values extends FieldValues, Checked>({
  control,
  name,
  label,
  required,
  placeholder,
}: FieldProps<Values, Checked, MonthYear>) {
  const { field, fieldState } = useController({ control, name });
  const { month, year }: MonthYear = field.value;
  const [isPicking, setPicking] = useState(false);
  return (
    <View style={{ gap: 4 }}>
      <FormLabel label={label} required={required} />
      <PickerField
        ref={field.ref}
        icon="calendar-day"
        value={month && `${month}/${year}`}
        placeholder={placeholder}
        invalid={fieldState.invalid}
        onPress={() => setPicking(true)}
      />
      <FormError message={fieldState.error?.message} />
      <DatePicker
        open={isPicking}
        mode="month"
        title={label}
        value={monthOf(month, year)}
        onCancel={() => setPicking(false)}
        onConfirm={date => {
          field.onChange({ month: date.getMonth() + 1, year: date.getFullYear() });
          setPicking(false);
        }}
      />
    </View>
  );
}

/** One skill. The picker gives several, of which the latest counts. */
export function SkillPickerField<Values extends FieldValues, Checked>({
  control,
  name,
  label,
  required,
  placeholder,
}: FieldProps<Values, Checked, SkillOption>) {
  const { field, fieldState } = useController({ control, name });
  const skill: SkillOption = field.value;
  const picker = useRef<SkillSearchHandle>(null);
  const open = () =>
    picker.current?.show({
      selectedItems: skill.name ? [skill] : [],
      onSelect: ([chosen = { name: '' }]) => field.onChange(chosen),
    });
  return (
    <View style={{ gap: 4 }}>
      <FormLabel label={label} required={required} />
      <TextInputPressable ref={field.ref} value={skill.name} placeholder={placeholder} invalid={fieldState.invalid} onPress={open} />
      <FormError message={fieldState.error?.message} />
      <SkillSearchModal ref={picker} />
    </View>
  );
}

/** A position by its name alone. */
export function PositionPickerField<Values extends FieldValues, Checked>({
  control,
  name,
  label,
  required,
  placeholder,
}: FieldProps<Values, Checked, string>) {
  const { field, fieldState } = useController({ control, name });
  const picker = useRef<PickerHandle>(null);
  const open = () => picker.current?.show({ onSelect: position => field.onChange(position.name) });
  return (
    <View style={{ gap: 4 }}>
      <FormLabel label={label} required={required} />
      <TextInputPressable ref={field.ref} value={field.value} placeholder={placeholder} invalid={fieldState.invalid} onPress={open} />
      <FormError message={fieldState.error?.message} />
      <PositionSearchModal ref={picker} />
    </View>
  );
}

export function ControlledTextArea<Values extends FieldValues, Checked>({
  control,
  name,
  label,
  required,
  placeholder,
  numberOfLines,
  height,
}: FieldProps<Values, Checked, string> & { numberOfLines?: number; height?: number }) {
  const { field, fieldState } = useController({ control, name });
  return (
    <View style={{ gap: 4 }}>
      <FormLabel label={label} required={required} />
      <Input
        ref={field.ref}
        multiline
        numberOfLines={numberOfLines}
        placeholder={placeholder}
        value={field.value}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        style={[fieldStyles.box, { height }, fieldState.invalid && fieldStyles.invalid]}
      />
      <FormError message={fieldState.error?.message} />
    </View>
  );
}
