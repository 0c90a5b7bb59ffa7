import { CommonActions, StackActions } from '@react-navigation/native';
import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiBody, ApiResult } from '#/services/http/request';
import { getStateNavigation, navigationRef, type RouteName, ScreenName } from '#/services/navigation';
import { ask, behindLoading } from '#/services/store/ask';
import { closeRoute, routeInFront, sayWhy } from '#/services/store/change';

type Stack = NonNullable<ReturnType<typeof getStateNavigation>>;
type Place = { source: string; target: string };
/** How a form makes way once its work is done. */
type Leaving = (form: string) => void;
export type Leavings = { [Name in RouteName]?: Leaving };

/** The screen in front, the blocking loader aside, a tab by its own name. */
export function screenInFront(): string | undefined {
  const route = routeInFront();
  return route?.state?.routes[route.state.index ?? 0].name ?? route?.name;
}

/** Acts on a form while it is in front, else as soon as it is again. One that is gone needs nothing. */
function whenInFront(form: string, act: (place: Place, below?: Stack['routes'][number]) => void) {
  const stack = getStateNavigation();
  const index = stack?.routes.findIndex(({ key }) => key === form) ?? -1;
  if (!stack || index < 0) return;
  if (routeInFront()?.key === form) return act({ source: form, target: stack.key }, stack.routes[index - 1]);
  const stop = navigationRef.addListener('state', () => {
    stop();
    whenInFront(form, act);
  });
}

export const close: Leaving = form => whenInFront(form, () => closeRoute(form));

/** A profile screen takes the form's place and shows the section. */
export const openProfile =
  (section?: string): Leaving =>
  form =>
    whenInFront(form, place => {
      navigationRef.dispatch({ ...StackActions.replace(ScreenName.UpdateProfile, section ? { section } : undefined), ...place });
    });

/** The profile screen below the form shows the section; where there is none, one takes the form's place. */
export const returnToProfile =
  (section?: string): Leaving =>
  form =>
    whenInFront(form, (place, below) => {
      if (below?.name !== ScreenName.UpdateProfile) return openProfile(section)(form);
      if (section) navigationRef.dispatch({ ...CommonActions.setParams({ section }), source: below.key, target: place.target });
      close(form);
    });

/**
 * Finds the form that asks for a change: the route in front, unless its key is given. Gives what lets it go later, which
 * tells whether there was anything to let go.
 */
export function leaverOf(leavings: Leavings, form?: string) {
  const sender = form ? getStateNavigation()?.routes.find(({ key }) => key === form) : routeInFront();
  const leave = Object.entries(leavings).find(([name]) => name === sender?.name)?.[1];
  return () => {
    if (sender) leave?.(sender.key);
    return Boolean(leave);
  };
}

/** Saves what a form asks for, and lets that form go when it was made. Gives nothing after a failure, which has been told. */
export function* saveFrom(
  leavings: Leavings,
  request: () => Promise<ApiResult<ApiBody>>,
  failure: string,
  form?: string,
): SagaGenerator<{ message?: string; hasLeft: boolean } | undefined> {
  const leave = leaverOf(leavings, form);
  const reply = yield* behindLoading(() => ask(request));
  if (reply.ok) return { message: reply.message, hasLeft: leave() };
  sayWhy(reply, failure);
  return undefined;
}

/** Forms with a save on its way or made: a further press does nothing there. */
const busy = new Set<string>();

/** Runs the save of a form, which tells whether the form gives way. */
export function* saveOnce(form: string | undefined, save: () => SagaGenerator<boolean>): SagaGenerator<void> {
  if (!form) return void (yield* save());
  if (busy.has(form)) return;
  busy.add(form);
  let hasLeft = false;
  try {
    hasLeft = yield* save();
  } finally {
    if (!hasLeft) busy.delete(form);
  }
}
