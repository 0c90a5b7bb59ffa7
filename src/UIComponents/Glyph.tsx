import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import SimpleLineIcons from '@expo/vector-icons/SimpleLineIcons';
import type { TextProps } from 'react-native';
import { fontelloConfig, type GlyphName, Icon } from './IconFont';

/** A glyph of the icon font that callers name by a key; every other key means the app's own. Unknown names draw nothing. */
export function Glyph({ set, name, ...given }: GlyphProps) {
  // Its letter means nothing to screen readers.
  const others = { 'aria-hidden': true, ...given };
  if (set === 'MDIcon') return isKey(MaterialCommunityIcons.glyphMap, name) && <MaterialCommunityIcons name={name} {...others} />;
  if (set === 'Ionicons' || set === 'IonIcon') return isKey(Ionicons.glyphMap, name) && <Ionicons name={name} {...others} />;
  if (set === 'SimpleLineIcons') return isKey(SimpleLineIcons.glyphMap, name) && <SimpleLineIcons name={name} {...others} />;
  return isOwn(name) && <Icon name={name} {...others} />;
}
type GlyphProps = TextProps & { set?: string; name: string; size?: number; color?: string };

const isKey = <Names extends object>(names: Names, name: PropertyKey): name is keyof Names => Object.hasOwn(names, name);
const isOwn = (name: string): name is GlyphName => fontelloConfig.glyphs.some(({ css }) => css === name);
