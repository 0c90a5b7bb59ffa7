import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from './AppText';
import { AutoSizeImage } from './AutoSizeImage';
import { Button } from './Button';
import { emptyImages } from './emptyImages';

/** What stands where something could not be loaded. Of a lost connection the transport has told already. */
export function ErrorView({ text = 'Không tải được dữ liệu. Vui lòng thử lại.', onRetry, style }: ErrorViewProps) {
  return (
    <View style={[styles.column, style]} role="alert">
      <AutoSizeImage localImage={emptyImages.empty2} width={160} />
      <AppText style={styles.text}>{text}</AppText>
      {onRetry && <Button title="Thử lại" kind="outline" size="medium" onPress={onRetry} />}
    </View>
  );
}
type ErrorViewProps = { text?: string; onRetry?: () => void; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, paddingHorizontal: 32, paddingVertical: 48 },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, color: ColorEnum.gray500 },
});
