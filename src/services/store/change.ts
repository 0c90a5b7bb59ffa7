import { CommonActions, StackActions } from '@react-navigation/native';
import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiBody, ApiResult } from '#/services/http/request';
import { getStateNavigation, navigationRef, type RouteName, ScreenName } from '#/services/navigation';
import { ask, behindLoading } from '#/services/store/ask';
import { utilities } from '#/services/utilities';

type Reply = { ok: boolean; status: number; message?: string };

/** A change that the user has asked for: behind the blocking loader, and never refused without a word. Gives whether it was made. */
export function* change(request: () => Promise<ApiResult<ApiBody>>, failure?: string): SagaGenerator<boolean> {
  const reply = yield* behindLoading(() => ask(request));
  if (!reply.ok) sayWhy(reply, failure);
  return reply.ok;
}

/** Where no reply came, the transport has spoken already: only a text of the flow's own adds to it. */
export function sayWhy({ status, message }: Reply, failure = '') {
  utilities.showMessage(status ? message || failure || 'Đã có lỗi xảy ra. Vui lòng thử lại sau!' : failure);
}

/** The route in front. The blocking loader does not count: it may stand for other work. */
export const routeInFront = () => getStateNavigation()?.routes.findLast(({ name }) => name !== ScreenName.Loading);

export const closeRoute = (key: string) =>
  navigationRef.dispatch({ ...StackActions.pop(), source: key, target: getStateNavigation()?.key });

/** Closes a screen whose work is done, unless the user has gone on to another one. */
export function leave(...screens: RouteName[]) {
  const route = routeInFront();
  if (route && screens.some(name => name === route.name)) closeRoute(route.key);
}

/** Hands a result to the screen that waits for it, also when another one lies above or another tab is open. */
export function tell(screen: string, params: object) {
  const stack = getStateNavigation();
  const tabs = stack?.routes.find(({ name }) => name === 'bottomTabs')?.state;
  for (const state of [stack, tabs]) {
    const route = state?.routes.findLast(({ name }) => name === screen);
    if (route) return navigationRef.dispatch({ ...CommonActions.setParams(params), source: route.key, target: state?.key });
  }
}
