import { get, type Id, type Ids, post } from './wire';

type CompanySearch = { top_list_id?: Id; limit?: number; type?: Id; ignored_ids?: Ids; keyword?: string };
type Review = {
  id: Id;
  name: string;
  title: string;
  pros: string;
  cons: string;
  careerProspect: number;
  benefits: number;
  learning: number;
  facilities: number;
  culture: number;
  wouldRecommend: boolean | number;
};

export const company = {
  getBrandCompanyInfo: (id?: Id, slug?: string) => get('/company/brand', {}, { slug, id }),
  getNormalCompanyInfo: (id: Id) => get('/company/detail', { id }),
  getCompanies: ({ top_list_id, limit = 30, type, ignored_ids = [], keyword }: CompanySearch = {}) =>
    get('/companies/search', { limit, keyword }, { type, top_list_id, ignored_ids: ignored_ids.join(',') }),
  getReviews: (id: Id) => get('/company/reviews', { id }),
  reviewCompany: (review: Review) =>
    post('/company/review/', {
      company_id: String(review.id),
      company_name: review.name,
      title: review.title,
      pros: review.pros,
      cons: review.cons,
      wouldRecommend: review.wouldRecommend,
      rate_career_oppotunity: review.careerProspect,
      rate_salary: review.benefits,
      rate_training_learning: review.learning,
      rate_office_workspace: review.facilities,
      rate_culture: review.culture,
    }),
  getEmployerProfile: (employer_id: Id) => get('/employer/get-info-by-id', { employer_id }),
};
