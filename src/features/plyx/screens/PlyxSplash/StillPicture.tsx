import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';

export const StillPicture = () => (
  <View style={plyxSplashStyles.whole}>
    <Image source={images.plyx.splash} style={plyxSplashStyles.picture} resizeMode="cover" />
    <View style={plyxSplashStyles.middle}>
      <Image source={images.plyx.logo} style={plyxSplashStyles.logo} resizeMode="contain" aria-label="Plyx" />
      <Destination />
    </View>
  </View>
);

export const Destination = () => <AppText style={plyxSplashStyles.text}>{'Đang chuyển tới phiên bản\ndành cho ứng viên Pro...'}</AppText>;

/** The film ends as this picture begins. */
export const plyxSplashStyles = StyleSheet.create({
  whole: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  logo: { width: 231, height: 81 },
  text: { textAlign: 'center', fontSize: 16, lineHeight: 24, color: ColorEnum.white },
});
