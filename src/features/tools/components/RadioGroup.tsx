import { StyleSheet, View } from 'react-native';
import { FormRadio } from '#/UIComponents/Form/FormRadio';

type RadioGroupProps = {
  label: string;
  options: readonly { value: number; label: string }[];
  value: number;
  onChange: (value: number) => void;
  /** One beside the other, as wide as their labels ask for. */
  row?: boolean;
};

export const RadioGroup = ({ label, options, value, onChange, row = false }: RadioGroupProps) => (
  <View role="radiogroup" aria-label={label} style={row ? styles.row : styles.column}>
    {options.map(option => (
      <FormRadio
        key={option.value}
        label={option.label}
        active={option.value === value}
        onPress={() => onChange(option.value)}
        style={row && { flexGrow: 1, flexShrink: 1, flexBasis: 28 + option.label.length * 7 }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16, paddingVertical: 4 }, column: { gap: 12, paddingVertical: 4 } });
