import { StatusBar } from 'expo-status-bar';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';

export function SurveyHeader() {
  const { top } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={images.survey.header}
      resizeMode="cover"
      imageStyle={styles.picture}
      style={[styles.header, { paddingTop: top + 12 }]}
    >
      <StatusBar style="light" />
      <View>
        <View style={styles.circle}>
          <Image source={images.survey.aiAvatar} style={styles.avatar} />
        </View>
        <View style={styles.online} />
      </View>
      <View>
        <AppText style={styles.name} role="heading" level={1}>
          Mimzo AI
        </AppText>
        <AppText style={styles.state}>Online</AppText>
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
    backgroundColor: ColorEnum.green600,
  },
  circle: { padding: 2, borderRadius: 22, backgroundColor: ColorEnum.white },
  picture: configs.commonStyles.ground,
  avatar: { width: 40, height: 40, borderRadius: 20 },
  online: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 12,
    height: 12,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: ColorEnum.white,
    backgroundColor: ColorEnum.main,
  },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: ColorEnum.white },
  state: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.white },
});
