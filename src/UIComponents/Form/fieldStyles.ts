import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';

/** What the fields of all forms have in common. Least heights instead of heights leave room for a larger system font. */
export const fieldStyles = StyleSheet.create({
  box: {
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  invalid: { borderColor: ColorEnum.red50 },
  disabled: { backgroundColor: ColorEnum.neutral20 },
  value: { fontSize: 14, fontWeight: '400', letterSpacing: 0.14, color: ColorEnum.neutral50 },
  placeholder: { fontSize: 14, fontWeight: '400', letterSpacing: 0.14, color: ColorEnum.neutral30 },
  fill: { flex: 1 },
  // Without the least width, browsers keep an input wider than a narrow row.
  inputInRow: { flex: 1, minWidth: 0, minHeight: 38 },
});
