import { get, type Id, path, post } from './wire';

export const companyList = {
  getFeaturedCompanies: (limit = 10) => get('/companies/featured', { limit }),
  getHotCompanies: (limit = 9) => get('/companies/hot', { limit }),
  getTopCompanies: (limit = 10, page = 1, shuffle = false) => get('/top-companies', { limit, page, shuffle }),
  getFollowCompanies: (limit = 20, page?: number) => get('/followed-company', { limit, page }),
  followCompany: (company_id: Id) => post('/follow-company', { company_id }),
  unFollowCompany: (company_id: Id) => post('/unfollow-company', { company_id }),
  topCompanyField: (fieldId: Id, limit?: number | null, page?: number | null, shuffle = true) =>
    get(path`/top-company-field/${fieldId}`, { limit: limit ?? 20, page: page ?? 1, shuffle }),
};
