import { useEffect, useRef } from 'react';
import { getAccessToken } from '#/services/http/accessToken';

/** For requests that a screen makes itself. Each errand can tell whether it is over: the screen has gone, or another user has come. */
export function useErrand() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return () => {
    const token = getAccessToken();
    return () => isGone.current || token !== getAccessToken();
  };
}
