import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { dataServices } from '#/services/dataServices';
import { getAccessToken } from '#/services/http/accessToken';
import { answerTo, isExplained } from '#/services/http/replies';
import { utilities } from '#/services/utilities';
import type { EmployerViewRecord } from '../../model';

type Viewers = { list: EmployerViewRecord[]; total: number; canLoadMore: boolean; isBusy: boolean; hasFailed: boolean };
const initial: Viewers = { list: [], total: 0, canLoadMore: true, isBusy: true, hasFailed: false };

/** The employers who have looked at the user's CV, page by page. A page that did not come is asked for again. */
export function useFetchListEmployerViewCV() {
  const [viewers, setViewers] = useState(initial);
  const loaded = useRef({ page: 0, isAsking: false });
  const isOpen = useRef(false);

  const loadMore = async () => {
    if (loaded.current.isAsking) return;
    loaded.current.isAsking = true;
    setViewers(known => ({ ...known, isBusy: true, hasFailed: false }));
    const page = loaded.current.page + 1;
    const token = getAccessToken();
    const { ok, status, message, data } = await answerTo(() => dataServices.user.getListEmployerViewCV(page));
    loaded.current.isAsking = false;
    if (!isOpen.current || token !== getAccessToken()) return;

    if (!ok || !data) {
      if (!isExplained(status)) utilities.showMessage(message || 'Đã có lỗi xảy ra từ hệ thống');
      return setViewers(known => ({ ...known, isBusy: false, hasFailed: true }));
    }
    loaded.current.page = page;
    setViewers(({ list, total }) => ({
      list: [...list, ...(data.viewers ?? [])],
      total: data.total ?? total,
      canLoadMore: Boolean(data.hasMorePages),
      isBusy: false,
      hasFailed: false,
    }));
  };
  const start = useEffectEvent(() => void loadMore());
  useEffect(() => {
    isOpen.current = true;
    start();
    return () => {
      isOpen.current = false;
    };
  }, []);

  const { isBusy, ...known } = viewers;
  const isLoading = isBusy && known.list.length === 0;
  return { ...known, isLoading, isLoadingMore: isBusy && !isLoading, loadMore };
}
