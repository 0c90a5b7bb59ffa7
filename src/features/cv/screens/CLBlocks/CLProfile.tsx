import { useForm } from 'react-hook-form';
import type { TextInputProps } from 'react-native';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { yupResolver } from '#/UIComponents/Form/yupResolver';
import { language } from '../../language';
import { validateCLProfile } from '../../schemas';
import { BlockForm, CLField } from './BlockForm';

/** Who the letter is from. */
export function CLProfile({ clLanguage = 'vi' }: ScreenProps<'CLProfile'>) {
  const texts = language[clLanguage];
  const profile = useAppSelector(({ clState }) => clState.cvoData.profile);
  const { control, handleSubmit } = useForm<Values>({
    mode: 'onTouched',
    defaultValues: { ...empty, ...profile },
    resolver: yupResolver(validateCLProfile),
  });
  const save = handleSubmit(values => {
    // The photo may have come while the form was open.
    utilities.setCLData('profile', { ...values, avatar: profile?.avatar });
    Actions.pop();
  });
  return (
    <BlockForm title={texts['block.profile']} onSave={save}>
      {fields.map(field => (
        <CLField key={field.name} control={control} {...field} placeholder={texts[`placeholder.profile.${field.name}`]} />
      ))}
    </BlockForm>
  );
}

const empty = { fullname: '', title: '', phone: '', email: '', address: '', gender: '', dob: '', website: '' };
type Values = Partial<typeof empty>;
const fields: (TextInputProps & { name: keyof Values; icon: string })[] = [
  { name: 'fullname', icon: 'icon-profile', autoComplete: 'name' },
  { name: 'title', icon: 'icon-position-block' },
  { name: 'phone', icon: 'icon-phone', keyboardType: 'phone-pad', autoComplete: 'tel' },
  { name: 'email', icon: 'icon-mail', keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  { name: 'address', icon: 'icon-address' },
  { name: 'gender', icon: 'icon-sex' },
  { name: 'dob', icon: 'icon-birthday' },
  { name: 'website', icon: 'icon-web', autoCapitalize: 'none' },
];
