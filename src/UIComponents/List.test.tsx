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

test('the next page is asked for at the end, never while one is on its way or after a failure', () => {
  const onLoadMore = jest.fn();
  const states: Partial<ListProps<number>>[] = [
    { isLoadingMore: true },
    { isRefreshing: true },
    { isLoading: true },
    { isFailed: true },
    { data: [] },
  ];
  for (const state of states) {
    const { unmount, UNSAFE_root } = draw({ data: [1, 2], onLoadMore, ...state });
    UNSAFE_root.findByProps({ onEndReachedThreshold: 0.5 }).props.onEndReached();
    unmount();
  }
  expect(onLoadMore).not.toHaveBeenCalled();
  draw({ data: [1, 2], onLoadMore, isFailed: true });
  fireEvent.press(screen.getByText('Tải thêm thất bại. Thử lại'));
  expect(onLoadMore).toHaveBeenCalledTimes(1);
});
