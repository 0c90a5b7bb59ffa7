import { useCallback, useEffect, useRef } from 'react';
import { getAccessToken } from './accessToken';

/** Begun with a request. Tells later whether another user has come. */
export function watchUser() {
  const token = getAccessToken();
  return () => token !== getAccessToken();
}

/**
 * For requests that a screen makes itself: `const isLate = begin()` with each, and nothing of its answer once `isLate()`. That is
 * when the screen has gone or another user has come, with `latest` also when a newer request has begun. A guest who signs in
 * meanwhile still waits for it.
 */
export function useRequests({ latest = false } = {}) {
  const current = useRef<object | undefined>({});
  useEffect(() => {
    current.current ??= {};
    return () => {
      current.current = undefined;
    };
  }, []);
  // Effects that load depend on it, and must not run again for that.
  return useCallback(() => {
    if (latest && current.current) current.current = {};
    const own = current.current;
    const isForGuest = !getAccessToken();
    const hasUserChanged = watchUser();
    return () => !own || own !== current.current || (!isForGuest && hasUserChanged());
  }, [latest]);
}
