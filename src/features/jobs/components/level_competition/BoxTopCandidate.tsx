import { Image, ImageBackground, StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';

const { box_bg, top5, top10, top20, top30, top40, top50 } = images.top_candidate_apply;
const badges = new Map([
  [5, top5],
  [10, top10],
  [20, top20],
  [30, top30],
  [40, top40],
  [50, top50],
]);
const praiseFor = (percent: number) => {
  if (percent <= 5) return 'Vượt trội';
  return percent <= 20 ? 'Xuất sắc' : 'Đáng chú ý';
};

/** Tells good news only: a rank among the better half, unless the employer has turned the user down. */
export function BoxTopCandidate() {
  const { levelCompetitionJob: record } = useGetDataJobDetail();
  const percent = record?.top_rank_percentage ?? 0;
  const badge = badges.get(percent);
  if (!badge || record?.error || !record?.cv_record || record.cv_record.user_is_suitable_cv_record === false) return null;
  return (
    <ImageBackground source={box_bg} style={styles.card} imageStyle={styles.ground} resizeMode="cover">
      <Image source={badge} style={styles.badge} />
      <AppText style={styles.text}>
        {praiseFor(percent)}! Bạn nằm trong <AppText style={styles.rank}>TOP {percent}%</AppText> các ứng viên đã ứng tuyển
      </AppText>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 88, marginHorizontal: 16, padding: 14 },
  ground: { ...configs.commonStyles.ground, borderRadius: 12 },
  badge: { width: 60, height: 60 },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: ColorEnum.white },
  rank: { fontSize: 17, lineHeight: 22, fontWeight: '700', color: ColorEnum.lightGreen },
});
