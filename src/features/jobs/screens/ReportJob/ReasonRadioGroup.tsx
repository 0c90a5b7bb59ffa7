import { StyleSheet, View } from 'react-native';
import { AppText } from '#/UIComponents/AppText';
import { RadioMark } from '#/UIComponents/Form/ChoiceRow';
import { Touchable } from '#/UIComponents/Touchable';

type ReasonRadioGroupProps = { data: { label: string; value: string }[]; selected: string; onChange: (value: string) => void };

/** Only the circles take a press. */
export const ReasonRadioGroup = ({ data, selected, onChange }: ReasonRadioGroupProps) => (
  <View style={styles.rows} role="radiogroup">
    {data.map(({ label, value }) => (
      <View key={value} style={styles.row}>
        <Touchable
          role="radio"
          aria-label={label}
          aria-checked={value === selected}
          hitSlop={{ top: 4, bottom: 4, left: 16, right: 8 }}
          onPress={() => onChange(value)}
        >
          <RadioMark active={value === selected} />
        </Touchable>
        <AppText style={styles.label}>{label}</AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  label: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '400' },
});
