import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

/** The colours of a template; the chosen one is ticked. */
export const ColorDots = ({ colors, selected, onSelect, size = 40, style }: ColorDotsProps) => (
  <View role="radiogroup" aria-label="Màu sắc" style={[styles.row, style]}>
    {colors.map((color, index) => (
      <Touchable
        key={color}
        hitSlop={4}
        role="radio"
        aria-label={`Màu ${index + 1}`}
        aria-checked={index === selected}
        onPress={() => onSelect(index)}
        style={[styles.dot, { width: size, height: size, backgroundColor: `#${color}` }]}
      >
        {index === selected && <VectorIcon kind="solid" name="check" size={16} color={ColorEnum.white} />}
      </Touchable>
    ))}
  </View>
);
type ColorDotsProps = {
  colors: string[];
  selected: number;
  onSelect: (index: number) => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  dot: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 20,
    borderColor: ColorEnum.white,
    boxShadow: '0 1px 6px rgba(1, 18, 34, 0.24)',
  },
});
