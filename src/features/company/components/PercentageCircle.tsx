import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { configs } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';

type PercentageCircleProps = { percentage: number; color?: string; size: number; strokeWidth: number; style?: StyleProp<ViewStyle> };

/** A ring, coloured clockwise from the top as far as the share goes. `strokeWidth` is that of both its sides together. */
export function PercentageCircle({ percentage, color = configs.mainColor, size, strokeWidth, style }: PercentageCircleProps) {
  const width = strokeWidth / 2;
  const radius = (size - width) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };
  return (
    <View style={[styles.box, { width: size, height: size }, style]}>
      <Svg width={size} height={size} style={styles.ring}>
        <Circle {...ring} stroke={configs.colors.flat.silver} />
        <Circle {...ring} stroke={color} strokeDasharray={[(length * percentage) / 100, length]} />
      </Svg>
      <AppText style={[styles.text, { color }]}>{percentage}%</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  text: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
});
