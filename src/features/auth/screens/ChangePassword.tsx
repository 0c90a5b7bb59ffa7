import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { object, string } from 'yup';
import { ColorEnum } from '#/services/colors';
import { dataServices } from '#/services/dataServices';
import { watchUser } from '#/services/http/lateness';
import { answerTo } from '#/services/http/replies';
import { Actions, type ScreenProps, whileLoading } from '#/services/navigation';
import { close } from '#/services/navigation/leaving';
import { sayWhy } from '#/services/store/change';
import { useAppSelector } from '#/services/store/hooks';
import { sendOnce } from '#/services/store/sendOnce';
import { utilities } from '#/services/utilities';
import { Button } from '#/UIComponents/Button';
import { yupResolver } from '#/UIComponents/Form/yupResolver';
import { NavBar } from '#/UIComponents/NavBar';
import { FormField } from '../components/FormField';
import { FormPage } from '../components/FormPage';

export function ChangePassword({ route }: ScreenProps<'ChangePassword'>) {
  const email = useAppSelector(state => state.userState.info?.profile?.email ?? '');
  const { control, handleSubmit, setFocus, trigger, formState } = useForm({
    defaultValues: { email, currentPassword: '', newPassword: '', reTypePassword: '' },
    resolver: yupResolver(schema),
    mode: 'onTouched',
  });
  const { touchedFields, isSubmitted, isSubmitting } = formState;
  const checkRetyped = () => {
    if (touchedFields.reTypePassword || isSubmitted) trigger('reTypePassword');
  };
  const save = handleSubmit(async ({ currentPassword, newPassword }) => {
    const hasUserChanged = watchUser();
    const change = (current: string) => dataServices.auth.changePassword(current, newPassword);
    const once = () =>
      sendOnce(
        { newPassword },
        () => change(currentPassword),
        () => change(newPassword),
      );
    const reply = await whileLoading(() => answerTo(once));
    // An expired sign-in has said so itself.
    if (hasUserChanged()) return;
    if (!reply.ok) return sayWhy(reply);
    utilities.showMessage(reply.message || 'Đổi mật khẩu thành công', 'success');
    close(route.key);
  });
  return (
    <FormPage
      header={<NavBar title="Đổi mật khẩu" />}
      footer={
        <>
          <Button title="Hủy" kind="outline" onPress={() => Actions.pop()} style={styles.button} />
          <Button title="Lưu" isLoading={isSubmitting} onPress={save} style={styles.button} />
        </>
      }
    >
      <FormField control={control} name="email" label="Email đăng nhập" editable={false} inputStyle={styles.locked} />
      <FormField
        {...password}
        control={control}
        name="currentPassword"
        label="Mật khẩu hiện tại"
        placeholder="Nhập mật khẩu hiện tại"
        autoComplete="current-password"
        onSubmitEditing={() => setFocus('newPassword')}
      />
      <FormField
        {...password}
        control={control}
        name="newPassword"
        label="Mật khẩu mới"
        placeholder="Nhập mật khẩu mới"
        onChangeText={checkRetyped}
        onSubmitEditing={() => setFocus('reTypePassword')}
      />
      <FormField
        {...password}
        control={control}
        name="reTypePassword"
        label="Nhập lại mật khẩu mới"
        placeholder="Nhập lại mật khẩu mới"
        returnKeyType="go"
        submitBehavior="blurAndSubmit"
        onSubmitEditing={save}
      />
    </FormPage>
  );
}

const schema = object({
  currentPassword: string().required('Vui lòng nhập mật khẩu hiện tại'),
  newPassword: string().required('Vui lòng nhập mật khẩu mới'),
  // Has nothing to say while there is nothing to repeat.
  reTypePassword: string()
    .defined()
    .test('filled', 'Vui lòng nhập lại mật khẩu mới', (text, { parent }) => text !== '' || parent.newPassword === '')
    .test('same', 'Mật khẩu không khớp', (text, { parent }) => text === parent.newPassword || parent.newPassword === ''),
});
const password = { isPassword: true, autoComplete: 'new-password', returnKeyType: 'next', submitBehavior: 'submit' } as const;

const styles = StyleSheet.create({
  locked: { color: ColorEnum.gray500, backgroundColor: ColorEnum.neutral10 },
  button: { flex: 1 },
});
