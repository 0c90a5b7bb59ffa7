import { useRef, useState } from 'react';

/** What is wrong with an entry. A request that runs keeps a second one off: each code takes one from the day's number. */
export function useRefusal() {
  const [error, setError] = useState<string>();
  const isAsking = useRef(false);
  const ask = async (request: () => Promise<string | undefined>) => {
    if (isAsking.current) return;
    isAsking.current = true;
    setError(await request());
    isAsking.current = false;
  };
  return { error, setError, ask };
}
