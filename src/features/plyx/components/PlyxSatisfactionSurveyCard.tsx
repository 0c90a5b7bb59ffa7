import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

/** Asks members how content they are with the edition. */
export function PlyxSatisfactionSurveyCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const userId = useAppSelector(state => state.userState.info?.profile?.user_id);
  const open = () => {
    if (!userId) return;
    void utilities.completeSatisfactionPlyxSurvey(userId);
    trackingEvent(gaEvents.PLYX_USER_SURVEY_PRESS);
  };
  return (
    <Touchable role="link" aria-label="Tham gia khảo sát" hitSlop={0} onPress={open} style={[styles.card, style]}>
      <Image source={images.plyx.bg_banner_survey_plyx} style={styles.ground} resizeMode="cover" />
      <View style={styles.texts}>
        <AppText style={styles.title}>THAM GIA KHẢO SÁT</AppText>
        <AppText style={styles.text}>Bạn có cảm thấy hài lòng khi trải nghiệm Velka Plyx hay không?</AppText>
        <View style={styles.button}>
          <AppText style={styles.label}>Thực hiện khảo sát</AppText>
        </View>
      </View>
      <Image source={images.plyx.survey_image_plyx} style={styles.picture} resizeMode="contain" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 160, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderRadius: 16, overflow: 'hidden' },
  ground: configs.commonStyles.ground,
  texts: { flex: 1, alignItems: 'flex-start', gap: 8 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '700', color: ColorEnum.white },
  text: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.white },
  button: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16, backgroundColor: ColorEnum.main },
  label: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: ColorEnum.white },
  picture: { flexShrink: 1, width: 129, height: 143 },
});
