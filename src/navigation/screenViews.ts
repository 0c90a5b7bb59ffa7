import type { NavigationState } from '@react-navigation/native';
import { gaEvents, trackingEvent, trackingNoAuth } from '#/services/analytics';
import { currentScreen, ScreenName } from '#/services/navigation';

let recorded = '';

/** At a screen's first drawing, the screen that was in front before it. */
export const previousScreen = () => recorded || undefined;

/** Reports the screen in front after every change. Another job on the same screen counts as another view. */
export function logScreenView(state?: NavigationState) {
  const name = currentScreen();
  if (name === ScreenName.JobDetail && state) logView(name, { jobId: jobIdOf(state.routes.at(-1)?.params) });
  else if (name && name !== recorded) logView(name);
  recorded = name;
}
const jobIdOf = (params?: object) => (params && 'jobId' in params ? params.jobId : undefined);

function logView(name: string, extra?: object) {
  const referer = recorded;
  if (name === ScreenName.AuthScreen) trackingNoAuth(gaEvents.LOGIN_SCREEN, { referer });
  if (name === ScreenName.Register) trackingNoAuth(gaEvents.REGISTER_SCREEN, { referer });
  trackingEvent(gaEvents.SCREENVIEW, { p_n: name, referer, ...extra });
}
