import { useState } from 'react';

/** The text of a field: the one it starts with, which may arrive late, until the user types. Typed text is never replaced. */
export function useFieldText(initial = '') {
  const [typed, setTyped] = useState<string>();
  return { text: typed ?? initial, isTyped: typed !== undefined, setText: setTyped };
}
