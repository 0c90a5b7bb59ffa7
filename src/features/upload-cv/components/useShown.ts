import { useState } from 'react';

/** For a sheet that is shown for one of several things: it keeps that one while it moves out. */
export function useShown<Target>() {
  const [target, setTarget] = useState<Target>();
  const [isOpen, setOpen] = useState(false);
  return {
    target,
    isOpen,
    show: (next: Target) => {
      setTarget(next);
      setOpen(true);
    },
    hide: () => setOpen(false),
  };
}
