import { type ImageRequireSource, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { screenWidth } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from './AppText';
import { AutoSizeImage } from './AutoSizeImage';

/** What a list without entries shows. */
export function EmptyList({ title = 'Danh sách trống', image = images.empty, style = styles.fill }: EmptyListProps) {
  return (
    <View style={[styles.block, style]}>
      <AutoSizeImage localImage={image} width={200} />
      <AppText style={styles.title}>{title}</AppText>
    </View>
  );
}
type EmptyListProps = { title?: string; image?: ImageRequireSource; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  fill: { flex: 1 },
  block: { alignItems: 'center', gap: 16, margin: 16, paddingTop: 24, paddingBottom: 24, borderRadius: 12, backgroundColor: 'white' },
  title: {
    width: screenWidth * 0.8,
    maxWidth: '100%',
    textAlign: 'center',
    fontSize: 16,
    lineHeight: 21,
    fontWeight: '500',
    color: '#9c9c9c',
  },
});
