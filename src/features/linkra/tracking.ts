import { type EventName, trackingEvent } from '#/services/analytics';

/** The chat's events tell their facts in one record, under `oth`. */
export function trackChat(event: EventName, facts: Record<string, unknown>) {
  const parameters: Record<never, never> = { oth: facts };
  trackingEvent(event, parameters);
}
