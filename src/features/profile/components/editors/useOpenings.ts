import { useState } from 'react';

/** What a page over the screen was opened with. `times` tells the openings apart, so that each starts anew. */
export function useOpenings<Options>() {
  const [{ open, times, options }, setOpening] = useState<{ open: boolean; times: number; options?: Options }>({ open: false, times: 0 });
  const show = (given: Options) => setOpening(last => ({ open: true, times: last.times + 1, options: given }));
  const close = () => setOpening(last => ({ ...last, open: false }));
  return { open, times, options, show, close };
}
