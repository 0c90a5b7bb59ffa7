import { Image, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';

/** Stands in place of the app while the user's account is deactivated. */
export function ActiveAccount() {
  const dispatch = useAppDispatch();
  return (
    <SafeAreaView style={styles.page}>
      <Image source={images.logo} style={styles.logo} resizeMode="contain" aria-label="Velka" />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.texts} bounces={false}>
        <AppText style={styles.title} role="heading">
          {'Tài khoản của bạn đang bị vô\u00a0hiệu\u00a0hóa'}
        </AppText>
        <AppText style={styles.text}>
          Để kích hoạt lại tài khoản, vui lòng chọn <AppText style={styles.name}>“Kích hoạt tài khoản”</AppText>
        </AppText>
      </ScrollView>
      <Button title="Kích hoạt tài khoản" onPress={() => dispatch(userActions.activeAccount())} style={styles.button} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 24, backgroundColor: ColorEnum.white },
  logo: { width: 150, height: 'auto', aspectRatio: 1.92 },
  // Where letters are very large, the button stays in view.
  scroll: { flexGrow: 0, flexShrink: 1, maxWidth: 320 },
  texts: { gap: 8 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { textAlign: 'center', fontSize: 15, lineHeight: 22, color: ColorEnum.gray600 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  button: { alignSelf: 'stretch' },
});
