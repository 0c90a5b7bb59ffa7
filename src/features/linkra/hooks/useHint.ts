import { useEffect, useState } from 'react';
import { storage } from '#/platform/storage';

/** A card that shows until the user closes it, once for all on this device. */
export function useHint(key: string) {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    void storage.getItem(key).then(
      value => setShown(value === null),
      () => {},
    );
  }, [key]);
  const hide = () => {
    setShown(false);
    void storage.setItem(key, 'true').catch(() => {});
  };
  return [isShown, hide] as const;
}
