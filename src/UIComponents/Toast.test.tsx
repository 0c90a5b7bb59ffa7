import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { currentScreen } from '#/services/navigation';
import { showMessage, showSnack } from '#/services/utilities/feedback';
import { AppMessages } from './AppMessages';

jest.mock('#/services/navigation', () => ({ currentScreen: jest.fn(() => 'Home') }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.useFakeTimers();
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a toast replaces the one on screen and stays for its own time', () => {
  render(<AppMessages />);
  act(() => showMessage('Một', 'success'));
  wait(300);
  act(() => showMessage('Hai', 'info'));
  expect(screen.queryByText('Một')).toBeNull();
  expect(screen.getByRole('alert')).toHaveStyle({ backgroundColor: '#e74c3c' });
  // In the fade-out of the second one.
  wait(2300);
  act(() => showMessage('Ba'));
  wait(2400);
  expect(screen.getByText('Ba')).toBeTruthy();
  wait(200);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a failure that is reported twice at once keeps its reason', () => {
  render(<AppMessages />);
  act(() => showMessage('Mất mạng'));
  wait(20);
  act(() => showMessage('Có lỗi'));
  act(() => showMessage('Có lỗi'));
  expect(screen.getByText('Mất mạng')).toBeTruthy();
  expect(screen.getAllByText('Có lỗi')).toHaveLength(1);
  act(() => showMessage('Đã lưu', 'success'));
  expect(screen.queryByText('Mất mạng')).toBeNull();
});

test('a snack runs its action once, and what was planned for it does not touch the next', () => {
  const action = jest.fn();
  render(<AppMessages />);
  act(() => showSnack({ content: 'Đã lưu', actionText: 'Xem', action, duration: 0, showDuration: 4000 }));
  wait(4900);
  expect(screen.getByText('Đã lưu')).toBeTruthy();
  act(() => showSnack({ content: 'Theo dõi thành công', action }));
  wait(3400);
  fireEvent.press(screen.getByText('Theo dõi thành công'));
  expect(screen.queryByText('Theo dõi thành công')).toBeNull();
  act(() => showSnack({ content: 'Lần nữa' }));
  wait(3400);
  expect(screen.getByText('Lần nữa')).toBeTruthy();
  wait(200);
  expect(screen.queryByText('Lần nữa')).toBeNull();
  expect(action).toHaveBeenCalledTimes(1);
});

test.each([
  ['Home', true],
  ['JobDetail', false],
  ['Discovery', false],
])('on %s a snack stands above the tab bar: %s', (name, isLifted) => {
  jest.mocked(currentScreen).mockReturnValue(name);
  render(<AppMessages />);
  act(() => showSnack({ content: 'Đã lưu' }));
  expect(JSON.stringify(screen.toJSON()).includes('"height":58')).toBe(isLifted);
});
