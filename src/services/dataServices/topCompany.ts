import { get, type Id } from './wire';

export const topCompany = {
  getCategories: (limit = 50, keyword = '') => get('/top-list/search', { limit, keyword }),
  /** Nothing to send: companies are followed through the company lists. */
  followCompany: (_companyId: Id) => {},
};
