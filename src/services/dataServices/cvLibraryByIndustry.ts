import { get, type Id } from './wire';

export const cvLibraryByIndustry = {
  getList: (lang?: string, level?: Id) => get('/cv-library', { lang, level }),
};
