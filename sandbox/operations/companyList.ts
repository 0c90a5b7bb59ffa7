/*
 * Builds the company lists: featured, hot, top, followed, and others in the same trade, along with
 * following and unfollowing. Two factories make the operations that differ only in a filter or in
 * a change to the user. Following touches two places, the user's list of ids and the company's
 * follower count, and both must move together.
 */
import { blank, flag, number, record } from '../check';
import { companySummary } from '../companyViews';
import { ok, operation, refuse } from '../operation';
import type { Account } from '../state';
import type { Company } from '../types';
import { find } from '../views';

/**
 * Pages count from 1: page 2 with a limit of 10 takes indexes 10 to 19. A page past the end is
 * empty.
 */
const pageOf = <T>(list: T[], { page, limit }: { page: number; limit: number }) => list.slice((page - 1) * limit, page * limit);
/**
 * Each item gets its random number once, before the sort, so comparisons stay consistent. The list
 * passed in keeps its order.
 */
const shuffled = <T>(list: T[]) =>
  list
    .map(item => ({ item, at: Math.random() }))
    .sort((first, second) => first.at - second.at)
    .map(({ item }) => item);

const featured = (name: string, path: string, fits: (company: Company) => boolean) =>
  operation({
    name,
    method: 'GET',
    path,
    query: { limit: number },
    answer: ({ state, url, query }) =>
      ok({
        companies: state.companies
          .filter(fits)
          .slice(0, query.limit)
          .map(item => companySummary(item, { state, url })),
      }),
  });

/**
 * The company is looked up first, so change runs only with one that exists.
 */
const following = (name: string, path: string, change: (user: Account, company: Company) => void) =>
  operation({
    name,
    method: 'POST',
    path,
    user: true,
    body: record({ company_id: number }),
    answer: ({ state, user, body }) => {
      const company = find(state.companies, body.company_id);
      if (!company) return refuse('Công ty không tồn tại');
      change(user, company);
      return ok();
    },
  });

export const companyList = [
  featured('getFeaturedCompanies', '/companies/featured', ({ is_premium }) => is_premium),
  featured('getHotCompanies', '/companies/hot', ({ label }) => label !== undefined),
  operation({
    name: 'getTopCompanies',
    method: 'GET',
    path: '/top-companies',
    query: { limit: number, page: number, shuffle: flag },
    // Shuffling happens before the cut, so a page draws from all top companies and not just from
    // the first few.
    answer: ({ state, url, query }) => {
      const top = state.companies.filter(({ is_top }) => is_top);
      return ok({ top_companies: pageOf(query.shuffle ? shuffled(top) : top, query).map(item => companySummary(item, { state, url })) });
    },
  }),
  operation({
    name: 'getFollowCompanies',
    method: 'GET',
    path: '/followed-company',
    user: true,
    query: { limit: number, page: blank(number) },
    // Followed companies come in the order of state.companies, not in the order they were
    // followed. The total is taken before paging, and a blank page means the first.
    answer: ({ state, user, url, query }) => {
      const followed = state.companies.filter(({ id }) => user.followedCompanies.includes(id));
      return ok({
        total: followed.length,
        followed_companies: pageOf(followed, { limit: query.limit, page: query.page ?? 1 }).map(item =>
          companySummary(item, { state, url }, 'total_active_jobs'),
        ),
      });
    },
  }),
  following('followCompany', '/follow-company', (user, company) => {
    // A second follow stops here; otherwise the id would be listed twice and the count raised
    // twice for one user.
    if (user.followedCompanies.includes(company.id)) return;
    user.followedCompanies.push(company.id);
    company.number_followers += 1;
  }),
  following('unFollowCompany', '/unfollow-company', (user, company) => {
    // Without this check, unfollowing a company that isn't followed would still lower its count.
    if (!user.followedCompanies.includes(company.id)) return;
    user.followedCompanies = user.followedCompanies.filter(id => id !== company.id);
    company.number_followers -= 1;
  }),
  operation({
    name: 'topCompanyField',
    method: 'GET',
    path: '/top-company-field/{company}',
    query: { limit: number, page: number, shuffle: flag },
    // An unknown company gives an empty list, not a refusal.
    answer: ({ state, url, params, query }) => {
      const company = find(state.companies, params.company);
      const others = state.companies.filter(({ id, trade }) => company && id !== company.id && trade === company.trade);
      return ok({ data: pageOf(query.shuffle ? shuffled(others) : others, query).map(item => companySummary(item, { state, url })) });
    },
  }),
];
