import { companyListState } from './state/companyListState';
import { companyListWatchers } from './state/companyListWorkers';
import { companyState } from './state/companyState';
import { watchCompanySagas } from './state/companyWorkers';
import { searchCompanyState } from './state/searchCompanyState';
import { watchSearchCompanySaga } from './state/searchCompanyWorkers';

export const slices = { companyState, companyListState, searchCompanyState };
export const watchers = { watchCompanySagas, ...companyListWatchers, watchSearchCompanySaga };
