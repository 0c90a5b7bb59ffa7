import { Image, ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { MIIntelligenceList, MIStrengthNames } from '../../content/intelligences';
import { listSortedMiByScore } from '../../topIntelligences';
import { HeadingBlock } from './HeadingBlock';

const icons = new Map(MIIntelligenceList.map(({ id, icon }) => [id, icon]));

/** The last result: all kinds of intelligence, the strongest ones lit. */
export function MIResultSummary({ scores }: { scores?: Record<string, number> }) {
  const { listSorted, topMi } = listSortedMiByScore(scores);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HeadingBlock />
      <View style={styles.line} />
      <AppText style={styles.title} role="heading">
        KẾT QUẢ BÀI TEST
      </AppText>
      <ImageBackground source={images.mi.resultBackground} style={styles.area} imageStyle={styles.ground} resizeMode="cover">
        <View style={styles.icons}>
          {listSorted.map(({ id }) => (
            <Image key={id} source={icons.get(id)} style={[styles.icon, !topMi.includes(id) && styles.weak]} />
          ))}
        </View>
        <AppText style={styles.strengths}>
          {'Các điểm mạnh của bạn là: '}
          <AppText style={styles.names}>{topMi.map(id => MIStrengthNames[id] ?? id).join(', ')}</AppText>
        </AppText>
      </ImageBackground>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingBottom: 32 },
  line: { height: 1, backgroundColor: ColorEnum.neutral20 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700', color: ColorEnum.main },
  area: { minHeight: 180, gap: 12, padding: 16, justifyContent: 'center', borderRadius: 12, overflow: 'hidden' },
  ground: configs.commonStyles.ground,
  icons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  icon: { width: 50, height: 50 },
  weak: { opacity: 0.1 },
  strengths: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400' },
  names: { fontSize: 14, lineHeight: 22, fontWeight: '700' },
});
