import type { HostInstance, View } from 'react-native';

// In the browser a view is an element of the page.

/** The browser itself knows where the user is. */
export const notePress = () => {};

export function focusOn(view?: HostInstance | null) {
  if (!(view instanceof HTMLElement) || view.contains(document.activeElement)) return;
  view.tabIndex = -1;
  view.style.outline = 'none';
  view.focus({ preventScroll: true });
}

/** The field above may have the focus already. */
export function focusOnFault(message: HostInstance) {
  if (!message.parentElement?.contains(document.activeElement as never)) focusOn(message);
}

/** The focus was left on the screen before, and is nowhere now. */
export function arriveOn(screen: View | null) {
  if (document.activeElement === document.body) focusOn(screen);
}

/** Keys pass by what screen readers pass by. */
export const setReachable = (view: View | null, isReachable: boolean) => {
  if (view instanceof HTMLElement) view.inert = !isReachable;
};

/** Keys and screen readers pass by what is covered. */
export function leaveFocus(floor: View | null) {
  if (!(floor instanceof HTMLElement)) return;
  const before = document.activeElement;
  floor.inert = true;
  return () => {
    floor.inert = false;
    // A text field would bring the keyboard back.
    const isWelcome = before instanceof HTMLElement && floor.contains(before) && !before.matches('input, textarea');
    if (!isWelcome) return;
    // React puts the focus back to where it was before a change of the page.
    queueMicrotask(() => goBackTo(before, floor));
  };
}

function goBackTo(before: HTMLElement, floor: HTMLElement, frames = 30) {
  if (floor.inert || !before.isConnected || floor.contains(document.activeElement)) return;
  before.focus({ preventScroll: true });
  // A screen that lay below another one shows itself a moment later.
  if (document.activeElement !== before && frames) requestAnimationFrame(() => goBackTo(before, floor, frames - 1));
}
