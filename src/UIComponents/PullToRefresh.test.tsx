import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

test('on an iPhone it turns for who has pulled, until all is there or the screen is left', () => {
  let leave = () => {};
  const navigation = {
    addListener: (_: string, left: () => void) => {
      leave = left;
      return () => {};
    },
  } as never;
  const page = (refreshing: boolean) => (
    <NavigationContext value={navigation}>
      <PullToRefresh refreshing={refreshing} onRefresh={() => {}} />
    </NavigationContext>
  );
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  const pull = () => act(() => control().onRefresh());
  const { rerender } = render(page(false));

  rerender(page(true));
  expect(control().refreshing).toBe(false);
  rerender(page(false));
  pull();
  rerender(page(true));
  expect(control().refreshing).toBe(true);
  rerender(page(false));
  rerender(page(true));
  expect(control().refreshing).toBe(false);

  pull();
  expect(control().refreshing).toBe(true);
  act(() => leave());
  expect(control().refreshing).toBe(false);
});
