import { use } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { FieldContext } from '#/UIComponents/Form/fieldContext';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type Option = { value: number; label: string; picture?: ImageSourcePropType };
type OptionChipsProps = { options: Option[]; value?: number; onChange: (value: number) => void; pictureSize?: number };

/** One choice out of a few, as pills. They keep their size when chosen, so that the others stay where they are. */
export const OptionChips = ({ options, value: chosen, onChange, pictureSize = 20 }: OptionChipsProps) => (
  <View role="radiogroup" aria-label={use(FieldContext).label} style={styles.chips}>
    {options.map(({ value, label, picture }) => {
      const isChosen = String(value) === String(chosen);
      return (
        <Touchable
          key={value}
          role="radio"
          aria-checked={isChosen}
          hitSlop={4}
          onPress={() => onChange(value)}
          style={[styles.chip, isChosen && styles.chosen]}
        >
          {picture && <Image source={picture} style={{ width: pictureSize, height: pictureSize }} resizeMode="contain" />}
          <AppText style={[styles.label, isChosen && styles.chosenLabel]}>{label}</AppText>
          {isChosen && (
            <View style={styles.mark}>
              <VectorIcon kind="solid" name="check" size={10} color={ColorEnum.white} />
            </View>
          )}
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
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  chosen: { borderColor: ColorEnum.accentPrimary60, backgroundColor: ColorEnum.accentPrimary20 },
  label: { fontSize: 14, lineHeight: 20, color: ColorEnum.neutral50 },
  chosenLabel: { color: ColorEnum.accentPrimary90 },
  mark: {
    position: 'absolute',
    top: -5,
    right: 2,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ColorEnum.accentPrimary60,
  },
});
