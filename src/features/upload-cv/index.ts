import { clState } from './state/clState';
import { clWatchers } from './state/clWorkers';
import { cvLibraryByIndustryState } from './state/cvLibraryByIndustryState';
import { listCVLibraryByIndustrySagas } from './state/cvLibraryByIndustryWorkers';

export const slices = { clState, cvLibraryByIndustryState };
export const watchers = { ...clWatchers, listCVLibraryByIndustrySagas };
