import type { StyleProp, TextStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';

/** The message under a field that fails. Without one it takes no room. */
export function FormError({ message, style }: { message?: string; style?: StyleProp<TextStyle> }) {
  if (!message) return null;
  return (
    <AppText role="alert" aria-live="polite" style={[{ fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.red50 }, style]}>
      {message}
    </AppText>
  );
}
