const listeners: (() => boolean)[] = [];

/** The browser's twin: the Escape key is the back action. */
export function listenToBack(onBack: () => boolean) {
  if (listeners.length === 0) window.addEventListener('keydown', onKey, true);
  listeners.push(onBack);
  return () => {
    listeners.splice(listeners.indexOf(onBack), 1);
    if (listeners.length === 0) window.removeEventListener('keydown', onKey, true);
  };
}

function onKey(event: KeyboardEvent) {
  if (event.key === 'Escape' && listeners.toReversed().some(listener => listener())) event.stopImmediatePropagation();
}
