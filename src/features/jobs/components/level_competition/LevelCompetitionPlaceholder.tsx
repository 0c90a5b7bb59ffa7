import { LinearGradient } from 'expo-linear-gradient';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { AnalysisGround } from '../analysis/AnalysisParts';
import { DonutChartPlaceholder } from './DonutChart';
import { ListBox } from './ListBox';

/** Keeps the place of the first analyses. */
export const LevelCompetitionPlaceholder = () => (
  <>
    <ImageBackground source={images.top_candidate_apply.box_bg} style={styles.card} imageStyle={styles.ground} resizeMode="cover">
      <Bar width={59} height={40} />
      <Bar height={40} />
    </ImageBackground>
    <AnalysisGround style={styles.analysis}>
      <AppText style={styles.title}>Kinh nghiệm</AppText>
      <ListBox heading="Tỷ lệ trình độ kinh nghiệm của các ứng viên đã ứng tuyển vào công việc này">
        <View style={styles.chart}>
          <DonutChartPlaceholder />
        </View>
        {[1, 2, 3].map(row => (
          <View key={row} style={styles.row}>
            <Bar width={24} height={10} />
            <Bar width={123} height={20} />
            <View style={styles.fill} />
            <Bar width={41} height={20} />
          </View>
        ))}
      </ListBox>
    </AnalysisGround>
  </>
);

const Bar = ({ width, height }: { width?: number; height: number }) => (
  <LinearGradient
    colors={['#2C6161', '#729F9F']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[{ height, borderRadius: height }, width ? { width } : styles.fill]}
  />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 88, marginHorizontal: 16, padding: 14 },
  ground: { ...configs.commonStyles.ground, borderRadius: 12 },
  analysis: { gap: 12, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 16 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.white },
  chart: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
