import { location } from './location';

/** An Android phone that finds itself within a second, but by its satellites alone only where the accuracy is to be high. */
const mockPhone = { isAccurate: true, hasSignal: true, answer: true, thinks: 0 };
const mockPass = (time: number) => new Promise(resolve => setTimeout(resolve, time));
async function mockAskForAccuracy() {
  if (mockPhone.isAccurate) return;
  await mockPass(mockPhone.thinks);
  if (!mockPhone.answer) throw new Error('Location request failed due to unsatisfied device settings');
  mockPhone.isAccurate = true;
}
jest.mock('expo-location', () => ({
  Accuracy: { Balanced: 3, High: 4 },
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  enableNetworkProviderAsync: mockAskForAccuracy,
  async getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog = true }: { accuracy: number; mayShowUserSettingsDialog?: boolean }) {
    if (mayShowUserSettingsDialog) await mockAskForAccuracy();
    await mockPass(1000);
    if (!mockPhone.hasSignal || !(mockPhone.isAccurate || accuracy === 4)) throw new Error('Current location is unavailable');
    return { coords: { latitude: 10.8, longitude: 106.7 } };
  },
}));

async function look(phone: typeof mockPhone) {
  Object.assign(mockPhone, phone);
  const found = location.position(5000).catch(({ code, message }) => ({ code, message }));
  await jest.advanceTimersByTimeAsync(60_000);
  return found;
}

test('the user is found however long Google is left without an answer about the accuracy, and after a no as well', async () => {
  jest.useFakeTimers();
  const place = { latitude: 10.8, longitude: 106.7 };
  const usual = { isAccurate: true, hasSignal: true, answer: true, thinks: 8000 };
  expect(await look(usual)).toEqual(place);
  expect(await look({ ...usual, isAccurate: false })).toEqual(place);
  expect(await look({ ...usual, isAccurate: false, answer: false })).toEqual(place);
  expect(await look({ ...usual, hasSignal: false })).toEqual({ code: 2, message: 'Điện thoại không xác định được vị trí' });
});
