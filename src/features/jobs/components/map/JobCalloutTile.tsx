import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import type { JobRecord } from '../../model';
import { Distance, TileLogo } from './tileParts';

/** The job of a pressed marker, beside it. */
export const JobCalloutTile = ({ job }: { job: JobRecord }) => (
  <View style={styles.tile}>
    <AppText style={styles.title} numberOfLines={2}>
      {job.title}
    </AppText>
    <View style={styles.row}>
      <TileLogo job={job} width={50} />
      <View style={styles.texts}>
        <AppText style={styles.company} numberOfLines={2}>
          {job.company?.name}
        </AppText>
        <AppText style={styles.salary} numberOfLines={1}>
          {job.salary}
        </AppText>
        <Distance range={job.distanceRange} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  tile: { width: 200, gap: 8, padding: 10, borderRadius: 10, backgroundColor: ColorEnum.white },
  title: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  company: { fontSize: 11, lineHeight: 14, fontWeight: '400', color: ColorEnum.gray500 },
  salary: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: ColorEnum.main },
});
