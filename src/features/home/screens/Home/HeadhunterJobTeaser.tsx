import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW } from '#/services/configs';
import { images } from '#/services/images';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';

/** Announces the jobs of headhunters; the user may ask to be told when they come. */
export function HeadhunterJobTeaser({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  return (
    <View style={[styles.section, containerStyle]}>
      <AppText style={styles.title} role="heading">
        Công việc từ Headhunter <AppText style={styles.soon}>(sắp ra mắt)</AppText>
      </AppText>
      <View style={styles.card}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <AppText style={styles.strong}>Job độc quyền, chỉ có trên Velka</AppText>
            <AppText style={styles.text}>Công ty hàng đầu, việc làm chất lượng, mức lương cạnh tranh</AppText>
          </View>
          <Image source={images.plyx.newFeature} style={styles.picture} resizeMode="contain" />
        </View>
        <View style={styles.row}>
          <AppText style={[styles.text, styles.texts]}>Nhận thông báo khi tính năng ra mắt</AppText>
          <Button title="Đăng ký ngay" size="small" onPress={() => dispatch(userSeniorActions.registerNotificationJobHeadhuntFeature())} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  soon: { fontSize: 14, fontWeight: '400', color: ColorEnum.gray500 },
  card: { ...CARD_SHADOW, gap: 12, padding: 16, borderRadius: 16, backgroundColor: ColorEnum.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  strong: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  picture: { flexShrink: 1, width: 133, height: 126 },
});
