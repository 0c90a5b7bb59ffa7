import type { Id } from '#/services/dataServices/wire';
import type { Routes } from '#/services/navigation';
import type { CompanyPicture } from './model';
import { CompanyBrand } from './screens/CompanyBrand';
import { FeaturedCompanyList } from './screens/FeaturedCompanyList';
import { FindMoreReputationRating } from './screens/FindMoreReputationRating';
import { ListFollowedCompany } from './screens/ListFollowedCompany';
import { NormalCompanyDetail } from './screens/NormalCompanyDetail';
import { ReviewableCompanies } from './screens/ReviewableCompanies';
import { ReviewCompany } from './screens/ReviewCompany';
import { SearchCompany } from './screens/SearchCompany';
import { ViewSlideImages } from './screens/ViewSlideImages';

declare module '#/services/navigation' {
  interface RouteParams {
    /** `tab` is the one to begin with, counted from 0. Push messages give it as a text. */
    CompanyNotBrand: { tab?: Id } | undefined;
    CompanyBrand: { tab?: Id } | undefined;
    ViewSlideImages: { images: CompanyPicture[]; currentIndex?: number };
    ReviewCompany: { id?: Id; name?: string };
    ReviewableCompanies: undefined;
    FeaturedCompanyList: undefined;
    FindMoreReputationRating: undefined;
    ListFollowedCompany: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'ViewSlideImages', getScreen: () => ViewSlideImages, backdropColor: 'black' }],
  main: [
    { name: 'ReviewCompany', getScreen: () => ReviewCompany, about: ({ id }) => id },
    { name: 'ReviewableCompanies', getScreen: () => ReviewableCompanies },
    { name: 'FeaturedCompanyList', getScreen: () => FeaturedCompanyList },
    { name: 'FindMoreReputationRating', getScreen: () => FindMoreReputationRating },
    { name: 'SearchCompany', getScreen: () => SearchCompany },
    { name: 'CompanyBrand', getScreen: () => CompanyBrand },
    { name: 'CompanyNotBrand', getScreen: () => NormalCompanyDetail },
    { name: 'ListFollowedCompany', getScreen: () => ListFollowedCompany },
  ],
};
