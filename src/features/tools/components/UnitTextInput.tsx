import { StyleSheet, type TextInputProps, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText, appTextStyle } from '#/UIComponents/AppText';
import { Input } from '#/UIComponents/Form/Input';

type UnitTextInputProps = TextInputProps & { unit: string; disable?: boolean };

/** An amount and what it counts. */
export const UnitTextInput = ({ unit, disable = false, ...field }: UnitTextInputProps) => (
  <View style={[styles.box, disable && styles.disabled]}>
    <Input
      keyboardType="decimal-pad"
      returnKeyType="done"
      {...field}
      editable={!disable}
      aria-disabled={disable}
      style={appTextStyle([styles.field, disable && styles.greyed])}
    />
    <AppText style={styles.unit}>({unit})</AppText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
  },
  disabled: { backgroundColor: ColorEnum.neutral10 },
  field: { flex: 1, minWidth: 0, paddingVertical: 8, textAlign: 'right', fontSize: 16, fontWeight: '600' },
  greyed: { color: ColorEnum.gray500 },
  unit: { fontSize: 14, fontWeight: '400', color: ColorEnum.gray500 },
});
