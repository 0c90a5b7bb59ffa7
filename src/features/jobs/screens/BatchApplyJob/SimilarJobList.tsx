import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { openAbove } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { List } from '#/UIComponents/List';
import type { Id, JobRecord } from '../../model';
import { SimilarJobItem } from './SimilarJobItem';

type SimilarJobListProps = { jobs: JobRecord[]; selectedJobIds: Id[]; toggleSelectedJobIds: (jobId: Id) => void };

export function SimilarJobList({ jobs, selectedJobIds, toggleSelectedJobIds }: SimilarJobListProps) {
  return (
    <List
      data={jobs}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <SimilarJobItem
          job={item}
          active={selectedJobIds.includes(item.id)}
          onPress={() => toggleSelectedJobIds(item.id)}
          onTitlePress={() => openAbove('PreviewJobDetail', { jobId: item.id })}
        />
      )}
      ListHeaderComponent={
        <View style={styles.head}>
          <AppText style={styles.title} role="heading">
            Chọn công việc ứng tuyển
          </AppText>
          <AppText style={styles.note}>Xem thêm các tin tuyển dụng liên quan dưới đây và nộp hồ sơ cho việc làm phù hợp.</AppText>
        </View>
      }
      empty={<View />}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  content: { gap: 12, padding: 16, paddingBottom: 24 },
  head: { gap: 4, paddingBottom: 4 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  note: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
