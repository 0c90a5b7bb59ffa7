import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Platform, Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { authState } from '#/features/auth/state/authState';
import { notificationState } from '#/features/notification/state/notificationState';
import { userSeniorState } from '#/features/profile/state/userSeniorState';
import { surveyState } from '#/features/survey/state/surveyState';
import { userState } from '#/features/user/state/userState';
import { trackingEvent } from '#/services/analytics';
import { Actions, getStateNavigation, navigationRef, push, refresh, reset } from '#/services/navigation';
import { navActions, navState } from '#/services/store/navState';
import { purge } from '#/services/store/purge';
import { systemState } from '#/services/store/systemState';
import { NavigationRoot } from './NavigationRoot';

const mockDrawnWith: object[] = [];
let mockIsBroken = false;
function MockJob({ navigation: _, route: __, ...own }: Record<string, unknown>) {
  if (mockIsBroken) throw new Error('a record without its company');
  mockDrawnWith.push(own);
  jest.requireActual('#/UIComponents/useBackPress').useBackPress(Boolean(own.hasSheet), () => {});
  return <Text>{JSON.stringify(own)}</Text>;
}
function MockForm() {
  const [typed, type] = jest.requireActual<typeof import('react')>('react').useState('');
  return <TextInput aria-label="Thư giới thiệu" value={typed} onChangeText={type} />;
}
jest.mock('./tables', () => {
  const empty = (name: string) => ({ name, getScreen: () => () => null });
  return {
    modalRoutes: [{ name: 'ConfirmBox', getScreen: () => jest.requireActual('./shell/ConfirmBox').ConfirmBox }],
    mainRoutes: [
      { name: 'JobDetail', getScreen: () => MockJob },
      { name: 'ApplyJob', getScreen: () => MockForm, about: ({ jobId }: { jobId: number }) => jobId },
      ...['AuthScreen', 'Survey', 'Introduce', 'MapScreen'].map(empty),
    ],
    tabScreens: ['Home', 'Notification', 'CreateCV', 'ListConversation', 'AccountSettings'].map(empty),
  };
});
jest.mock('./gates/begin', () => ({ begin: async () => {} }));
jest.mock('#/features/plyx/screens/PlyxSplash', () => ({ PlyxSplash: () => null }));
jest.mock('#/services/utilities', () => ({ utilities: {} }));
jest.mock('#/services/analytics', () => ({
  gaEvents: jest.requireActual('#/services/analyticsEvents').gaEvents,
  trackingEvent: jest.fn(),
  trackingNoAuth: jest.fn(),
}));

const reducer = combineReducers({ navState, systemState, authState, userState, surveyState, notificationState, userSeniorState });
const store = configureStore({ reducer });

const names = () => getStateNavigation()?.routes.map(route => route.name);
const press = (call: () => void) =>
  act(async () => {
    call();
    jest.advanceTimersByTime(1000);
  });
/** The app as it is after the splash. */
async function start() {
  store.dispatch(navActions.showSplash());
  render(
    <Provider store={store}>
      <NavigationRoot />
    </Provider>,
  );
  await press(() => store.dispatch(navActions.hideSplash()));
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(purge());
  store.dispatch(navActions.setUserSkipSurvey({ value: true }));
});
afterEach(() => jest.useRealTimers());

it('gives a screen its own parameters only, also below a box that closes once', async () => {
  await start();
  const onConfirm = jest.fn();
  await press(() => push('JobDetail', { jobId: 1 }));
  await press(() => Actions.ConfirmBox({ confirmMessage: 'Xóa?', confirmButtonText: 'Có', onConfirm }));
  expect(names()).toEqual(['bottomTabs', 'JobDetail', 'ConfirmBox']);
  await press(() => refresh({ shown: true }));
  const confirm = screen.getByText('Có');
  await press(() => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  expect(names()).toEqual(['bottomTabs', 'JobDetail']);
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(screen.getByText('{"jobId":1,"preScreen":"Home"}')).toBeTruthy();
  for (const props of mockDrawnWith) expect(props).toMatchObject({ jobId: 1, preScreen: 'Home' });
});

it('begins a form anew when it is opened for something else, and only then', async () => {
  await start();
  const typed = () => screen.getByLabelText('Thư giới thiệu').props.value;
  await press(() => Actions.ApplyJob({ jobId: 1 }));
  fireEvent.changeText(screen.getByLabelText('Thư giới thiệu'), 'Kính gửi công ty A');
  await press(() => Actions.ApplyJob({ jobId: 1, taSource: 'deeplink' }));
  expect(typed()).toBe('Kính gửi công ty A');
  await press(() => Actions.ApplyJob({ jobId: 2 }));
  expect(typed()).toBe('');
});

it('lets nobody swipe away what lies under an open sheet, nor a box', async () => {
  await start();
  const canSwipe = () => Object(navigationRef.getCurrentOptions()).gestureEnabled;
  await press(() => push('JobDetail', { jobId: 1 }));
  expect(canSwipe()).toBe(true);
  await press(() => refresh({ hasSheet: true }));
  expect(canSwipe()).toBe(false);
  await press(() => refresh({ hasSheet: false }));
  expect(canSwipe()).toBe(true);
  await press(() => Actions.ConfirmBox({ confirmMessage: 'Xóa?', confirmButtonText: 'Có' }));
  expect(canSwipe()).toBe(false);
});

it('reports each screen that comes to the front, and each job', async () => {
  await start();
  jest.mocked(trackingEvent).mockClear();
  await press(() => Actions.Notification());
  await press(() => refresh({ a: 1 }));
  await press(() => push('JobDetail', { jobId: 1 }));
  await press(() => push('JobDetail', { jobId: 2 }));
  const views = jest.mocked(trackingEvent).mock.calls.filter(([event]) => event === 'screenview');
  expect(views.map(([, parameters]) => parameters)).toEqual([
    { p_n: 'Notification', referer: 'Home' },
    { p_n: 'JobDetail', referer: 'Notification', jobId: 1 },
    { p_n: 'JobDetail', referer: 'JobDetail', jobId: 2 },
  ]);
});

it('shows one gate in place of all screens, and starts the stack anew behind it', async () => {
  await start();
  await press(() => push('JobDetail', { jobId: 1 }));
  await press(() => {
    store.dispatch(navActions.showSplash());
    store.dispatch(navActions.showMaintainServer({ message: 'Đang bảo trì' }));
  });
  expect(screen.getByText('Đang bảo trì')).toBeTruthy();
  expect(names()).toBeUndefined();
  await press(() => fireEvent.press(screen.getByText('Thử lại')));
  expect(screen.getByText(/^Version/)).toBeTruthy();
  await press(() => store.dispatch(navActions.setUserSkipSurvey({ value: false })));
  await press(() => store.dispatch(navActions.hideSplash()));
  expect(names()).toEqual(['Survey']);
});

it('starts at the sign-in after a sign-out behind a gate, once', async () => {
  await start();
  await press(() => store.dispatch(navActions.showSplash()));
  await press(() => {
    reset('AuthScreen');
    store.dispatch(purge());
  });
  expect(names()).toEqual(['AuthScreen']);
  await press(() => store.dispatch(navActions.showSplash()));
  await press(() => store.dispatch(purge()));
  expect(names()).toEqual(['Survey']);
});

it('keeps the rest of the app alive when a screen breaks while drawing', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await start();
  mockIsBroken = true;
  await press(() => push('JobDetail', { jobId: 7 }));
  screen.getByText('Đã có lỗi xảy ra. Vui lòng thử lại sau!');
  mockIsBroken = false;
  await press(() => fireEvent.press(screen.getByRole('button', { name: 'Thử lại' })));
  screen.getByText(/"jobId":7/);
  expect(names()).toEqual(['bottomTabs', 'JobDetail']);
});

it('leaves the map in the window of Android while a page lies over it', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  jest
    .spyOn<{ startAnimatingNode: Animate }, 'startAnimatingNode'>(NativeModules.NativeAnimatedModule, 'startAnimatingNode')
    .mockImplementation((_id, _node, { toValue }, end) => setTimeout(() => end({ finished: true, value: toValue }), 16));
  await start();
  const open = async (name: 'MapScreen' | 'JobDetail') => {
    await press(() => push(name, { jobId: 1 }));
    await press(() => {});
  };
  /** What the screen below the one in front is told: with 0 it leaves the window. */
  const below = () => {
    const screens = screen.UNSAFE_root.findAll(({ type }) => Object(type).displayName === 'Animated(RNSScreen)');
    return screens.at(-2)?.props.activityState.__getValue();
  };
  await open('JobDetail');
  await open('MapScreen');
  expect(below()).toBe(0);
  await open('JobDetail');
  expect(below()).toBe(1);
  system.restore();
});
type Animate = (id: number, node: number, config: { toValue: number }, end: (result: { finished: boolean; value: number }) => void) => void;
