import { useEffect, useRef } from 'react';

/** Tells what was typed last once the typing has paused for `delay` milliseconds, and nothing once the field has gone. */
export function useTypingPause(delay: number, tell: (text: string) => void) {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  const cancel = () => clearTimeout(pause.current);
  const type = (text: string) => {
    cancel();
    pause.current = setTimeout(() => tell(text), delay);
  };
  return { type, cancel };
}
