import { saveFile } from './download';

jest.mock('./device', () => ({ device: { isAndroid: true, isIOS: false } }));
const mockEndless = () => new Promise(() => {});
jest.mock('react-native-blob-util', () => ({ config: () => ({ fetch: mockEndless }), fs: { dirs: {} } }));

it('lets the user go on while Android waits for a network', async () => {
  jest.useFakeTimers();
  const saved = saveFile('https://velka.example/cv.pdf', 'CV.pdf');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await saved).toBe(true);
  jest.useRealTimers();
});

it('asks the download manager for no address that would end the app', async () => {
  expect(await saveFile('/documents/cv.pdf', 'CV.pdf')).toBe(false);
});
