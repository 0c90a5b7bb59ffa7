import { act, renderHook } from '@testing-library/react-native';
import { type Page, usePages } from './usePages';

let mockToken = '';
jest.mock('#/services/store/current', () => ({ getState: () => ({ authState: { accessToken: mockToken } }) }));

test('a guest who signs in while the first page is on its way still gets it', async () => {
  let answer = (_: Page<number>) => {};
  const load = () => new Promise<Page<number>>(resolve => (answer = resolve));
  const { result } = renderHook(() => usePages(load));
  expect(result.current.list.isLoading).toBe(true);
  mockToken = 'token';
  await act(async () => answer({ items: [1, 2], canLoadMore: false }));
  expect(result.current.list).toMatchObject({ isLoading: false, data: [1, 2] });
});
