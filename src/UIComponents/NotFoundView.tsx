import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from './AppText';
import { AutoSizeImage } from './AutoSizeImage';
import { Button } from './Button';
import { emptyImages } from './emptyImages';

/** What stands where nothing was found. */
export function NotFoundView({ text, onRetry, style }: NotFoundViewProps) {
  return (
    <View style={[styles.column, style]}>
      <AutoSizeImage localImage={emptyImages.blogList} width={moderateScale(140)} />
      <AppText style={styles.text}>{text || 'Không tìm thấy dữ liệu....'}</AppText>
      {onRetry && <Button title="Thử lại" kind="outline" size="medium" onPress={onRetry} />}
    </View>
  );
}
type NotFoundViewProps = { text?: string; onRetry?: () => void; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: verticalScale(12), paddingTop: verticalScale(80) },
  text: { textAlign: 'center', fontSize: moderateScale(12), lineHeight: moderateScale(16), fontWeight: '500', color: ColorEnum.gray500 },
});
