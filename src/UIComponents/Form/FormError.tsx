import { useEffect } from 'react';
import { AccessibilityInfo, Platform, type StyleProp, type TextStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';

/** The message under a field that fails. Without one it takes no room. */
export function FormError({ message, style }: { message?: string; style?: StyleProp<TextStyle> }) {
  useEffect(() => {
    // Android reads live regions aloud by itself.
    if (message && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [message]);
  if (!message) return null;
  return (
    <AppText role="alert" aria-live="polite" style={[{ fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.red50 }, style]}>
      {message}
    </AppText>
  );
}
