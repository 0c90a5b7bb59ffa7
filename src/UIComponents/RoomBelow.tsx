import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';
import { SurfaceContext } from './usePress';

/** Ends what scrolls down to the edge of the screen, so that its last lines come clear of the system's own buttons. */
export function RoomBelow() {
  const bottom = use(SafeAreaInsetsContext)?.bottom;
  const isTyping = useKeyboardHeight() > 0;
  // Tabs and sheets end above them.
  const isClear = isTyping || use(BottomTabBarHeightContext) !== undefined || use(SurfaceContext) !== undefined;
  return bottom && !isClear ? <View style={{ height: bottom }} /> : null;
}
