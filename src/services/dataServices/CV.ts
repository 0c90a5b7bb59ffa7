import type { CVStructure, CVTemplate } from '#/features/cv/model';
import { documentPart, imagePart, type PickedDocument, type PickedImage } from '#/services/http/form';
import { request } from '#/services/http/request';
import { flag, get, type Id, post, postForm, query, type Reply } from './wire';

type Look = { template_name: string; color?: string | null; font?: string; fontsize?: string; spacing?: string };
type CVDocument = Look & {
  /** The document as the editor builds it. */
  cvoData: object;
  template_id?: Id;
  isPlyx?: boolean;
  ta_source?: string;
};
type Templates = Reply<unknown, { templates?: CVTemplate[] }>;
const saved = ({ template_name, color, font, fontsize, spacing, cvoData, template_id, isPlyx, ta_source }: CVDocument) => ({
  ...{ template_name, color, font, fontsize, spacing, cvoData, template_id },
  ...{ is_plyx: flag(isPlyx), ta_source },
});

export const CV = {
  getListTemplates: (lang?: string, order_by?: string) => get<Templates>('/cv/templates', { lang, order_by }),
  getListTemplatesNoAuth: (lang?: string, order_by?: string) => get<Templates>('/cv/templates-no-auth', { lang, order_by }),
  getCVStructure: (template_name: string, lang?: string, category_id?: Id) =>
    get<Reply<CVStructure>>('/cv/create', { template_name, lang, category_id }),
  createCV: (lang: string, document: CVDocument) => post('/cv/create', { lang, ...saved(document) }),
  pushCvToTop: (cv_id: Id) => post(query('/cv/uptop', { cv_id })),
  deleteCV: (cv_id: Id) => post(query('/cv/delete', { cv_id })),
  deleteUploadCV: (cv_upload_id: Id) => post('/upload-cv/delete', { cv_upload_id }),
  getEditCV: (cv_id: Id, template_name?: string) => get<Reply<CVStructure>>('/cv/edit', { cv_id, template_name }),
  editCV: (cv_id: Id, document: CVDocument) => post('/cv/edit', { cv_id, ...saved(document) }),
  uploadCVAvatar: (image?: PickedImage) =>
    postForm<Reply<{ name: string }>>('/cv/upload-avatar', { avatar: image && imagePart(image, 'cvo.jpg') }),
  setPrimaryCV: (cv_id: Id) => post('/cv/set-primary', { cv_id }),
  setPrimaryUploadCV: (user_cv_upload_id: Id) => post('/upload-cv/set-primary', { user_cv_upload_id }),
  getUploadCVDownloadURL: (cv_upload_id: Id) => get<Reply<{ download_url: string }>>('/upload-cv/download', { cv_upload_id }),
  /** Shows no toast of its own, whatever happens. */
  uploadCV: (document: PickedDocument) =>
    request.fetchFormDataWithSilent<Reply<{ view_url: string; cv_file_type: string }>>(
      { file_upload_cv: documentPart(document, 'file_upload_cv'), ta_source: 'UploadCVInCVProfileScreen' },
      '/upload-cv/upload',
    ),
  updateUploadCV: (cv_upload_id: Id, title_file_cv_upload: string) => postForm('/upload-cv/update', { cv_upload_id, title_file_cv_upload }),
  getPreview: (record: object) => post<Reply<unknown, { preview_url?: string }>>('/cv/preview', record),
  scanQRCode: (socket_id: string, cv_id: Id) => post('/cv/scan-qr', { socket_id, cv_id }),
};
