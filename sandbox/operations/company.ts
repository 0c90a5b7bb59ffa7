/*
 * Answers requests about a single company, searches companies, and takes in reviews. Handlers look
 * the company up in state and hand it to the view helpers, which build the record the client gets,
 * or refuse with a shared message when it isn't found. A posted review is put on the company
 * object itself, the same one the review summary is built from. An employer is reached through the
 * company that holds them.
 */
import { flag, id, ids, number, oneOf, optional, record, text } from '../check';
import { companyRecord, companySummary, reviewSummary } from '../companyViews';
import { ok, operation, refuse } from '../operation';
import { trades } from '../seed/trades';
import { matches } from '../text';
import { find } from '../views';

const GONE = 'Công ty không tồn tại hoặc đã ngừng hoạt động';
/**
 * Each rating accepts whole stars from 1 to 5 and nothing between.
 */
const stars = oneOf(1, 2, 3, 4, 5);

export const company = [
  operation({
    name: 'getBrandCompanyInfo',
    method: 'GET',
    path: '/company/brand',
    query: { slug: optional(text), id: optional(id) },
    // The id goes first; the slug is tried only when the id finds no company.
    answer: ({ state, url, query }) => {
      const found = find(state.companies, query.id) ?? state.companies.find(({ slug }) => slug === query.slug);
      return found ? ok({ data: companyRecord(found, { state, url }) }) : refuse(GONE);
    },
  }),
  operation({
    name: 'getNormalCompanyInfo',
    method: 'GET',
    path: '/company/detail',
    query: { id },
    answer: ({ state, url, query }) => {
      const found = find(state.companies, query.id);
      return found ? ok({ data: companyRecord(found, { state, url }) }) : refuse(GONE);
    },
  }),
  operation({
    name: 'getCompanies',
    method: 'GET',
    path: '/companies/search',
    query: { limit: number, keyword: text, type: optional(text), top_list_id: optional(id), ignored_ids: optional(ids) },
    // A filter that wasn't sent lets every company through. Only the type 'hot' narrows the list,
    // to companies with a label. top_list_id is a position counted from 1, so '3' takes the
    // category of trades[2].
    answer: ({ state, url, query }) => {
      const found = state.companies
        .filter(({ name, short_name, trade }) => matches(query.keyword, name, short_name, trade))
        .filter(({ label }) => query.type !== 'hot' || label)
        .filter(({ trade }) => !query.top_list_id || trades[Number(query.top_list_id) - 1]?.category === trade)
        .filter(({ id: companyId }) => !query.ignored_ids?.includes(companyId));
      return ok({ companies: found.slice(0, query.limit).map(item => companySummary(item, { state, url }, 'active_job_count')) });
    },
  }),
  operation({
    name: 'getReviews',
    method: 'GET',
    path: '/company/reviews',
    query: { id },
    answer: ({ state, query }) => {
      const found = find(state.companies, query.id);
      return found ? ok({ data: reviewSummary(found) }) : refuse(GONE);
    },
  }),
  operation({
    name: 'reviewCompany',
    method: 'POST',
    path: '/company/review/',
    body: record({
      company_id: text,
      company_name: text,
      title: text,
      pros: text,
      cons: text,
      wouldRecommend: flag,
      rate_career_oppotunity: stars,
      rate_salary: stars,
      rate_training_learning: stars,
      rate_office_workspace: stars,
      rate_culture: stars,
    }),
    // The named fields are taken out one by one and the rest becomes criteria, so a rating added
    // to the body schema is stored without a change here. For the same reason a new field that
    // isn't a rating must be named in this pattern.
    answer: ({ state, body: { company_id, company_name, title, pros, cons, wouldRecommend, ...criteria } }) => {
      const found = find(state.companies, company_id);
      if (!found) return refuse(GONE);
      // Put at the front, so the reviews run from newest to oldest as they are posted.
      found.reviews.unshift({ title, pros, cons, would_recommend: wouldRecommend, criteria });
      return ok();
    },
  }),
  operation({
    name: 'getEmployerProfile',
    method: 'GET',
    path: '/employer/get-info-by-id',
    query: { employer_id: id },
    answer: ({ state, url, query }) => {
      // The first search finds the company that has the employer, the second takes the employer
      // out of it. Without an owner the second runs on an empty list, and the check below refuses.
      const owner = state.companies.find(({ employers }) => find(employers, query.employer_id));
      const employer = find(owner?.employers ?? [], query.employer_id);
      if (!owner || !employer) return refuse('Nhà tuyển dụng không tồn tại');
      const { id: companyId, name, size, is_premium, address } = owner;
      return ok({
        data: {
          id: employer.id,
          fullname: employer.fullname,
          avatar: url(employer.avatar),
          position: employer.position,
          is_pro: employer.is_pro,
          is_ban: false,
          is_disabled: false,
          count_job: state.jobs.filter(({ employer_id }) => employer_id === employer.id).length,
          company: {
            id: companyId,
            name,
            size,
            is_premium,
            address,
            logo: url(`/files/logo/${companyId}.svg`),
            website: `https://${owner.slug}.example`,
          },
        },
      });
    },
  }),
];
