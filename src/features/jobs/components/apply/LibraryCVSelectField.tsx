import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { UpdatedAt } from './UpdatedAt';

/** The CV chosen from the user's library. */
export const LibraryCVSelectField = ({ title, updatedAt, onPress }: { title?: string; updatedAt?: Date; onPress: () => void }) => (
  <Touchable hitSlop={0} onPress={onPress} style={styles.field}>
    <View style={styles.fill}>
      <AppText style={[styles.title, !title && styles.placeholder]} numberOfLines={1}>
        {title || 'Chọn CV'}
      </AppText>
      <UpdatedAt date={updatedAt} />
    </View>
    <VectorIcon kind="regular" name="chevron-down" size={16} color={ColorEnum.gray500} />
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
  },
  fill: { flex: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  placeholder: { fontWeight: '400', color: ColorEnum.neutral30 },
});
