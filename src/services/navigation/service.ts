import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import type { GestureResponderEvent } from 'react-native';
import type { AnyRoute, Given } from './index';
import { ScreenName } from './ScreenName';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Press handlers pass their event where parameters may stand. Class names do not survive a release build, the shape does. */
const isPressEvent = (value: object): value is GestureResponderEvent => 'nativeEvent' in value;
const parameters = (value?: object) => (value && !isPressEvent(value) ? value : undefined);

/** Opening waits a moment, so that a `pop` of the same press comes first. Without a stack on show the call is lost. */
function soon(act: (stack: NavigationState) => void) {
  if (!getStateNavigation()) return;
  openings += 1;
  setTimeout(() => {
    openings -= 1;
    const stack = getStateNavigation();
    if (stack) act(stack);
  }, 10);
}

let openings = 0;
export const isOpeningDue = () => openings > 0;

/** Goes back to the route when the stack holds it, else opens it. A tab is reached from everywhere. */
export function navigate<Name extends AnyRoute>(name: Name, ...[given]: Given<Name>) {
  const params = parameters(given);
  soon(stack => {
    const tabsShown = stack.routes[stack.index]?.name === 'bottomTabs';
    const missing = name === 'bottomTabs' && missingTab(stack, params);
    if (missing) goTo(missing);
    else if (isTab(name) && !tabsShown) goTo('bottomTabs', { screen: name, params });
    else goTo(name, params);
  });
}
/** New parameters replace the old ones; a bare name means the screen as it was left, so that a job page keeps its job. */
const goTo = (name: string, params?: object) => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true, merge: !params }));

/** The tab bar of the other mode may lack the tab that is asked for; its screen then opens on its own. */
function missingTab(stack: NavigationState, params?: object) {
  const tabs = stack.routes.find(route => route.name === 'bottomTabs')?.state?.routes;
  const screen = params && 'screen' in params && typeof params.screen === 'string' ? params.screen : undefined;
  return tabs?.every(({ name }) => name !== screen) ? screen : undefined;
}
const tabs: readonly string[] = [ScreenName.Home, ScreenName.Discovery, ScreenName.ListConversation, ScreenName.Notification];
const isTab = (name: string) => tabs.includes(name);

export function push<Name extends AnyRoute>(name: Name, ...[given]: Given<Name>) {
  const params = parameters(given);
  soon(() => navigationRef.dispatch(StackActions.push(name, params)));
}

/** For links and notifications: what lies in front, a form perhaps, waits below. `navigate` would close it on its way back to a route. */
export const openAbove = <Name extends AnyRoute>(name: Name, ...given: Given<Name>) =>
  (currentScreen() === name ? navigate : push)(name, ...given);

export function replace<Name extends AnyRoute>(name: Name, ...[given]: Given<Name>) {
  const params = parameters(given);
  soon(() => navigationRef.dispatch(StackActions.replace(name, params)));
}

/** Goes back one step and hands the parameters to the screen that comes up. Never closes the app. */
export function pop(given?: object) {
  const params = parameters(given);
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return;
  navigationRef.goBack();
  const stack = getStateNavigation();
  if (stack && params) setParams(stack, params);
}

/** Hands a result to the screen that waits for it: the topmost one that is not the blocking loader. */
export function refresh(params: object) {
  const stack = getStateNavigation();
  const index = stack?.routes.findLastIndex(route => route.name !== ScreenName.Loading) ?? -1;
  if (stack && index >= 0) setParams({ ...stack, index }, params);
}

/** Merges into the parameters of the route in front, down to the tab that is open. */
function setParams(state: NavigationState | PartialState<NavigationState>, params: object) {
  const route = state.routes[state.index ?? 0];
  if (route?.state) setParams(route.state, params);
  else navigationRef.dispatch({ ...CommonActions.setParams(params), source: route?.key, target: state.key });
}

let signInFirst = false;

/** Starts again with a single screen. A sign-out behind a start-up gate has no stack yet: the next one starts at the sign-in. */
export function reset(name: AnyRoute) {
  if (!navigationRef.isReady()) signInFirst ||= name === ScreenName.AuthScreen;
  else if (currentScreen() !== name) navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}
export const startsAtSignIn = () => signInFirst;
export const stackHasStarted = () => {
  signInFirst = false;
};

/** The name of the screen in front, a tab's own name included; "" while no stack is on show. Not for drawing. */
export const currentScreen = () => (navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : '');

export const getStateNavigation = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);
