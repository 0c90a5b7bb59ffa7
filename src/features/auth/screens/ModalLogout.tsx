import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { signIn } from '#/platform/signIn';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Box } from '#/UIComponents/Box';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { authActions } from '../state/authState';

/** Asks before the sign-out, which then decides where the user goes. */
export function ModalLogout() {
  const dispatch = useAppDispatch();
  const [isLeaving, setLeaving] = useState(false);
  const leave = () => {
    // A second request would be refused, and end on the sign-in screen.
    if (isLeaving) return;
    try {
      signIn.signOutOfFacebook();
    } catch {
      utilities.showMessage('Đã có lỗi xảy ra khi đăng xuất, vui lòng thử lại sau!');
      return;
    }
    setLeaving(true);
    setTimeout(() => dispatch(authActions.logout()), 500);
  };
  return (
    <Box>
      <View style={styles.head}>
        <AppText style={styles.title} role="heading">
          Đăng xuất
        </AppText>
        <CloseButton onPress={() => Actions.pop()} />
      </View>
      <Image source={images.account_setting.mimzo_logout} style={styles.picture} resizeMode="contain" />
      <AppText style={styles.text}>Bạn chắc chắn muốn đăng xuất?</AppText>
      <View style={styles.buttons}>
        <Button title="Hủy" kind="secondary" onPress={() => Actions.pop()} style={styles.button} />
        <Button title="Đăng xuất" kind="danger" isLoading={isLeaving} onPress={leave} style={styles.button} />
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
  picture: { alignSelf: 'center', width: 200, height: 160 },
  text: { textAlign: 'center', fontSize: 16, lineHeight: 24, color: ColorEnum.gray600 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
