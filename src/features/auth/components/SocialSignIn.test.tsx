import '#/platform/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { SocialSignIn } from './SocialSignIn';

const mockAsk = jest.fn(() => new Promise(() => {}));
jest.mock('#/platform/signIn', () => ({ signIn: { google: () => mockAsk(), offersApple: true } }));
jest.mock('#/services/store/hooks', () => ({ useAppDispatch: () => jest.fn() }));

test('a service is asked once at a time, and anew after the phone was locked over its question', async () => {
  const watch = jest.spyOn(AppState, 'addEventListener');
  render(<SocialSignIn />);
  const press = () => act(async () => void fireEvent.press(screen.getByLabelText('Đăng nhập bằng Google')));
  await press();
  await press();
  expect(mockAsk).toHaveBeenCalledTimes(1);
  act(() => {
    for (const [, tell] of watch.mock.calls) tell('background');
  });
  await press();
  expect(mockAsk).toHaveBeenCalledTimes(2);
});
