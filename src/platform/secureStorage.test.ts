import { getItemAsync } from 'expo-secure-store';
import { secureStorage } from './secureStorage';

jest.mock('expo-secure-store', () => ({ getItemAsync: jest.fn() }));

it('keeps the user signed in when the phone is busy for a moment, and starts when the key is lost', async () => {
  const busy = new Error('System error');
  jest.mocked(getItemAsync).mockRejectedValueOnce(busy).mockResolvedValueOnce('token');
  expect(await secureStorage.getItem('ACCESS_TOKEN')).toBe('token');
  jest.mocked(getItemAsync).mockRejectedValue(busy);
  expect(await secureStorage.getItem('ACCESS_TOKEN')).toBeNull();
});
