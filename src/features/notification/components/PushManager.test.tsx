import '#/platform/jestSetup';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { PushManager } from './PushManager';

const mockTell = jest.fn<Promise<void>, [string]>(async () => {});
jest.mock('#/services/dataServices', () => ({ dataServices: { auth: { updateDevice: (token: string) => mockTell(token) } } }));
jest.mock('#/services/http/accessToken', () => ({ getAccessToken: () => 'signed in' }));
jest.mock('#/services/navigation', () => ({ getStateNavigation: () => undefined }));
jest.mock('#/services/navigation/handleNotification', () => ({}));
jest.mock('#/services/navigation/leaving', () => ({}));
jest.mock('#/services/store/hooks', () => ({ useAppDispatch: () => jest.fn(), useAppSelector: () => undefined }));

test('a server that did not hear where the user can be reached is told when the user comes back, and only then', async () => {
  const watch = jest.spyOn(AppState, 'addEventListener');
  mockTell.mockRejectedValueOnce(new Error('no network'));
  render(<PushManager />);
  await act(async () => {});
  expect(mockTell.mock.calls).toEqual([['token']]);
  const comeBack = () =>
    act(async () => {
      for (const [, tell] of watch.mock.calls) tell('active');
    });
  await comeBack();
  await comeBack();
  expect(mockTell).toHaveBeenCalledTimes(2);
});
