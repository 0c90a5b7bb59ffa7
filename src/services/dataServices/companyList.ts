import type { CompanySummary } from '#/features/company/model';
import { get, type Id, path, post, type Reply } from './wire';

type Companies = Reply<unknown, { companies?: CompanySummary[] }>;

export const companyList = {
  getFeaturedCompanies: (limit = 10) => get<Companies>('/companies/featured', { limit }),
  getHotCompanies: (limit = 9) => get<Companies>('/companies/hot', { limit }),
  getTopCompanies: (limit = 10, page = 1, shuffle = false) =>
    get<Reply<unknown, { top_companies?: CompanySummary[] }>>('/top-companies', { limit, page, shuffle }),
  getFollowCompanies: (limit = 20, page?: number) =>
    get<Reply<unknown, { followed_companies?: CompanySummary[]; total?: number }>>('/followed-company', { limit, page }),
  followCompany: (company_id: Id) => post('/follow-company', { company_id }),
  unFollowCompany: (company_id: Id) => post('/unfollow-company', { company_id }),
  topCompanyField: (fieldId: Id, limit?: number | null, page?: number | null, shuffle = true) =>
    get<Reply<CompanySummary[]>>(path`/top-company-field/${fieldId}`, { limit: limit ?? 20, page: page ?? 1, shuffle }),
};
