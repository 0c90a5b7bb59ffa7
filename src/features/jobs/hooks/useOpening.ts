import { useEffect, useEffectEvent, useState } from 'react';

/** Loads as soon as the screen is there. True until then: what the store holds by that time is of another visit. */
export function useOpening(load: () => void) {
  const [isOpening, setOpening] = useState(true);
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
    setOpening(false);
  }, []);
  return isOpening;
}
