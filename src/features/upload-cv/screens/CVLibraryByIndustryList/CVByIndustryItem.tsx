import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Bone } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';

type CVByIndustryItemProps = {
  title: string;
  /** The industry, which stands first */
  description: string;
  image?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

export const CVByIndustryItem = ({ title, description, image, style, onPress }: CVByIndustryItemProps) => (
  <Touchable role="link" hitSlop={0} onPress={onPress} style={[styles.row, style]}>
    <FallbackImage source={{ uri: image }} style={styles.picture} resizeMode="contain" fallbackResizeMode="contain" />
    <View style={styles.texts}>
      <AppText style={styles.industry} numberOfLines={1}>
        {description}
      </AppText>
      <AppText style={styles.title} numberOfLines={1}>
        {title}
      </AppText>
    </View>
  </Touchable>
);

export const CVByIndustryItemSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <Bone width={moderateScale(48)} height={moderateScale(48)} radius={4} />
    <View style={styles.texts}>
      <Bone width="80%" height={verticalScale(20)} radius={4} />
      <Bone width="60%" height={verticalScale(20)} radius={4} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(16),
    minHeight: verticalScale(72),
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.gray50,
  },
  picture: { width: moderateScale(48), height: moderateScale(48) },
  texts: { flex: 1, gap: verticalScale(4) },
  industry: { fontSize: moderateScale(14), lineHeight: moderateScale(20), fontWeight: '600' },
  title: { fontSize: moderateScale(12), lineHeight: moderateScale(16), fontWeight: '400', color: ColorEnum.gray500 },
});
