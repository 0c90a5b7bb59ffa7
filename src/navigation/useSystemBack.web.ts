import { useEffect } from 'react';
import { navigationRef } from '#/services/navigation';
import { listenToBack } from '#/UIComponents/backPress';

/** The browser's twin of the back key: Escape goes back, unless a box or sheet has taken it. */
export function useSystemBack() {
  useEffect(
    () =>
      listenToBack(() => {
        const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
        if (canGoBack) navigationRef.goBack();
        return canGoBack;
      }),
    [],
  );
}
