import { AccessibilityInfo, type HostInstance, TextInput, type View } from 'react-native';

let pressed: HostInstance | undefined;
/** A phone does not tell where its screen reader is. It was there at the last press. */
export const notePress = (view?: HostInstance) => {
  pressed = view;
};

/** Leads the screen reader to a view. For one that has gone meanwhile, Android would report an error. */
export function focusOn(view?: HostInstance | null) {
  if (view?.isConnected) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Leads to the message under a field, unless the check has led to the field itself, which says it too. */
export function focusOnFault(message: HostInstance) {
  const written = TextInput.State.currentlyFocusedInput();
  if (!written || !message.parentElement?.contains(written)) focusOn(message);
}

/** Leads the screen reader to a new screen, unless a field there has called it already. One that has gone is still named. */
export function arriveOn(screen: View | null) {
  if (!TextInput.State.currentlyFocusedInput()?.isConnected) focusOn(screen);
}

/** Called as something covers the floor. Gives what leads back to where the user was on it. */
export function leaveFocus(_floor: View | null) {
  const before = pressed;
  return () => focusOn(before);
}

/** `aria-hidden` is enough on phones. */
export const setReachable = (_view: View | null, _isReachable: boolean) => {};
