import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ColorEnum } from '#/services/colors';
import { aliases, drawings } from './generated/drawings';

type Drawings = typeof drawings;
type Aliases = typeof aliases;

export type VectorIconKind = keyof Drawings;
/** The icons of a style, under all their names. */
export type VectorIconName<Kind extends VectorIconKind = VectorIconKind> = Kind extends VectorIconKind
  ? keyof Drawings[Kind] | { [Alias in keyof Aliases]: Aliases[Alias] extends keyof Drawings[Kind] ? Alias : never }[keyof Aliases]
  : never;

type Props<Kind extends VectorIconKind> = {
  kind: Kind;
  name: VectorIconName<Kind>;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function VectorIcon<Kind extends VectorIconKind>({ kind, name, size = 16, color = ColorEnum.secondary, style }: Props<Kind>) {
  const paths = find(kind, String(name));
  return (
    <Svg viewBox="0 0 256 256" fill={color} aria-hidden style={[styles.box, style, { width: size, height: size }]}>
      {paths.map((d, i) => (
        <Path key={d} d={d} opacity={i < paths.length - 1 ? 0.2 : 1} />
      ))}
    </Svg>
  );
}

function find(kind: VectorIconKind, name: string): string[] {
  const icons: Record<string, string[]> = drawings[kind];
  const others: Record<string, string> = aliases;
  const key = Object.hasOwn(icons, name) ? name : Object.hasOwn(others, name) ? others[name] : '';
  return Object.hasOwn(icons, key) ? icons[key] : [];
}

const styles = StyleSheet.create({
  box: { flexShrink: 0 },
});
