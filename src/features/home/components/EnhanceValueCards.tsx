import { ImageBackground, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

/** The way to the two tests about oneself. */
export const EnhanceValueCards = () => (
  <View style={styles.cards}>
    <TestCard title="Trắc nghiệm tính cách MBTI" ground={images.test_card_mbti} onPress={() => Actions.MBTIIntro()} />
    <TestCard title="Trắc nghiệm đa trí thông minh MI" ground={images.test_card_mi} onPress={() => Actions.MITestIntro()} />
  </View>
);

const TestCard = ({ title, ground, onPress }: { title: string; ground: ImageRequireSource; onPress: () => void }) => (
  <ImageBackground source={ground} resizeMode="cover" style={styles.card} imageStyle={styles.ground}>
    <AppText style={styles.title}>{title}</AppText>
    <Touchable aria-label={`Khám phá ngay: ${title}`} onPress={onPress} style={styles.button}>
      <AppText style={styles.buttonText}>Khám phá ngay</AppText>
    </Touchable>
  </ImageBackground>
);

const styles = StyleSheet.create({
  cards: { gap: verticalScale(12), marginHorizontal: 16 },
  card: {
    minHeight: verticalScale(128),
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: ColorEnum.green500,
  },
  ground: configs.commonStyles.ground,
  title: { width: '55%', fontSize: moderateScale(16), lineHeight: moderateScale(24), fontWeight: '700', color: ColorEnum.white },
  button: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 16, backgroundColor: ColorEnum.white },
  buttonText: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.main },
});
