import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { type Drawing, type IconName, iconRegistry, type Paint } from './iconRegistry';

type Props = {
  name?: IconName | (string & {});
  size?: number;
  color?: string;
  /** Outline colour of the drawings that have one. */
  stroke?: string;
  style?: StyleProp<ViewStyle>;
};

/** A named icon in a square box. An unknown name takes no room. */
export function SvgIcon({ name, size = moderateScale(24), color = ColorEnum.secondary, stroke, style }: Props) {
  if (!isKnown(name)) return <View />;

  const drawing: Drawing = iconRegistry[name];
  const paints: Record<Paint, string> = {
    fill: color,
    stroke: stroke ?? ColorEnum.secondary,
    line: stroke ?? color,
    green: ColorEnum.green500,
    none: 'none',
  };
  const inherited = drawing.inherits ? { fill: color, stroke } : undefined;

  return (
    <Svg viewBox={drawing.box ?? '0 0 256 256'} {...inherited} aria-hidden style={[styles.box, style, { width: size, height: size }]}>
      {drawing.shapes.map(shape => (
        <Path
          key={shape.d}
          d={shape.d}
          strokeWidth={shape.width}
          strokeLinecap="round"
          strokeLinejoin="round"
          {...(shape.fill && { fill: paints[shape.fill] })}
          {...(shape.stroke && { stroke: paints[shape.stroke] })}
        />
      ))}
    </Svg>
  );
}

const isKnown = (name = ''): name is IconName => Object.hasOwn(iconRegistry, name);

const styles = StyleSheet.create({
  box: { flexShrink: 0 },
});
