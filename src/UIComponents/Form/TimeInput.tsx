import { useState } from 'react';
import { DatePicker, type DatePickerProps } from './DatePicker';
import { PickerField } from './PickerField';

export type TimeInputProps = {
  /** What screen readers call it, where several share a field */
  label?: string;
  /** The chosen date as the owner writes it */
  value?: string | null;
  placeholder?: string;
  /** Where the picker starts; today without it */
  defaultDate?: Date | null;
  mode?: DatePickerProps['mode'];
  invalid?: boolean;
  onSelect?: (date: Date) => void;
};

/** A date field with its picker. */
export function TimeInput({ label, value, placeholder, defaultDate, mode, invalid, onSelect }: TimeInputProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <PickerField
        label={label}
        value={value}
        placeholder={placeholder}
        invalid={invalid}
        icon="calendar-day"
        onPress={() => setOpen(true)}
      />
      <DatePicker
        open={open}
        mode={mode}
        value={defaultDate}
        title={placeholder}
        onCancel={() => setOpen(false)}
        onConfirm={date => {
          onSelect?.(date);
          setOpen(false);
        }}
      />
    </>
  );
}
