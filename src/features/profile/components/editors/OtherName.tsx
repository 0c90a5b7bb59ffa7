import { View } from 'react-native';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormInput } from '#/UIComponents/Form/FormInput';

type OtherNameProps = { placeholder: string; value?: string | null; error?: string; onChangeText: (text: string) => void };

/** Names what the list of choices does not have. */
export const OtherName = ({ value, error, ...input }: OtherNameProps) => (
  <View style={{ gap: 6 }}>
    <FormInput {...input} value={value ?? ''} invalid={Boolean(error)} />
    <FormError message={error} />
  </View>
);
