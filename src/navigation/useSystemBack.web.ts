import { useEffect } from 'react';
import { navigationRef } from '#/services/navigation';

/** The browser's twin of the back key: Escape goes back, unless a box or sheet has taken it. */
export function useSystemBack() {
  useEffect(() => {
    const onKey = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
    };
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, []);
}
