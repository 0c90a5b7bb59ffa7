import { useState } from 'react';

/** Loads a section when its header comes into view for the first time; give `enter` to the `InViewport` around it. */
export function useFirstSight(load?: () => void) {
  const [wasSeen, setSeen] = useState(false);
  const enter = () => {
    if (wasSeen) return;
    setSeen(true);
    load?.();
  };
  return { wasSeen, enter };
}
