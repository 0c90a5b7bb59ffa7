import { useEffect } from 'react';
import { linking } from '#/platform/linking';
import { dispatch, getState } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';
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

let hadWindow = false;

/** Android may close the app's window while the app runs on, as behind a podcast. The next one has a launch link of its own. */
export function noteWindow() {
  if (hadWindow) {
    linking.forgetLaunchLink();
    dispatch(uiActions.setHasHandledOpenWithLink({ value: false }));
  }
  hadWindow = true;
}

/**
 * For the introduction and home: follows the link that launched the app, once in a run, and those that arrive later. One that
 * finds neither of them, behind the splash, in a survey or at the sign-in, waits until the next has come to rest.
 */
export function useIncomingLinks() {
  useEffect(() => {
    const launching = getState()?.uiState.hasHandledOpenWithLink ? undefined : handleOpenByLink();
    followers += 1;
    const timer = setTimeout(async () => {
      // A link that brings a closed window back both launches it and arrives.
      const followed = await launching;
      if (missed && missed !== followed) handleOpenURL(missed);
      missed = undefined;
    }, 300);
    return () => {
      followers -= 1;
      clearTimeout(timer);
    };
  }, []);
}
