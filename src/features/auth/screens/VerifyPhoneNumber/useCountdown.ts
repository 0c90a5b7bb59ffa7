import { useEffect, useState } from 'react';

/** Seconds that are left. They pass by the clock, so that they do while the user reads the message in another app. */
export function useCountdown() {
  const [end, setEnd] = useState(0);
  const [now, setNow] = useState(0);
  useEffect(() => {
    if (!end) return;
    const timer = setInterval(() => {
      const time = Date.now();
      setNow(time);
      if (time >= end) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  const startCountdown = (seconds: number) => {
    const time = Date.now();
    setNow(time);
    setEnd(time + seconds * 1000);
  };
  return { remainingTime: Math.max(Math.ceil((end - now) / 1000), 0), startCountdown };
}
