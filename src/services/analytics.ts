import { logEvent } from '#/platform/analytics';
import type { EventName } from './analyticsEvents';
import { type EventParameters, others } from './dataServices/others';
import { getUserId } from './store/current';

export { type EventName, gaEvents } from './analyticsEvents';

/** Tells the analytics service, and for a signed-in user the tracking host as well. */
export function trackingEvent(event: EventName, parameters?: EventParameters) {
  logEvent(event, parameters);
  const userId = getUserId();
  if (userId) copyToTrackingHost(event, userId, parameters);
}

/** For the screens before the sign-in: only the tracking host, without a user. */
export const trackingNoAuth = (event: EventName, parameters?: EventParameters) => copyToTrackingHost(event, '', parameters);

/** Nobody waits for it, and a lost record stays lost. */
function copyToTrackingHost(event: EventName, userId: number | string, parameters?: EventParameters) {
  others.logTA(event, userId, parameters).catch(() => {});
}
