import { PickerField } from './PickerField';

export type FormOpenModalProps = {
  value?: string | number | null;
  placeholder?: string;
  invalid?: boolean;
  showDropdownIcon?: boolean;
  onPress?: () => void;
};

/** A field that only opens its owner's picker. */
export function FormOpenModal({ showDropdownIcon, ...field }: FormOpenModalProps) {
  return <PickerField {...field} icon={showDropdownIcon ? 'chevron-down' : undefined} />;
}
