import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';

/** A chip that can be chosen, alone or with others. */
export function ItemSelectType({ label, active = false, onPress }: { label: string; active?: boolean; onPress?: () => void }) {
  return (
    <Touchable role="checkbox" aria-checked={active} hitSlop={4} onPress={onPress} style={[styles.chip, active && styles.active]}>
      {active && <VectorIcon kind="regular" name="check" size={16} color={ColorEnum.white} />}
      <AppText style={[styles.label, active && { color: ColorEnum.white }]}>{label}</AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: ColorEnum.neutral10,
  },
  active: { borderColor: ColorEnum.green500, backgroundColor: ColorEnum.green500 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '400', color: ColorEnum.neutral50 },
});
