import { images } from '#/services/images';

const { company_rating: pictures } = images;

/** The badge of each ranking, by the `label` of a company. Other labels have none. */
export const companyLabelImage = new Map<string | undefined, typeof pictures.vnr500_badge>([
  ['vnr500', pictures.vnr500_badge],
  ['profit500', pictures.profit500_badge],
  ['fast500', pictures.fast500_badge],
  ['v1000', pictures.v1000_badge],
]);
/** The same, trimmed to what is drawn. */
export const fitCompanyLabelImage = new Map<string | undefined, typeof pictures.vnr500_badge>([
  ['vnr500', pictures.vnr500_badge_fit],
  ['profit500', pictures.profit500_badge_fit],
  ['fast500', pictures.fast500_badge_fit],
  ['v1000', pictures.v1000_badge_fit],
]);
