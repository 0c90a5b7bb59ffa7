import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SurfaceContext } from './usePress';

/** Ends what scrolls down to the edge of the screen, so that its last lines come clear of the system's own buttons. */
export function RoomBelow() {
  const bottom = use(SafeAreaInsetsContext)?.bottom;
  // Tabs and sheets end above them.
  const isClear = use(BottomTabBarHeightContext) !== undefined || use(SurfaceContext) !== undefined;
  return bottom && !isClear ? <View style={{ height: bottom }} /> : null;
}
