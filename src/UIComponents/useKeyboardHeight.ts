import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of the screen the keyboard covers; 0 while it is away. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const show = ({ endCoordinates }: KeyboardEvent) => setHeight(endCoordinates.height);
    const hide = () => setHeight(0);
    // iOS tells before the keyboard moves, Android only after.
    const listeners = [
      Keyboard.addListener('keyboardWillShow', show),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return height;
}

/** What the system's own buttons take of a bar at the lower edge; nothing while the keyboard covers them. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  const isCovered = useKeyboardHeight() > 0;
  return isCovered ? 0 : bottom;
}
