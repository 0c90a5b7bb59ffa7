import type { CompanyRecord, CompanyReview, CompanyReviewForm, CompanySummary, OverallReview } from '#/features/company/model';
import { get, type Id, type Ids, post, type Reply } from './wire';

/** By the names that the server has for them. */
export const scoresOf = (review: CompanyReviewForm): CompanyReview['criteria'] => ({
  rate_career_oppotunity: review.careerProspect,
  rate_salary: review.benefits,
  rate_training_learning: review.learning,
  rate_office_workspace: review.facilities,
  rate_culture: review.culture,
});

type CompanySearch = { top_list_id?: Id; limit?: number; type?: Id; ignored_ids?: Ids; keyword?: string };
export const company = {
  getBrandCompanyInfo: (id?: Id, slug?: string) => get<Reply<CompanyRecord>>('/company/brand', {}, { slug, id }),
  getNormalCompanyInfo: (id: Id) => get<Reply<CompanyRecord>>('/company/detail', { id }),
  getCompanies: ({ top_list_id, limit = 30, type, ignored_ids = [], keyword }: CompanySearch = {}) =>
    get<Reply<unknown, { companies?: CompanySummary[] }>>(
      '/companies/search',
      { limit, keyword },
      { type, top_list_id, ignored_ids: ignored_ids.join(',') },
    ),
  getReviews: (id: Id) => get<Reply<OverallReview>>('/company/reviews', { id }),
  reviewCompany: (review: CompanyReviewForm) =>
    post('/company/review/', {
      company_id: String(review.id),
      company_name: review.name,
      title: review.title,
      pros: review.pros,
      cons: review.cons,
      wouldRecommend: review.wouldRecommend,
      ...scoresOf(review),
    }),
  getEmployerProfile: (employer_id: Id) => get('/employer/get-info-by-id', { employer_id }),
};
