/*
 * Lists the seeded CV samples that fit a language and a level, with image and page addresses built
 * from the id of each.
 */
import type { CVLibraryItem } from '#/features/upload-cv/model';
import { text } from '../check';
import { ok, operation } from '../operation';
import { cvLibrary } from '../seed/cvLibrary';

export const cvLibraryByIndustry = [
  operation({
    name: 'getList',
    method: 'GET',
    path: '/cv-library',
    query: { lang: text, level: text },
    // An empty lang falls back to 'vi' and an empty level keeps all levels.
    answer: ({ query, url }) =>
      ok({
        list: cvLibrary
          .filter(({ lang, level }) => lang === (query.lang || 'vi') && (!query.level || String(level) === query.level))
          .map(
            ({ id, title, industry, level_name }): CVLibraryItem => ({
              title,
              description: industry,
              image_url: url(`/files/page/${id}.svg`),
              link: url(`/cv-library/${id}.html`),
              level_name,
            }),
          ),
      }),
  }),
];
