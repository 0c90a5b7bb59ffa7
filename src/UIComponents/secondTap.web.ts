import type { GestureResponderEvent } from 'react-native';

/** The browser counts the clicks itself. */
export const isSecondTap = (event?: GestureResponderEvent) => {
  const click: unknown = event?.nativeEvent;
  return click instanceof MouseEvent && click.detail > 1;
};
