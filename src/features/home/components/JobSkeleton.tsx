import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Bone } from '#/UIComponents/Skeleton';

/** Holds the place of a job card of that height. */
export const JobSkeleton = ({ height }: { height: number }) => (
  <View style={[styles.card, { height }]} aria-hidden>
    <Bone width={64} height={64} radius={10} />
    <View style={styles.lines}>
      <Bone width="85%" height={14} radius={7} />
      <Bone width="60%" height={10} radius={5} />
      <View style={styles.tags}>
        <Bone width={84} height={24} radius={6} />
        <Bone width={72} height={24} radius={6} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...configs.commonStyles.boxShadow,
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
  },
  lines: { flex: 1, gap: 10, paddingTop: 4 },
  tags: { flexDirection: 'row', gap: 8, marginTop: 'auto' },
});
