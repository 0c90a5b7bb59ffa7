import { Text as PlatformText, type TextProps } from 'react-native';
import { fitted, listed, withFontFile } from './AppText';

let defaults: TextProps = {};

/** Makes `props` the properties of every text that has none of its own. Call it once, before anything is drawn. */
export function setCustomText(props: TextProps) {
  defaults = props;
}

/** The platform's text over these defaults, without the colour of `AppText`. */
export function Text({ style, ...others }: TextProps) {
  const wanted = withFontFile([defaults.style, ...listed(style)]);
  return <PlatformText {...defaults} {...others} style={fitted(wanted, others)} />;
}
