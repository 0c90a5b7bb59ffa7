import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { useGetDataJobDetail } from '../../hooks/JobDetailContext';

/** Leads from the facts of a job to how the user stands against the others. */
export function LevelCompetitionSummaryItem({ onTap }: { onTap: () => void }) {
  const { freeLevelCompetitionJob } = useGetDataJobDetail();
  const percent = freeLevelCompetitionJob?.top_rank_percentage ?? 0;
  return (
    <View style={styles.row}>
      <View style={styles.round}>
        <SvgIcon name="ranking" size={24} color={ColorEnum.main} />
      </View>
      <View style={styles.fill}>
        <View style={styles.name}>
          <AppText style={styles.label}>Mức độ cạnh tranh</AppText>
          <Image source={images.level_competition.new_badge} style={styles.badge} />
        </View>
        {percent > 0 && percent <= 50 && (
          <AppText style={styles.rank}>
            <AppText style={styles.percent}>Top {percent}%</AppText> ứng viên
          </AppText>
        )}
      </View>
      <Touchable aria-label="Chi tiết mức độ cạnh tranh" hitSlop={14} onPress={onTap} style={styles.more}>
        <AppText style={styles.moreText}>Chi tiết</AppText>
        <VectorIcon kind="regular" name="chevron-right" size={12} color={ColorEnum.main} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: ColorEnum.accentPrimary20,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  badge: { width: 40, height: 20 },
  rank: { fontSize: 14, lineHeight: 20 },
  percent: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: ColorEnum.main },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  moreText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
