import '#/platform/jestSetup';
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { EventActions } from './EventActions';

jest.mock('#/services/store/hooks', () => ({ useAppDispatch: () => jest.fn() }));

test('who comes back to the app for an event can watch it', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 9) });
  const watch = jest.spyOn(AppState, 'addEventListener');
  const times = { start: '2026-05-20 20:00:00', end: '2026-05-20 21:00:00' };
  render(<EventActions event={{ id: 1, title: 'Hỏi đáp', link_live_stream: 'https://velka.example/1', can_register: true, ...times }} />);
  screen.getByText('Đăng ký');
  jest.setSystemTime(new Date(2026, 4, 20, 19, 55));
  act(() => {
    for (const [, tell] of watch.mock.calls) tell('active');
  });
  screen.getByText('Xem livestream');
  jest.useRealTimers();
});
