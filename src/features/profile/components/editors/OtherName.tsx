import { FormField } from '#/UIComponents/Form/FormField';
import { FormInput } from '#/UIComponents/Form/FormInput';

type OtherNameProps = { placeholder: string; value?: string | null; error?: string; onChangeText: (text: string) => void };

/** Names what the list of choices does not have. */
export const OtherName = ({ value, error, ...input }: OtherNameProps) => (
  <FormField error={error}>
    <FormInput {...input} value={value ?? ''} invalid={Boolean(error)} />
  </FormField>
);
