import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { push } from '#/platform/push';

/** Whether the phone shows notifications of the app; nothing until that is known. Asked again when the user comes back, perhaps from the settings. */
export function useIsPushAllowed() {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    const check = () =>
      push.permission().then(
        level => setAllowed(level >= 1),
        () => {},
      );
    void check();
    const watching = AppState.addEventListener('change', state => {
      if (state === 'active') void check();
    });
    return () => watching.remove();
  }, []);
  return isAllowed;
}
