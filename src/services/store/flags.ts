import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { purge } from './purge';

const names = /^(is(Load|Logging|Sending)|isProfileUpdating$|refreshing|isRefresing$|loadingConfigSuccess$)/;

/** A flag that tells of work under way. It means nothing without that work, so it survives neither a restart nor the purge. */
export const isWorkFlag = (field: string) => names.test(field);

/** At the purge every run in flight ends, so its flags fall as well, also in the slices that keep their state. */
export function loweringFlags<S extends Record<string, object>>(root: Reducer<S, UnknownAction>): Reducer<S, UnknownAction> {
  const initial = root(undefined, { type: 'store/initial' });
  const lowered = (name: string, slice: object) => {
    const fresh = Object.entries(initial[name]).filter(([field]) => isWorkFlag(field));
    return fresh.some(([field, value]) => Reflect.get(slice, field) !== value) ? { ...slice, ...Object.fromEntries(fresh) } : slice;
  };
  return (state, action) => {
    const next = root(state, action);
    if (!purge.match(action)) return next;
    return { ...next, ...Object.fromEntries(Object.entries(next).map(([name, slice]) => [name, lowered(name, slice)])) };
  };
}
