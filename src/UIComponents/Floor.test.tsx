import { render } from '@testing-library/react-native';
import { Floor } from './Floor';
import { arriveOn } from './focus';

jest.mock('./focus', () => ({ arriveOn: jest.fn(), leaveFocus: () => () => {} }));
jest.useFakeTimers();

test('a new screen takes the screen reader once, after the loader that it begins with', () => {
  const screen = (isCovered: boolean) => <Floor isScreen isCovered={isCovered} />;
  const { rerender } = render(screen(false));
  const arrivals = [true, false, true, false].map(isCovered => {
    jest.advanceTimersByTime(isCovered ? 100 : 1000);
    rerender(screen(isCovered));
    jest.advanceTimersByTime(1000);
    return jest.mocked(arriveOn).mock.calls.length;
  });
  expect(arrivals).toEqual([0, 1, 1, 1]);
});
