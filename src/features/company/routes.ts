import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  modals: [{ name: 'ViewSlideImages' }],
  main: [
    { name: 'ReviewCompany' },
    { name: 'ReviewableCompanies' },
    { name: 'FeaturedCompanyList' },
    { name: 'FindMoreReputationRating' },
    { name: 'SearchCompany' },
    { name: 'CompanyBrand' },
    { name: 'CompanyNotBrand' },
    { name: 'ListFollowedCompany' },
  ],
};
