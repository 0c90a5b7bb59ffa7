import { useRef, useState } from 'react';
import { type Control, type FieldPathByValue, type FieldValues, useController } from 'react-hook-form';
import { DatePicker } from '#/UIComponents/Form/DatePicker';
import { FormField } from '#/UIComponents/Form/FormField';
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
    <FormField label={label} required={required} error={fieldState.error?.message}>
      <PickerField
        ref={field.ref}
        icon="calendar-day"
        value={month && `${month}/${year}`}
        placeholder={placeholder}
        invalid={fieldState.invalid}
        onPress={() => setPicking(true)}
      />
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
    </FormField>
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
    <FormField label={label} required={required} error={fieldState.error?.message}>
      <TextInputPressable ref={field.ref} value={skill.name} placeholder={placeholder} invalid={fieldState.invalid} onPress={open} />
      <SkillSearchModal ref={picker} />
    </FormField>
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
    <FormField label={label} required={required} error={fieldState.error?.message}>
      <TextInputPressable ref={field.ref} value={field.value} placeholder={placeholder} invalid={fieldState.invalid} onPress={open} />
      <PositionSearchModal ref={picker} />
    </FormField>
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
    <FormField label={label} required={required} error={fieldState.error?.message}>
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
    </FormField>
  );
}
