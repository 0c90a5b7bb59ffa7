import type { CVLibraryItem } from '#/features/upload-cv/model';
import { get, type Id, type Reply } from './wire';

export const cvLibraryByIndustry = {
  getList: (lang?: string, level?: Id) => get<Reply<unknown, { list?: CVLibraryItem[] }>>('/cv-library', { lang, level }),
};
