/*
 * Searches the trades for top-company list titles that match a keyword.
 */
import { number, text } from '../check';
import { ok, operation } from '../operation';
import { trades } from '../seed/trades';
import { matches } from '../text';

/** The group's `followCompany` sends nothing; companies are followed through `companyList`. */
export const topCompany = [
  operation({
    name: 'getCategories',
    method: 'GET',
    path: '/top-list/search',
    query: { limit: number, keyword: text },
    // Ids are numbered before filtering, so a trade keeps its id whatever the keyword: the third
    // trade is 3 even as the sole match.
    answer: ({ query }) =>
      ok({
        data: trades
          .map(({ category }, index) => ({ id: index + 1, title: `Top công ty ngành ${category}` }))
          .filter(({ title }) => matches(query.keyword, title))
          .slice(0, query.limit),
      }),
  }),
];
