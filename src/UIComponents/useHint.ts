import { useEffect, useState } from 'react';
import { storage } from '#/platform/storage';

/** A hint that shows until the user closes it, once for all on this phone, which notes `mark` under the key. */
export function useHint(key: string, mark = 'true') {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    storage.getItem(key).then(
      value => setShown(value === null),
      () => {},
    );
  }, [key]);
  const close = () => {
    setShown(false);
    storage.setItem(key, mark).catch(() => {});
  };
  return [isShown, close] as const;
}
