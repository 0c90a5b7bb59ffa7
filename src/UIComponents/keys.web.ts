/** Browsers press elements of their own by key. The app's are others, whatever their role. */
export function pressByKeys() {
  window.addEventListener('keydown', press, true);
}

function press(event: KeyboardEvent) {
  const { key, target, repeat } = event;
  if (!(target instanceof HTMLElement) || !target.matches(pressable) || target.matches('a[href], button, input')) return;
  if (key !== 'Enter' && (key !== ' ' || target.matches('[role=link]'))) return;
  event.preventDefault();
  event.stopPropagation();
  if (!repeat) target.click();
}
const pressable = ['link', 'button', 'menuitem', 'checkbox', 'radio', 'switch', 'tab'].map(role => `[role=${role}]`).join();

/** Lets arrow keys turn what has the focus. */
export const turnedByKeys = (turn: (steps: number) => void) => ({
  tabIndex: 0 as const,
  onKeyDown: (event: KeyboardEvent) => {
    const steps = arrows.get(event.key);
    if (!steps) return;
    event.preventDefault();
    turn(steps);
  },
});
const arrows = new Map([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
  ['PageUp', -10],
  ['PageDown', 10],
]);
