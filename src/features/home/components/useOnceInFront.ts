import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Acts when the page lies in front for the first time. It may be built below the screen where a guest signs in. */
export function useOnceInFront(act: () => void) {
  const isInFront = useIsFocused();
  const hasActed = useRef(false);
  const actOnce = useEffectEvent(act);
  useEffect(() => {
    if (!isInFront || hasActed.current) return;
    hasActed.current = true;
    actOnce();
  }, [isInFront]);
}
