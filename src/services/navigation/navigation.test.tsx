import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import {
  Actions,
  closeLoading,
  currentScreen,
  getStateNavigation,
  navigate,
  navigationRef,
  openAbove,
  openLoading,
  pop,
  push,
  refresh,
  reset,
} from '.';
import { leaveLoading } from './loading';
import { startsAtSignIn } from './service';

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const Nothing = () => null;
const Tabs = () => (
  <Tab.Navigator id="bottomTabs">
    {['Home', 'CreateCV', 'Notification'].map(name => (
      <Tab.Screen key={name} name={name} component={Nothing} />
    ))}
  </Tab.Navigator>
);
const App = () => (
  <NavigationContainer ref={navigationRef} onUnhandledAction={() => {}}>
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="bottomTabs" component={Tabs} />
      {['Loading', 'ConfirmBox', 'JobDetail', 'SearchScreen', 'CreateCV', 'AccountSettings', 'AuthScreen'].map(name => (
        <Stack.Screen key={name} name={name} component={Nothing} />
      ))}
    </Stack.Navigator>
  </NavigationContainer>
);

const names = () => getStateNavigation()?.routes.map(route => route.name);
const paramsInFront = () => navigationRef.getCurrentRoute()?.params;
/** What runs inside one press, and then the moment that opening waits. */
const press = async (...calls: (() => void)[]) => {
  await act(async () => {
    for (const call of calls) call();
    jest.advanceTimersByTime(20);
  });
};

beforeEach(async () => {
  jest.useFakeTimers();
  render(<App />);
  await press();
});
afterEach(() => jest.useRealTimers());

it('returns to a route in the stack with the new parameters, and opens a second one only when pushed', async () => {
  await press(() => navigate('SearchScreen', { keyword: 'a', jobType: 1 }));
  await press(() => navigate('JobDetail', { jobId: 1 }));
  await press(() => navigate('SearchScreen', { keyword: 'b' }));
  expect(names()).toEqual(['bottomTabs', 'SearchScreen']);
  expect(paramsInFront()).toEqual({ keyword: 'b' });
  await press(() => push('SearchScreen'));
  expect(names()).toEqual(['bottomTabs', 'SearchScreen', 'SearchScreen']);
});

it('opens what a link or notification names above an unfinished form, and a screen in front only once', async () => {
  await press(() => navigate('JobDetail', { jobId: 1 }));
  await press(() => navigate('SearchScreen', { keyword: 'typed' }));
  await press(() => openAbove('JobDetail', { jobId: 2 }));
  await press(() => openAbove('JobDetail', { jobId: 3 }));
  expect(names()).toEqual(['bottomTabs', 'JobDetail', 'SearchScreen', 'JobDetail']);
  expect(paramsInFront()).toEqual({ jobId: 3 });
});

it('reaches a tab from everywhere, and the full-screen twin of a tab from a pushed screen', async () => {
  await press(() => navigate('CreateCV'));
  expect([names(), currentScreen()]).toEqual([['bottomTabs'], 'CreateCV']);
  await press(() => navigate('JobDetail', { jobId: 1 }));
  await press(() => Actions.Notification());
  expect([names(), currentScreen()]).toEqual([['bottomTabs'], 'Notification']);
  await press(() => navigate('JobDetail', { jobId: 1 }));
  await press(() => navigate('CreateCV'));
  expect(names()).toEqual(['bottomTabs', 'JobDetail', 'CreateCV']);
  await press(() => navigate('Home', { dashboardTab: 2 }));
  expect([names(), currentScreen(), paramsInFront()]).toEqual([['bottomTabs'], 'Home', { dashboardTab: 2 }]);
  await press(() => navigate('bottomTabs', { screen: 'CreateCV' }));
  expect([names(), currentScreen()]).toEqual([['bottomTabs'], 'CreateCV']);
  await press(() => navigate('bottomTabs', { screen: 'AccountSettings' }));
  expect(names()).toEqual(['bottomTabs', 'AccountSettings']);
});

it('never takes a press event for parameters', async () => {
  const event: GestureResponderEvent = Object.assign(Object.create(null), { nativeEvent: {} });
  await press(() => navigate('SearchScreen', { keyword: 'a' }));
  await press(() => Actions.JobDetail(event));
  expect(paramsInFront()).toBeUndefined();
  await press(() => pop(event));
  expect(paramsInFront()).toEqual({ keyword: 'a' });
});

it('hands results to the screen that waits for them', async () => {
  await press(() => navigate('Notification', { kept: 1 }));
  await press(() => refresh({ savedJobId: 7 }));
  expect(paramsInFront()).toEqual({ kept: 1, savedJobId: 7 });
  await press(openLoading);
  await press(() => refresh({ savedJobId: undefined, applySuccess: true }));
  expect(currentScreen()).toBe('Loading');
  expect(paramsInFront()).toBeUndefined();
  await press(closeLoading);
  expect(paramsInFront()).toEqual({ kept: 1, savedJobId: undefined, applySuccess: true });
  await press(() => navigate('SearchScreen'));
  await press(() => pop({ filters: [1] }));
  expect(paramsInFront()).toEqual({ kept: 1, savedJobId: undefined, applySuccess: true, filters: [1] });
});

it('goes back before it opens, never past the first screen, and resets only to another screen', async () => {
  await press(() => navigate('SearchScreen'));
  await press(() => navigate('JobDetail', { jobId: 1 }), pop);
  expect(names()).toEqual(['bottomTabs', 'JobDetail']);
  await press(pop, pop, pop);
  expect(names()).toEqual(['bottomTabs']);
  const key = () => getStateNavigation()?.routes[0]?.key;
  const before = key();
  await press(() => reset('bottomTabs'));
  expect(key()).not.toBe(before);
  await press(() => reset('AuthScreen'));
  const signIn = key();
  await press(() => reset('AuthScreen'));
  expect([names(), key()]).toEqual([['AuthScreen'], signIn]);
});

describe('the blocking loader', () => {
  beforeEach(() => press(() => navigate('SearchScreen')));
  const form = ['bottomTabs', 'SearchScreen'];

  it.each<[string, (() => void)[], string[]]>([
    ['stays while one of two runs is open', [openLoading, openLoading, closeLoading], [...form, 'Loading']],
    ['never opens for a run that ends at once', [openLoading, closeLoading], form],
    ['closes nothing when there is nothing to close', [closeLoading, closeLoading], form],
  ])('%s', async (_, calls, expected) => {
    await press(...calls);
    expect(names()).toEqual(expected);
    await press(closeLoading);
    expect(names()).toEqual(form);
  });

  it('leaves the form alone after the back key, and goes by itself when it comes to the front again', async () => {
    await press(openLoading);
    await press(pop);
    await press(closeLoading);
    expect(names()).toEqual(form);

    await press(openLoading);
    await press(() => push('ConfirmBox'));
    await press(closeLoading);
    expect(names()).toEqual([...form, 'Loading', 'ConfirmBox']);
    await press(pop, leaveLoading);
    expect(names()).toEqual(form);
  });
});

it('loses calls while no stack is on show, but remembers a sign-out', async () => {
  render(<NavigationContainer ref={navigationRef}>{null}</NavigationContainer>);
  await press(
    () => navigate('Home'),
    pop,
    () => refresh({ a: 1 }),
    () => reset('bottomTabs'),
  );
  expect([currentScreen(), getStateNavigation(), startsAtSignIn()]).toEqual(['', undefined, false]);
  reset('AuthScreen');
  expect(startsAtSignIn()).toBe(true);
});

it('has a function for every route but those without one', () => {
  const known = Object.keys(Actions);
  expect(known).toHaveLength(197 + 8);
  for (const name of ['Discovery', 'TopCompanyCategories', 'constructor']) expect(known).not.toContain(name);
});
