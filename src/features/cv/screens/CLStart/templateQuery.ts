import type { CVOptions } from '../../model';

/** The choices of the template finder, as the list of templates is asked for. */
export const templateQuery = ({ cvLanguage, cvCategory, cvExp, findJobStatus }: CVOptions) => ({
  lang: cvLanguage?.id,
  category_id: cvCategory?.id,
  exp: cvExp?.id,
  status: findJobStatus?.id,
});
