import { useEffect, useRef, useState } from 'react';

/** Whether an input has the focus. A press on what shows only then takes the focus away, and still has to find it there. */
export function useTyping() {
  const [isTyping, setTyping] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  return {
    isTyping,
    onFocus: () => {
      clearTimeout(leaving.current);
      setTyping(true);
    },
    onBlur: () => {
      leaving.current = setTimeout(() => setTyping(false), 200);
    },
  };
}
