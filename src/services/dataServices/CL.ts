import type { CLStructure, CLTemplate } from '#/features/upload-cv/model';
import { get, type Id, post, type Reply } from './wire';

type Templates = Reply<unknown, { templates?: CLTemplate[] }>;

type LetterDocument = {
  template_name: string;
  color?: string | null;
  font?: string;
  fontsize?: string;
  spacing?: string;
  /** The document as the editor builds it. */
  cvoData: object;
};
const saved = ({ template_name, color, font, fontsize, spacing, cvoData }: LetterDocument) => ({
  ...{ template_name, color, font, fontsize, spacing, cvoData },
});

export const CL = {
  getListCLTemplates: (lang?: string, category_id?: Id, exp?: Id, status?: Id) =>
    get<Templates>('/cover-letter/templates', { lang, category_id, exp, status }),
  getListCLTemplatesNoAuth: (lang?: string, category_id?: Id, exp?: Id, status?: Id) =>
    get<Templates>('/cover-letter/templates-no-auth', { lang, category_id, exp, status }),
  getCreateCL: (template_name: string, lang?: string, category_id?: Id) =>
    get<Reply<CLStructure>>('/cover-letter/create', { template_name, lang, category_id }),
  createCL: (lang: string, document: LetterDocument) => post('/cover-letter/create', { lang, ...saved(document) }),
  getEditCL: (cover_letter_id: Id, template_name?: string) =>
    get<Reply<CLStructure>>('/cover-letter/edit', { cover_letter_id, template_name }),
  editCL: (cover_letter_id: Id, document: LetterDocument) => post('/cover-letter/edit', { cover_letter_id, ...saved(document) }),
  deleteCL: (id: Id) => post('/cover-letter/delete', { id }),
};
