import { isNewerVersion, needsNotice, rememberNotice } from './versions';

const mockStored = new Map<string, string>();
jest.mock('#/platform/storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
  },
}));
jest.mock('#/services/configs', () => ({ appVersion: '2.9.0' }));

it.each([
  ['2.10.0', '2.9.0', true],
  ['2.9.0', '2.10.0', false],
  ['2.9.0', '2.9', false],
  ['2.9.1', '2.9', true],
  ['3', '2.9.9', true],
  ['', '2.9.0', false],
  ['ACCESS_TOKEN', '2.9.0', false],
  ['3.0-beta', '2.9.0', false],
])('%j is newer than %j: %j', (latest, running, expected) => {
  expect(isNewerVersion(latest, running)).toBe(expected);
});

it('tells of each version once', async () => {
  expect(await needsNotice('2.10.0')).toBe(true);
  await rememberNotice('2.10.0');
  expect([await needsNotice('2.10.0'), await needsNotice('2.11.0')]).toEqual([false, true]);
});
