import { useEffect } from 'react';
import { linking } from '#/platform/linking';
import { getState } from '#/services/store/current';
import { handleOpenByLink, handleOpenURL } from '#/services/utilities/deepLinks';

/** How many screens that follow links are there, and the last link that arrived without one. */
let followers = 0;
let missed: string | undefined;

/** Called once, at the start. */
export function hearLinks() {
  linking.onLink(link => {
    if (followers) handleOpenURL(link);
    else missed = link;
  });
}

/**
 * For the introduction and home: follows the link that launched the app, once in a run, and those that arrive later. One that
 * finds neither of them, behind the splash, in a survey or at the sign-in, waits until the next has come to rest.
 */
export function useIncomingLinks() {
  useEffect(() => {
    if (!getState()?.uiState.hasHandledOpenWithLink) void handleOpenByLink();
    followers += 1;
    const timer = setTimeout(() => {
      if (missed) handleOpenURL(missed);
      missed = undefined;
    }, 300);
    return () => {
      followers -= 1;
      clearTimeout(timer);
    };
  }, []);
}
