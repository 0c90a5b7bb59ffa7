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
    queueMicrotask(() => {
      if (!floor.inert && !floor.contains(document.activeElement)) before.focus({ preventScroll: true });
    });
  };
}
