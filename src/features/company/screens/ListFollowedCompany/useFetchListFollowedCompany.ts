import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { dataServices } from '#/services/dataServices';
import { getAccessToken } from '#/services/http/accessToken';
import { answerTo } from '#/services/http/replies';
import { currentScreen, ScreenName } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import type { CompanySummary } from '../../model';

const limit = 20;
type Followed = { listCompany: CompanySummary[]; total: number; canLoadMore: boolean; isBusy: boolean; hasFailed: boolean };
const initial: Followed = { listCompany: [], total: 0, canLoadMore: true, isBusy: true, hasFailed: false };

/** The companies that the user follows, page by page. A page that did not come is asked for again. */
export function useFetchListFollowedCompany() {
  const [followed, setFollowed] = useState(initial);
  const loaded = useRef({ page: 0, isAsking: false });

  const loadMore = async () => {
    if (loaded.current.isAsking) return;
    loaded.current.isAsking = true;
    setFollowed(known => ({ ...known, isBusy: true, hasFailed: false }));
    const page = loaded.current.page + 1;
    const token = getAccessToken();
    const { ok, status, message, body } = await answerTo(() => dataServices.companyList.getFollowCompanies(limit, page));
    loaded.current.isAsking = false;
    if (token !== getAccessToken()) return;

    const companies = ok && Array.isArray(body?.followed_companies) ? body.followed_companies : undefined;
    if (!companies) {
      const isRefused = page === 1 && status !== 0 && currentScreen() === ScreenName.ListFollowedCompany;
      if (isRefused) utilities.showMessage(message || 'Đã có lỗi xảy ra');
      return setFollowed(known => ({ ...known, isBusy: false, hasFailed: true }));
    }
    loaded.current.page = page;
    setFollowed(({ listCompany, total }) => ({
      listCompany: [...listCompany, ...companies],
      total: page === 1 ? (body?.total ?? 0) : total,
      canLoadMore: companies.length >= limit,
      isBusy: false,
      hasFailed: false,
    }));
  };
  const start = useEffectEvent(() => void loadMore());
  useEffect(() => start(), []);

  const removeItem = ({ id }: CompanySummary) =>
    setFollowed(known => ({
      ...known,
      listCompany: known.listCompany.filter(company => company.id !== id),
      total: Math.max(known.total - 1, 0),
    }));
  return { ...followed, loadMore, removeItem };
}
