import { Image } from 'expo-image';
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { screenHeight } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { RoundButton } from '#/UIComponents/RoundButton';

type RetryErrorViewProps = { imagePath: ImageRequireSource; title: string; onPress: () => void };

/** Stands where a list could not be loaded. */
export const RetryErrorView = ({ imagePath, title, onPress }: RetryErrorViewProps) => (
  <View style={styles.area} role="alert">
    <Image source={imagePath} contentFit="contain" style={styles.picture} accessible={false} />
    <AppText style={styles.title}>{title}</AppText>
    <RoundButton title="Thử lại" backgroundColor={ColorEnum.main} onPress={onPress} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    gap: 16,
    paddingTop: 0.15 * screenHeight,
    paddingHorizontal: 32,
    backgroundColor: ColorEnum.white,
  },
  picture: { width: 180, height: 180 },
  title: { textAlign: 'center', fontSize: 16, lineHeight: 24, color: ColorEnum.gray500 },
  button: { width: 120 },
});
