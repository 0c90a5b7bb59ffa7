import { useState } from 'react';

/** Loads a section when it comes into view for the first time; give `enter` to the `InViewport` around the whole of it, as a fast scroll passes the header. */
export function useFirstSight(load?: () => void) {
  const [wasSeen, setSeen] = useState(false);
  const enter = () => {
    if (wasSeen) return;
    setSeen(true);
    load?.();
  };
  return { wasSeen, enter };
}
