import { Image, type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';

type Props = { sectionTitle: string; coverImage?: ImageRequireSource; style?: StyleProp<ViewStyle> };

/** The banner that opens a group of sections. */
export const SectionCover = ({ sectionTitle, coverImage = images.section_banner_direction, style }: Props) => (
  <View style={[styles.bar, style]}>
    <Image source={coverImage} style={styles.cover} resizeMode="cover" />
    <AppText role="heading" style={styles.title} numberOfLines={1}>
      {sectionTitle}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: verticalScale(48),
    justifyContent: 'center',
    paddingHorizontal: 16,
    overflow: 'hidden',
    backgroundColor: ColorEnum.darkBlue700,
  },
  cover: configs.commonStyles.ground,
  title: { fontSize: moderateScale(16), lineHeight: moderateScale(24), fontWeight: '600', color: ColorEnum.white },
});
