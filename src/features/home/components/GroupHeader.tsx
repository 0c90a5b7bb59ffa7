import { useRoute } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

type Props = { title: string; showMoreButton?: boolean; showMoreButtonPressed?: () => void; style?: StyleProp<ViewStyle> };

/** The title row of a section. */
export function GroupHeader({ title, showMoreButton, showMoreButtonPressed, style }: Props) {
  const isCompact = useRoute().name === 'Discovery';
  return (
    <View style={[styles.row, isCompact && styles.compactRow, style]}>
      <AppText role="heading" style={[styles.title, isCompact ? styles.compactTitle : undefined]} numberOfLines={2}>
        {title}
      </AppText>
      {showMoreButton && (
        <Touchable aria-label={`Xem tất cả ${title}`} hitSlop={configs.iconHitSlop} onPress={showMoreButtonPressed}>
          <AppText style={styles.more}>Xem tất cả</AppText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: verticalScale(48), paddingHorizontal: 16, paddingVertical: 4 },
  compactRow: { minHeight: 32 },
  title: { flex: 1, fontSize: moderateScale(18), lineHeight: moderateScale(26), fontWeight: '600' },
  compactTitle: { fontSize: 16, lineHeight: 24 },
  more: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
