import { parseDateCVOnline } from '#/services/utilities/time';
import type { AppEvent } from './model';

/** Seconds from one moment to the other, the rest of a second dropped. */
const secondsTo = (date: Date, from: number) => Math.trunc((date.getTime() - from) / 1000);

/**
 * From ten minutes before its start an event is one to watch, no longer one to register for. Its stream can be opened until an
 * hour after the end. A time that cannot be read fits neither.
 */
export function phaseOf({ start, end }: Pick<AppEvent, 'start' | 'end'>, now = Date.now()) {
  const isLive = secondsTo(parseDateCVOnline(start), now) <= 600;
  return { isLive, isOnAir: isLive && -secondsTo(parseDateCVOnline(end), now) <= 3600 };
}

/** The events that are yet to begin, without the one on show. */
export const upcomingEvents = (events: AppEvent[], shown?: AppEvent, now = Date.now()) =>
  events.filter(({ id, start }) => id !== shown?.id && parseDateCVOnline(start).getTime() > now);
