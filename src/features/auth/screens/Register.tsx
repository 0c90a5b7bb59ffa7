import { StackActions, useNavigationState } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { dataServices } from '#/services/dataServices';
import { answerTo } from '#/services/http/replies';
import { Actions, reset, type ScreenProps, whileLoading } from '#/services/navigation';
import { tell } from '#/services/navigation/leaving';
import { verticalScale } from '#/services/scaling';
import { sayWhy } from '#/services/store/change';
import { useAppDispatch } from '#/services/store/hooks';
import { sendOnce } from '#/services/store/sendOnce';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { ElementValidateEnum } from '#/UIComponents/Form/rules';
import type { ValidatedInputHandle } from '#/UIComponents/Form/ValidatedInput';
import { validateFields } from '#/UIComponents/Form/validateFields';
import { Touchable } from '#/UIComponents/Touchable';
import { AuthPage } from '../components/AuthPage';
import { EmailField, NameField, PasswordField } from '../components/fields';
import { TermsConsent } from '../components/TermsConsent';
import { authActions } from '../state/authState';

export function Register({ disableBack, afterLogin, preScreen, navigation, route }: ScreenProps<'Register'>) {
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === route.key);
  const isStacked = !isFirst && !disableBack;
  const enterAsGuest = () => {
    trackingEvent(gaEvents.USE_AS_GUEST);
    // The sign-in screen below goes too.
    if (isStacked) navigation.dispatch(StackActions.pop(2));
    else reset('bottomTabs');
  };
  return (
    <AuthPage title="Đăng ký tài khoản" onBack={isStacked ? () => Actions.pop() : undefined}>
      <Registration referer={preScreen} afterLogin={afterLogin} />
      <View style={styles.signIn}>
        <AppText style={styles.quiet}>Bạn đã có tài khoản?</AppText>
        <Touchable role="link" onPress={() => Actions.AuthScreen()}>
          <AppText style={styles.link}>Đăng nhập ngay</AppText>
        </Touchable>
      </View>
      <Touchable onPress={enterAsGuest} style={styles.guest}>
        <AppText style={styles.link}>Trải nghiệm không cần đăng nhập</AppText>
      </Touchable>
    </AuthPage>
  );
}

function Registration({ referer, afterLogin }: { referer?: string; afterLogin?: () => void }) {
  const { isRegistering, register } = useRegister(afterLogin);
  const [values, setValues] = useState({ fullname: '', email: '', password: '', passwordConfirm: '' });
  const [hasConsent, setConsent] = useState(true);
  const [isPressed, setPressed] = useState(false);
  const name = useRef<ValidatedInputHandle>(null);
  const email = useRef<ValidatedInputHandle>(null);
  const password = useRef<ValidatedInputHandle>(null);
  const confirmation = useRef<ValidatedInputHandle>(null);

  const submit = () => {
    setPressed(true);
    if (!validateFields([name.current, email.current, password.current])) return;
    if (values.password === values.passwordConfirm) return register({ ...values, agreement: 1, referer });
    utilities.showMessage('Mật khẩu xác nhận chưa đúng');
    confirmation.current?.focus();
  };
  const keep = (field: keyof typeof values) => (text: string) => setValues(current => ({ ...current, [field]: text }));
  const shared = { disableErrorMessage: !isPressed, returnKeyType: 'next', submitBehavior: 'submit' } as const;
  return (
    <View style={styles.form}>
      <NameField
        {...shared}
        ref={name}
        validateRule={nameRules}
        onChangeText={keep('fullname')}
        onSubmitEditing={() => email.current?.focus()}
      />
      <EmailField
        {...shared}
        ref={email}
        validateRule={required}
        onChangeText={keep('email')}
        onSubmitEditing={() => password.current?.focus()}
      />
      <PasswordField
        {...shared}
        {...newPassword}
        ref={password}
        placeholder="Mật khẩu"
        validateRule={passwordRules}
        onChangeText={keep('password')}
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordField
        {...newPassword}
        ref={confirmation}
        field="confirm_password"
        placeholder="Nhập lại mật khẩu"
        onChangeText={keep('passwordConfirm')}
        returnKeyType="go"
        onSubmitEditing={hasConsent ? submit : undefined}
      />
      <TermsConsent isGiven={hasConsent} onPress={() => setConsent(!hasConsent)} />
      <Button title="Đăng ký" disabled={!hasConsent} isLoading={isRegistering} onPress={submit} />
    </View>
  );
}

/** Creates the account and signs it in, with one loader over both. */
function useRegister(afterLogin?: () => void) {
  const dispatch = useAppDispatch();
  const [isRegistering, setRegistering] = useState(false);
  const created = useRef<string>(undefined);
  const signIn = (email: string, password: string) => {
    const welcome = () => {
      reset('RegisterSuccess');
      tell('RegisterSuccess', { afterLogin });
    };
    dispatch(authActions.login({ email, password, afterLogin: welcome }));
  };
  const register = async (registration: Parameters<typeof dataServices.auth.register>[0]) => {
    const { email, password } = registration;
    // The account is there, and only its sign-in was lost.
    if (email === created.current) return signIn(email, password);
    setRegistering(true);
    await whileLoading(async () => {
      const once = () =>
        sendOnce(
          { email, password },
          () => dataServices.auth.register(registration),
          () => dataServices.auth.login(email, password),
        );
      const reply = await answerTo(once);
      if (!reply.ok) return sayWhy(reply);
      created.current = email;
      trackingEvent(gaEvents.REGISTER_SUCCESS);
      signIn(email, password);
    });
    setRegistering(false);
  };
  return { isRegistering, register };
}

const required = [ElementValidateEnum.REQUIRED];
const nameRules = [...required, `${ElementValidateEnum.MIN_MAX_LENGTH}:2:50`];
const passwordRules = [...required, `${ElementValidateEnum.MIN_MAX_LENGTH}:6:25`];
const newPassword = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;

const styles = StyleSheet.create({
  form: { gap: 14 },
  signIn: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginTop: verticalScale(16) },
  quiet: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  link: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
  guest: { alignSelf: 'center', marginTop: verticalScale(20) },
});
