import { clState } from '#/features/cv/state/clState';
import { clWatchers } from '#/features/cv/state/clWorkers';
import { cvLibraryByIndustryState } from './state/cvLibraryByIndustryState';
import { listCVLibraryByIndustrySagas } from './state/cvLibraryByIndustryWorkers';

export const slices = { clState, cvLibraryByIndustryState };
export const watchers = { ...clWatchers, listCVLibraryByIndustrySagas };
