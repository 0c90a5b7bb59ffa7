import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { images } from '#/services/images';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { Touchable } from '#/UIComponents/Touchable';

/** The season's banner; the server turns it on and says where it leads. */
export function BannerTet({ style }: { style?: StyleProp<ViewStyle> }) {
  const { banner_tet_2024_active: isActive, banner_tet_2024_link: link } = useAppSelector(state => state.systemState.systemConfigs);
  if (!isActive || typeof link !== 'string' || !link) return null;
  return (
    <Touchable
      role="link"
      aria-label="Năm mới, việc mới"
      hitSlop={0}
      onPress={() => void utilities.openLink(link)}
      style={[styles.banner, style]}
    >
      <Image source={images.banner_seasonal} style={styles.picture} resizeMode="contain" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { borderRadius: 16, overflow: 'hidden' },
  picture: { width: '100%', height: 'auto', aspectRatio: 343 / 192 },
});
