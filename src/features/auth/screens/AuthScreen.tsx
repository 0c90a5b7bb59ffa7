import { useNavigationState } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { Actions, reset, type ScreenProps } from '#/services/navigation';
import { verticalScale } from '#/services/scaling';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { ElementValidateEnum } from '#/UIComponents/Form/rules';
import type { ValidatedInputHandle } from '#/UIComponents/Form/ValidatedInput';
import { Touchable } from '#/UIComponents/Touchable';
import { AuthPage } from '../components/AuthPage';
import { EmailField, PasswordField } from '../components/fields';
import { SocialSignIn } from '../components/SocialSignIn';
import { TermsConsent } from '../components/TermsConsent';
import { authActions } from '../state/authState';

export function AuthScreen({ afterLogin, preScreen, route }: ScreenProps<'AuthScreen'>) {
  const [hasConsent, setConsent] = useState(true);
  const isStacked = useNavigationState(({ routes }) => routes[0]?.key !== route.key);
  const enterAsGuest = () => {
    trackingEvent(gaEvents.USE_AS_GUEST);
    if (isStacked) Actions.pop();
    else reset('bottomTabs');
  };
  return (
    <AuthPage title="Đăng nhập" onBack={isStacked ? () => Actions.pop() : undefined}>
      <EmailSignIn afterLogin={afterLogin} />
      <View style={styles.separator}>
        <View style={styles.line} />
        <AppText style={styles.quiet}>Hoặc đăng nhập bằng</AppText>
        <View style={styles.line} />
      </View>
      <SocialSignIn referer={preScreen} afterLogin={afterLogin} disabled={!hasConsent} />
      <View style={styles.consent}>
        <TermsConsent deed="đăng nhập" isGiven={hasConsent} onPress={() => setConsent(!hasConsent)} />
      </View>
      <View style={styles.register}>
        <AppText style={styles.quiet}>Bạn chưa có tài khoản?</AppText>
        <Touchable role="link" onPress={() => Actions.Register({ disableBack: !isStacked, afterLogin })}>
          <AppText style={styles.link}>Đăng ký ngay</AppText>
        </Touchable>
      </View>
      <Touchable onPress={enterAsGuest} style={styles.guest}>
        <AppText style={styles.link}>Trải nghiệm không cần đăng nhập</AppText>
      </Touchable>
    </AuthPage>
  );
}

function EmailSignIn({ afterLogin }: { afterLogin?: () => void }) {
  const dispatch = useAppDispatch();
  const isLoggingIn = useAppSelector(state => state.authState.isLoggingIn);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [isPressed, setPressed] = useState(false);
  const emailField = useRef<ValidatedInputHandle>(null);
  const passwordField = useRef<ValidatedInputHandle>(null);
  const submit = () => {
    setPressed(true);
    // One complaint at a time: the password's turn comes when there is an address.
    for (const { current: field } of [emailField, passwordField]) if (field?.validate()) return field.focus();
    dispatch(authActions.login({ email, password, afterLogin }));
  };
  return (
    <View style={styles.form}>
      <EmailField
        ref={emailField}
        validateRule={required}
        disableErrorMessage={!isPressed}
        onChangeText={setEmail}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <PasswordField
        ref={passwordField}
        validateRule={required}
        disableErrorMessage={!isPressed}
        onChangeText={setPassword}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Touchable role="link" onPress={() => Actions.ForgotPassword()} style={styles.forgot}>
        <AppText style={styles.link}>Quên mật khẩu?</AppText>
      </Touchable>
      <Button title="Đăng nhập" isLoading={isLoggingIn} onPress={submit} />
    </View>
  );
}
const required = [ElementValidateEnum.REQUIRED];

const styles = StyleSheet.create({
  form: { gap: 14 },
  forgot: { alignSelf: 'flex-end' },
  separator: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: verticalScale(18) },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: ColorEnum.gray200 },
  quiet: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  consent: { marginTop: verticalScale(18) },
  register: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6, marginTop: verticalScale(16) },
  link: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
  guest: { alignSelf: 'center', marginTop: verticalScale(20) },
});
