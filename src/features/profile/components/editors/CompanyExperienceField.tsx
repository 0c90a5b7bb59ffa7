import { type Ref, useImperativeHandle, useRef } from 'react';
import { type Control, type FieldPathByValue, type FieldValues, useController } from 'react-hook-form';
import { useAppSelector } from '#/services/store/hooks';
import { FormField } from '#/UIComponents/Form/FormField';
import { OptionRow } from '#/UIComponents/Form/OptionRow';
import { TextInputPressable } from '#/UIComponents/Form/TextInputPressable';
import { Sheet } from '#/UIComponents/Sheet';
import { useOpenings } from './useOpenings';

type CompanyExperienceFieldProps<Values extends FieldValues, Checked> = {
  control: Control<Values, unknown, Checked>;
  name: FieldPathByValue<Values, number | null>;
  label: string;
  required?: boolean;
  placeholder: string;
};

/** Which of the experiences is the current one, by its id: a late record may hold them in another order. */
export function CompanyExperienceField<Values extends FieldValues, Checked>({
  control,
  name,
  label,
  required,
  placeholder,
}: CompanyExperienceFieldProps<Values, Checked>) {
  const { field, fieldState } = useController({ control, name });
  const experiences = useExperiences();
  const sheet = useRef<CompanyExperienceHandle>(null);
  if (!experiences.length) return null;
  const chosen = experiences.find(({ id }) => id === field.value);
  return (
    <FormField label={label} required={required} error={fieldState.error?.message}>
      <TextInputPressable
        ref={field.ref}
        value={chosen?.company_name}
        placeholder={placeholder}
        invalid={fieldState.invalid}
        onPress={() => sheet.current?.show({ selectedItem: field.value, onSelect: field.onChange })}
      />
      <CompanyExperienceSheet ref={sheet} />
    </FormField>
  );
}

const useExperiences = () => useAppSelector(state => state.profileState.profileOnlineInfo.profile?.experiences) ?? [];

type Choice = { selectedItem?: number | null; onSelect: (id?: number | null) => void };
type CompanyExperienceHandle = { show: (choice: Choice) => void; close: () => void };

function CompanyExperienceSheet({ ref }: { ref?: Ref<CompanyExperienceHandle> }) {
  const experiences = useExperiences();
  const { open, options, show, close } = useOpenings<Choice>();
  useImperativeHandle(ref, () => ({ show, close }));
  return (
    <Sheet open={open} onClose={close} title="Chọn công ty">
      {experiences.map(({ id, company_name = '' }) => (
        <OptionRow
          key={id}
          name={company_name}
          isChosen={id === options?.selectedItem}
          onPress={() => {
            options?.onSelect(id);
            close();
          }}
        />
      ))}
    </Sheet>
  );
}
