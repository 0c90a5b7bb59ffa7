import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { List, type ListProps } from './List';

const draw = (props: Partial<ListProps<number>>) =>
  render(<List data={[]} renderItem={({ item }) => <Text>{item}</Text>} keyExtractor={String} {...props} />);

test.each([
  ['the first page is on its way', { isLoading: true }, 'Đang tải'],
  ['it failed', { isFailed: true, onRefresh: () => {} }, 'Thử lại'],
  ['a new attempt runs after the failure', { isFailed: true, isLoading: true }, 'Đang tải'],
  ['there is nothing', { empty: 'Danh sách việc làm trống' }, 'Danh sách việc làm trống'],
])('without entries, when %s', (_, props, shown) => {
  draw(props);
  const found = [...screen.queryAllByText(shown), ...screen.queryAllByLabelText(shown)];
  expect(found.length).toBeGreaterThan(0);
});

test('the next page is asked for at the end, and after a failure only by the user', () => {
  const onLoadMore = jest.fn();
  const numbers = (props: Partial<ListProps<number>>) => (
    <List data={page} renderItem={({ item }) => <Text>{item}</Text>} keyExtractor={String} onLoadMore={onLoadMore} {...props} />
  );
  const page = [1, 2];
  const { rerender, UNSAFE_root } = render(numbers({}));
  const reachEnd = () => UNSAFE_root.findByProps({ onEndReachedThreshold: 0.5 }).props.onEndReached();
  const failed = 'Tải thêm thất bại. Thử lại';
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  for (const state of [{ data: [] }, { isLoading: true }, { isRefreshing: true }, { isLoadingMore: true }]) {
    rerender(numbers(state));
    reachEnd();
  }
  expect(screen.queryByText(failed)).toBeNull();

  rerender(numbers({}));
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText(failed));
  expect(onLoadMore).toHaveBeenCalledTimes(2);

  rerender(numbers({ isLoadingMore: true }));
  rerender(numbers({ data: [1, 2, 3] }));
  expect(screen.queryByText(failed)).toBeNull();
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(3);
});
