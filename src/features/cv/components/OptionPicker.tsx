import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** One of a few values: a small button that opens the others. */
export function OptionPicker<Value extends string>({ title, value, options, onChange }: OptionPickerProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  const choose = (chosen: Value) => {
    setOpen(false);
    onChange(chosen);
  };
  const label = options.find(option => option.value === value)?.title;
  return (
    <>
      <Touchable onPress={() => setOpen(true)} aria-label={`${title}: ${label}`} style={styles.button}>
        <AppText style={styles.label}>{label}</AppText>
        <VectorIcon kind="solid" name="caret-down" size={16} color={ColorEnum.gray700} />
      </Touchable>
      <Sheet open={isOpen} onClose={() => setOpen(false)} title={title} contentStyle={styles.options}>
        {options.map(option => (
          <Touchable
            key={option.value}
            hitSlop={0}
            role="radio"
            aria-label={option.title}
            aria-checked={option.value === value}
            onPress={() => choose(option.value)}
            style={styles.option}
          >
            <AppText style={[styles.optionLabel, option.value === value && styles.chosen]}>{option.title}</AppText>
            {option.value === value && <VectorIcon kind="regular" name="check" size={18} color={ColorEnum.main} />}
          </Touchable>
        ))}
      </Sheet>
    </>
  );
}
type OptionPickerProps<Value> = {
  title: string;
  value: Value;
  options: readonly { value: Value; title: string }[];
  onChange: (value: Value) => void;
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  options: { paddingTop: 4 },
  option: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 52, paddingVertical: 8 },
  optionLabel: { flexShrink: 1, fontSize: 14, lineHeight: 22 },
  chosen: { fontWeight: '600', color: ColorEnum.main },
});
