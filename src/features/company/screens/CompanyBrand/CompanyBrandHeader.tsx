import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { isWebAddress } from '#/services/utilities/links';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { CompanyRecord } from '../../model';

const picture = (uri?: string) => ({ uri: isWebAddress(uri) ? uri : '' });

export const CompanyBrandHeader = ({ company: { name, cover_url, logo_url, top_lists } }: { company: CompanyRecord }) => (
  <View style={styles.cover}>
    <FallbackImage source={picture(cover_url)} fallbackPic={images.company_detail.default_cover} style={StyleSheet.absoluteFill} />
    <LinearGradient colors={['#00000033', '#000000CC']} style={StyleSheet.absoluteFill} />
    <View style={styles.row}>
      <FallbackImage source={picture(logo_url)} style={styles.logo} resizeMode="contain" fallbackResizeMode="contain" />
      <View style={styles.texts}>
        <AppText style={styles.name} numberOfLines={2} role="heading" level={1}>
          {name}
        </AppText>
        {top_lists?.map(({ title }) => (
          <View key={title} style={styles.ranking}>
            <VectorIcon kind="solid" name="ranking-star" size={14} color={ColorEnum.semanticYellow50} />
            <AppText style={styles.rankingText} numberOfLines={1}>
              {title}
            </AppText>
          </View>
        ))}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  cover: { minHeight: 180, justifyContent: 'flex-end', overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, padding: 16 },
  logo: { width: 70, height: 70, borderWidth: 3, borderColor: '#fafafa', borderRadius: 12, backgroundColor: ColorEnum.white },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '700', color: ColorEnum.white },
  ranking: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rankingText: { flex: 1, fontSize: 12, lineHeight: 16, color: ColorEnum.white },
});
