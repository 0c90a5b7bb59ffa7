import type { ReactElement, ReactNode, Ref } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Button } from './Button';
import { EmptyList } from './EmptyList';
import { ErrorView } from './ErrorView';
import { PullToRefresh } from './PullToRefresh';
import { RoomBelow } from './RoomBelow';
import { SkeletonList } from './Skeleton';

/**
 * A list that comes in pages. Without entries it shows the skeleton while the first page loads, then the reason:
 * a failure with a way to try again, or that there is nothing. The header stays in place all the while.
 */
export function List<Item>({
  data,
  isLoading = false,
  isLoadingMore = false,
  isRefreshing = false,
  isFailed = false,
  onRefresh,
  onLoadMore,
  onRetry = onRefresh,
  skeleton = <SkeletonList />,
  empty,
  footer,
  ref,
  ...others
}: ListProps<Item>) {
  const isEmpty = !data?.length;
  const isBusy = isLoading || isLoadingMore || isRefreshing;
  return (
    <FlatList
      ref={ref}
      data={data}
      windowSize={9}
      initialNumToRender={8}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      {...others}
      refreshControl={onRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} />}
      onEndReached={() => {
        if (!isEmpty && !isBusy && !isFailed) onLoadMore?.();
      }}
      ListEmptyComponent={
        isLoading || isRefreshing ? (
          skeleton
        ) : isFailed ? (
          <ErrorView onRetry={onRetry} />
        ) : typeof empty === 'object' ? (
          empty
        ) : (
          <EmptyList title={empty} />
        )
      }
      ListFooterComponent={
        <>
          {isLoadingMore && <ActivityIndicator color={ColorEnum.main} style={styles.more} />}
          {!isEmpty && isFailed && !isBusy && (
            <View style={styles.more}>
              <Button title="Tải thêm thất bại. Thử lại" kind="text" size="medium" onPress={onLoadMore ?? onRetry} />
            </View>
          )}
          {footer}
          <RoomBelow />
        </>
      }
    />
  );
}
export type ListProps<Item> = Omit<
  FlatListProps<Item>,
  'refreshing' | 'onRefresh' | 'refreshControl' | 'onEndReached' | 'ListEmptyComponent' | 'ListFooterComponent'
> & {
  /** The first page is on its way. */
  isLoading?: boolean;
  isLoadingMore?: boolean;
  isRefreshing?: boolean;
  /** The last page that was asked for did not come. */
  isFailed?: boolean;
  /** Makes the list one that can be pulled down. */
  onRefresh?: () => void;
  /** Called near the end of the list, never while a page is on its way. Leave it out when there are no more pages. */
  onLoadMore?: () => void;
  /** Loads the first page again after a failure; without it `onRefresh` does. */
  onRetry?: () => void;
  skeleton?: ReactElement;
  /** A text for the usual picture, or an element of its own. */
  empty?: string | ReactElement;
  footer?: ReactNode;
  ref?: Ref<FlatList<Item>>;
};

const styles = StyleSheet.create({ more: { padding: 16, alignItems: 'center' } });
