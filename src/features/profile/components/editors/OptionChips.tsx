import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type OptionChipsProps = { options: { value: number; label: string }[]; value?: number; onChange: (value: number) => void };

/** One choice out of a few, as pills. */
export const OptionChips = ({ options, value: chosen, onChange }: OptionChipsProps) => (
  <View role="radiogroup" style={styles.chips}>
    {options.map(({ value, label }) => {
      const isChosen = value === chosen;
      return (
        <Touchable
          key={value}
          role="radio"
          aria-checked={isChosen}
          hitSlop={4}
          onPress={() => onChange(value)}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          {isChosen && <VectorIcon kind="regular" name="check" size={12} color={ColorEnum.accentPrimary60} />}
          <AppText style={[styles.label, isChosen && styles.chosenLabel]}>{label}</AppText>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  chosen: { borderColor: ColorEnum.accentPrimary60, backgroundColor: ColorEnum.accentPrimary20 },
  label: { fontSize: 14, lineHeight: 20, color: ColorEnum.neutral50 },
  chosenLabel: { fontWeight: '600', color: ColorEnum.accentPrimary90 },
});
