import { useForm } from 'react-hook-form';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { yupResolver } from '#/UIComponents/Form/yupResolver';
import { language } from '../../language';
import { validateCLReceiver } from '../../schemas';
import { BlockForm, CLField } from './BlockForm';

/** Who the letter goes to. */
export function CLReceiver({ clLanguage = 'vi' }: ScreenProps<'CLReceiver'>) {
  const texts = language[clLanguage];
  const receiver = useAppSelector(({ clState }) => clState.cvoData.receiver);
  const { control, handleSubmit } = useForm<Values>({
    mode: 'onTouched',
    defaultValues: { ...empty, ...receiver },
    resolver: yupResolver(validateCLReceiver),
  });
  const save = handleSubmit(values => {
    utilities.setCLData('receiver', values);
    Actions.pop();
  });
  return (
    <BlockForm title={texts['block.receiver']} onSave={save}>
      {fields.map(field => (
        <CLField key={field.name} control={control} {...field} placeholder={texts[`placeholder.receiver.${field.name}`]} />
      ))}
    </BlockForm>
  );
}

const empty = { fullname: '', title: '', address: '', company: '' };
type Values = Partial<typeof empty>;
const fields: { name: keyof Values; icon: string }[] = [
  { name: 'fullname', icon: 'icon-profile' },
  { name: 'title', icon: 'icon-position-block' },
  { name: 'address', icon: 'icon-address' },
  { name: 'company', icon: 'icon-job' },
];
