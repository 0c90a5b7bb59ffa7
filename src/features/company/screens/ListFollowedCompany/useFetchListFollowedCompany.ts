import { dataServices } from '#/services/dataServices';
import { answerTo, isExplained } from '#/services/http/replies';
import { currentScreen, ScreenName } from '#/services/navigation';
import { usePages } from '#/UIComponents/usePages';
import type { CompanySummary } from '../../model';

const limit = 20;

/** The companies that the user follows. */
export const useFetchListFollowedCompany = () =>
  usePages<CompanySummary>(async page => {
    const { ok, status, message, body } = await answerTo(() => dataServices.companyList.getFollowCompanies(limit, page));
    const companies = ok ? (body?.followed_companies ?? []) : undefined;
    // The total comes with the first page.
    if (companies) return { items: companies, total: page === 1 ? body?.total : undefined, canLoadMore: companies.length >= limit };
    const isRefused = page === 1 && !isExplained(status) && currentScreen() === ScreenName.ListFollowedCompany;
    return isRefused ? message || 'Đã có lỗi xảy ra' : '';
  });
