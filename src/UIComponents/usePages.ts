import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRequests } from '#/services/http/lateness';
import { showMessage } from '#/services/utilities/feedback';

export type Page<Item> = { items: Item[]; total?: number; canLoadMore: boolean };

/**
 * A list that its screen loads itself, page by page, with the properties that `List` wants. For a page that did not come `load`
 * gives what to tell the user, perhaps nothing; that page is asked for again.
 */
export function usePages<Item>(load: (page: number) => Promise<Page<Item> | string>) {
  const [pages, setPages] = useState({ items: [] as Item[], total: 0, canLoadMore: true, isBusy: true, hasFailed: false });
  const loaded = useRef({ page: 0, isAsking: false });
  const begin = useRequests();

  const loadMore = async () => {
    if (loaded.current.isAsking) return;
    loaded.current.isAsking = true;
    setPages(known => ({ ...known, isBusy: true, hasFailed: false }));
    const page = loaded.current.page + 1;
    const isLate = begin();
    const found = await load(page);
    loaded.current.isAsking = false;
    if (isLate()) return;
    if (typeof found === 'string') {
      if (found) showMessage(found);
      return setPages(known => ({ ...known, isBusy: false, hasFailed: true }));
    }
    loaded.current.page = page;
    setPages(({ items, total }) => ({
      items: [...items, ...found.items],
      total: found.total ?? total,
      canLoadMore: found.canLoadMore,
      isBusy: false,
      hasFailed: false,
    }));
  };
  const start = useEffectEvent(() => void loadMore());
  useEffect(() => start(), []);

  const { items, total, canLoadMore, isBusy, hasFailed } = pages;
  const isEmpty = items.length === 0;
  return {
    total: total || items.length,
    list: {
      data: items,
      isLoading: isBusy && isEmpty,
      isLoadingMore: isBusy && !isEmpty,
      isFailed: hasFailed,
      onRetry: () => void loadMore(),
      onLoadMore: canLoadMore ? () => void loadMore() : undefined,
    },
    remove: (isGone: (item: Item) => boolean) =>
      setPages(known => ({ ...known, items: known.items.filter(item => !isGone(item)), total: Math.max(known.total - 1, 0) })),
  };
}
