import { useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { signIn } from '#/platform/signIn';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { authActions } from '../state/authState';

type Props = {
  /** The screen that was in front before the sign-in. */
  referer?: string;
  afterLogin?: () => void;
  disabled?: boolean;
};

/** The sign-in with an account of another service. Who cancels there hears nothing. */
export function SocialSignIn({ disabled, ...from }: Props) {
  const asks = useServices(from);
  const [isAsking, setAsking] = useState(false);
  useEffect(() => {
    // An iPhone that is locked over a service's question takes the question away, and nobody hears of it.
    const watching = AppState.addEventListener('change', next => {
      if (next === 'background') setAsking(false);
    });
    return () => watching.remove();
  }, []);
  const start = (ask: () => Promise<void>) => async () => {
    if (isAsking) return;
    trackingEvent(gaEvents.LOGIN_SOCIAL);
    setAsking(true);
    await ask();
    setAsking(false);
  };
  return (
    <View style={[styles.row, disabled && styles.off]}>
      <ServiceButton icon="facebook" label="Đăng nhập bằng Facebook" disabled={disabled} onPress={start(asks.facebook)} />
      <ServiceButton icon="google" label="Đăng nhập bằng Google" disabled={disabled} onPress={start(asks.google)} />
      {signIn.offersApple && <ServiceButton icon="apple" label="Đăng nhập bằng Apple" disabled={disabled} onPress={start(asks.apple)} />}
    </View>
  );
}

const failed = (service: string) =>
  `Đã có lỗi xảy ra khi đăng nhập bằng ${service}, vui lòng thử lại sau hoặc đăng nhập bằng email và mật khẩu`;

function useServices(from: Omit<Props, 'disabled'>) {
  const dispatch = useAppDispatch();
  const fail = (service: string, error: string) => {
    utilities.showMessage(failed(service));
    dispatch(authActions.loginFailed({ error }));
  };
  return {
    google: () =>
      signIn.google(configs.signInKey.googleWebClientKey).then(
        ggAccessToken => {
          if (ggAccessToken) dispatch(authActions.loginWithGoogle({ ggAccessToken, ...from }));
        },
        error => fail('Google', String(error)),
      ),
    async facebook() {
      const { cancelled, token } = await signIn.facebook();
      if (cancelled) return;
      if (token) dispatch(authActions.loginWithFacebook({ fbAccessToken: token, ...from }));
      else utilities.showMessage('Đã có lỗi xảy ra trong quá trình xác thực người dùng.');
    },
    async apple() {
      const credential = await signIn.apple();
      if (!credential) return;
      const { state, authorizationCode, givenName, familyName } = credential;
      if (state !== 'authorized') return fail('Apple', state);
      dispatch(authActions.loginWithAppleId({ authorizationCode, name: `${givenName} ${familyName}`, ...from }));
    },
  };
}

const colors = { facebook: ColorEnum.facebook, google: ColorEnum.red40, apple: ColorEnum.black };
const ServiceButton = ({ icon, label, disabled, onPress }: ServiceButtonProps) => (
  <Touchable aria-label={label} hitSlop={4} disabled={disabled} onPress={onPress} style={styles.button}>
    <SvgIcon name={icon} size={28} color={colors[icon]} />
  </Touchable>
);
type ServiceButtonProps = { icon: keyof typeof colors; label: string; disabled?: boolean; onPress: () => void };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  off: { opacity: 0.4 },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ColorEnum.gray50,
    borderRadius: 24,
    backgroundColor: ColorEnum.white,
  },
});
