import createIconSet from '@expo/vector-icons/createIconSet';
import type { TextProps } from 'react-native';
import { fontelloConfig, type GlyphName, glyphNames } from './generated/fontelloConfig';

export { fontelloConfig, type GlyphName, glyphNames };

type Props = TextProps & { name: GlyphName; size?: number; color?: string };

const codes = Object.fromEntries(fontelloConfig.glyphs.map(({ css, code }) => [css, code]));
const Glyph = createIconSet(codes, 'VelkaIcons', require('../../assets/fonts/VelkaIcons.ttf'));

/** A glyph of the app's own icon font. */
export const Icon = (props: Props) => <Glyph aria-hidden {...props} />;
