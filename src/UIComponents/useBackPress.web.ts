import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

const listeners: (() => boolean)[] = [];

/** The browser's twin: the Escape key is the back action. */
export function useBackPress(active: boolean, onBack: () => void) {
  const navigation = use(NavigationContext);
  const back = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    if (!active) return;
    const listener = () => back();
    if (listeners.length === 0) window.addEventListener('keydown', onKey, true);
    listeners.push(listener);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (listeners.length === 0) window.removeEventListener('keydown', onKey, true);
    };
  }, [active]);
}

function onKey(event: KeyboardEvent) {
  if (event.key === 'Escape' && listeners.toReversed().some(listener => listener())) event.stopImmediatePropagation();
}
