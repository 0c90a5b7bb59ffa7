import { FormInput, type FormInputProps } from '#/UIComponents/Form/FormInput';
import { FormLabel } from '#/UIComponents/Form/FormLabel';

type LabeledTextInputProps = FormInputProps & { label: string; required?: boolean };

export const LabeledTextInput = ({ label, required, ...input }: LabeledTextInputProps) => (
  <>
    <FormLabel label={label} required={required} />
    <FormInput {...input} />
  </>
);
