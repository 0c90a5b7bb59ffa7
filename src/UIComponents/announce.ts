import { AccessibilityInfo } from 'react-native';

/** Screen readers tell what has changed, wherever the user is. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
