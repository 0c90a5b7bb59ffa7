import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FormKit } from '#/UIComponents/Form/FormKit';
import type { Id } from '../../model';

type SelectAllJobsBarProps = { count: number; selectedJobIds: Id[]; onPressSelectAll: () => void };

export function SelectAllJobsBar({ count, selectedJobIds, onPressSelectAll }: SelectAllJobsBarProps) {
  return (
    <View style={styles.bar}>
      <AppText style={styles.text}>
        <AppText style={styles.count}>{`${selectedJobIds.length}/${count}`}</AppText> đang chọn
      </AppText>
      <FormKit.CheckBox label="Chọn tất cả" active={selectedJobIds.length >= count} onPress={onPressSelectAll} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 12 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  count: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
});
