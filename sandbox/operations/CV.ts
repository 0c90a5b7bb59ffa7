/*
 * Serves the CV templates, the CVs made in the editor and the CV files that a user uploads. Editor
 * CVs are saved documents in user.cvs, which rewrite fills from the sent body and structureOf
 * turns back into editor data; uploaded files are short records in user.uploadedCVs whose bytes
 * lie in the state under a path. Both lists, together with the profile, share one primary mark,
 * which setPrimary moves. Several helpers are exported because cover letters are handled in the
 * same way.
 */
import type { CVStructure, CVTemplate } from '#/features/cv/model';
import { anyRecord, blank, type FileValue, file, flag, id, number, oneOf, optional, record, text } from '../check';
import { blankDocument, renderDocument, type SavedDocument, structureOf } from '../documents';
import { ok, operation, refuse } from '../operation';
import { cvTemplates, sampleCV, type Template } from '../seed/templates';
import type { Account } from '../state';
import { find } from '../views';

const GONE = 'CV không tồn tại hoặc đã bị xóa';
export const lang = oneOf('vi', 'en', 'jp');
const order = oneOf('newest', 'most_popular');

/**
 * Body fields shared by the create and edit operations of CVs and letters. They must stay in step
 * with the Style type below, which rewrite expects; only color may be left out.
 */
export const style = { color: optional(text), font: text, fontsize: text, spacing: text };
const source = { template_id: optional(number), is_plyx: flag, ta_source: optional(text) };

/** A template as the finders list it. */
export const templateRecord = ({ id: templateId, name, title, colors, langs }: Template, url: (path: string) => string): CVTemplate => ({
  id: templateId,
  name,
  title,
  colors,
  thumbs: Object.fromEntries(langs.map(language => [language, { large: url(`/files/page/${templateId}.svg`) }])),
});

/**
 * Builds the same listing for signed-in users and for guests, so that the two addresses differ
 * only in whether they demand a user.
 */
const templates = (name: string, path: string, signedIn: boolean) =>
  operation({
    name,
    method: 'GET',
    path,
    user: signedIn,
    query: { lang, order_by: blank(order) },
    // filter makes a new array, so the sort, which works in place, does not reorder the shared
    // cvTemplates. Without `newest` the most used templates come first: uses of 5, 20 and 10 are
    // listed as 20, 10, 5.
    answer: ({ query, url }) =>
      ok({
        templates: cvTemplates
          .filter(({ langs }) => langs.includes(query.lang))
          .sort((first, second) => (query.order_by === 'newest' ? second.id - first.id : second.uses - first.uses))
          .map(template => templateRecord(template, url)),
      }),
  });

/** The head of a new document. */
export const writerOf = ({ fullname, email, phone = '' }: Account) => ({ fullname, email, phone, title: '', address: '', avatar: '' });

/** Only one of a user's CVs, files and profile is the primary one. */
function setPrimary(user: Account, chosen: { is_primary: boolean }) {
  // Compares objects, not ids, because a CV and an uploaded file are kept in separate lists. The
  // chosen item must therefore be the object held by the user; a copy would match nothing and
  // leave no primary item at all.
  for (const item of [...user.cvs, ...user.uploadedCVs, ...(user.profile ? [user.profile] : [])]) item.is_primary = item === chosen;
  return ok();
}

type Style = { color?: string; font: string; fontsize: string; spacing: string };
/**
 * The part of a body that rewrite uses. Other fields, such as template_id, have to be stored by
 * the operation itself.
 */
type Sent = Style & { template_name: string; cvoData: Record<string, unknown> };
/** Changes a saved document to what the editor sent. */
export function rewrite(document: SavedDocument, { template_name, cvoData, color, font, fontsize, spacing }: Sent) {
  // The title is not a field of the body but sits inside the editor data, under `global`, which
  // may be missing.
  const global = anyRecord.read(cvoData.global ?? {}, 'cvoData.global');
  // A missing or empty cv_title keeps the present title, such as the `CV_` name from createCV.
  document.title = optional(text).read(global.cv_title, 'cv_title') || document.title;
  document.template = template_name;
  document.data = cvoData;
  // Spreading the old style first keeps its language, which the editor does not send on an edit.
  // The color stays as well when none was sent, while font, size and spacing are replaced each
  // time.
  document.style = { ...document.style, color: color ?? document.style.color, font, fontsize, spacing };
  document.updated_at = new Date();
}

/** Why a file is not taken for a CV. */
export function problemOfFile({ name, size }: FileValue) {
  // An empty file gets this message even if its name would be refused too, as the size is looked
  // at first.
  if (!size) return 'Tệp tải lên không có nội dung';
  // Looks at the end of the name in any letter case: `cv.DOCX` passes, `cv.pdf.zip` does not.
  if (!/\.(pdf|docx?)$/i.test(name)) return 'Vui lòng tải lên CV định dạng .doc, .docx hoặc .pdf';
  return undefined;
}

export const CV = [
  templates('getListTemplates', '/cv/templates', true),
  templates('getListTemplatesNoAuth', '/cv/templates-no-auth', false),
  operation({
    name: 'getCVStructure',
    method: 'GET',
    path: '/cv/create',
    user: true,
    query: { template_name: text, lang, category_id: text },
    answer: ({ user, query }) => {
      // Puts the user's own name, email and phone together with sample content. Nothing is saved
      // until createCV is called.
      const data: CVStructure | undefined = structureOf(query.template_name, query.lang, {
        profile: writerOf(user),
        ...sampleCV(query.lang),
      });
      return data ? ok({ data }) : refuse('Mẫu CV không tồn tại');
    },
  }),
  operation({
    name: 'createCV',
    method: 'POST',
    path: '/cv/create',
    user: true,
    body: record({ lang, template_name: text, ...style, cvoData: anyRecord, ...source }),
    answer: ({ state, user, body }) => {
      const cv = blankDocument(state.nextId(), body.lang, `CV_${user.fullname}`);
      rewrite(cv, body);
      cv.template_id = body.template_id;
      user.cvs.unshift(cv);
      // The new CV is already in the list, so a length of 1 means that it is the only one. It then
      // becomes primary and takes the mark from any uploaded file or profile that had it.
      if (user.cvs.length === 1) setPrimary(user, cv);
      return ok({ message: 'Tạo CV thành công' });
    },
  }),
  operation({
    name: 'pushCvToTop',
    method: 'POST',
    path: '/cv/uptop',
    user: true,
    query: { cv_id: id },
    answer: ({ user, query }) => {
      const cv = find(user.cvs, query.cv_id);
      if (!cv) return refuse(GONE);
      if (cv.is_top) return refuse('Bạn đã đẩy top CV này hôm nay, vui lòng quay lại vào ngày mai');
      cv.is_top = true;
      return ok();
    },
  }),
  operation({
    name: 'deleteCV',
    method: 'POST',
    path: '/cv/delete',
    user: true,
    query: { cv_id: id },
    answer: ({ user, query }) => {
      const cv = find(user.cvs, query.cv_id);
      if (!cv) return refuse(GONE);
      user.cvs = user.cvs.filter(other => other !== cv);
      return ok();
    },
  }),
  operation({
    name: 'deleteUploadCV',
    method: 'POST',
    path: '/upload-cv/delete',
    user: true,
    body: record({ cv_upload_id: id }),
    answer: ({ user, body }) => {
      const cv = find(user.uploadedCVs, body.cv_upload_id);
      if (!cv) return refuse(GONE);
      user.uploadedCVs = user.uploadedCVs.filter(other => other !== cv);
      return ok();
    },
  }),
  operation({
    name: 'getEditCV',
    method: 'GET',
    path: '/cv/edit',
    user: true,
    query: { cv_id: id, template_name: text },
    answer: ({ user, query }) => {
      const cv = find(user.cvs, query.cv_id);
      // A template_name in the query shows the CV in another template for this answer only; an
      // empty one falls back to the saved template. A missing CV and a structure that cannot be
      // built end in the same refusal.
      const data: CVStructure | undefined = cv && structureOf(query.template_name || cv.template, cv.style.lang, cv.data, cv);
      return data ? ok({ data }) : refuse(GONE);
    },
  }),
  operation({
    name: 'editCV',
    method: 'POST',
    path: '/cv/edit',
    user: true,
    body: record({ cv_id: id, template_name: text, ...style, cvoData: anyRecord, ...source }),
    answer: ({ user, body }) => {
      const cv = find(user.cvs, body.cv_id);
      if (!cv) return refuse(GONE);
      rewrite(cv, body);
      // rewrite does not touch template_id. An edit that sends none keeps the one stored before.
      cv.template_id = body.template_id ?? cv.template_id;
      return ok({ message: 'Sửa CV thành công' });
    },
  }),
  operation({
    name: 'uploadCVAvatar',
    method: 'POST',
    path: '/cv/upload-avatar',
    user: true,
    body: record({ avatar: optional(file) }),
    answer: ({ state, body }) => {
      // The field is optional in the body so that a missing picture reaches this message.
      if (!body.avatar) return refuse('Vui lòng chọn ảnh');
      const name = `${state.nextId()}.png`;
      // findFile looks uploads up by their exact path, so this key must equal the address that the
      // picture is later asked for. The answer holds the bare name without the folder. The name
      // ends in .png for every picture, but the file is sent with the type stored in the upload.
      state.uploads.set(`/files/cv-avatar/${name}`, body.avatar);
      return ok({ data: { name } });
    },
  }),
  operation({
    name: 'setPrimaryCV',
    method: 'POST',
    path: '/cv/set-primary',
    user: true,
    body: record({ cv_id: number }),
    answer: ({ user, body }) => {
      // The profile is not in user.cvs and is known by its cv_id, so it is compared first.
      // setPrimary then gets the profile object itself.
      const cv = user.profile?.cv_id === body.cv_id ? user.profile : find(user.cvs, body.cv_id);
      return cv ? setPrimary(user, cv) : refuse(GONE);
    },
  }),
  operation({
    name: 'setPrimaryUploadCV',
    method: 'POST',
    path: '/upload-cv/set-primary',
    user: true,
    body: record({ user_cv_upload_id: id }),
    answer: ({ user, body }) => {
      const cv = find(user.uploadedCVs, body.user_cv_upload_id);
      return cv ? setPrimary(user, cv) : refuse(GONE);
    },
  }),
  operation({
    name: 'getUploadCVDownloadURL',
    method: 'GET',
    path: '/upload-cv/download',
    user: true,
    query: { cv_upload_id: id },
    answer: ({ user, query, url }) => {
      const cv = find(user.uploadedCVs, query.cv_upload_id);
      return cv ? ok({ data: { download_url: url(cv.path) } }) : refuse(GONE);
    },
  }),
  operation({
    name: 'uploadCV',
    method: 'POST',
    path: '/upload-cv/upload',
    user: true,
    body: record({ file_upload_cv: file, ta_source: oneOf('UploadCVInCVProfileScreen') }),
    answer: ({ state, user, url, body: { file_upload_cv } }) => {
      const problem = problemOfFile(file_upload_cv);
      // Refusing comes before state.keep, so a file that is not taken leaves nothing behind in the
      // state.
      if (problem) return refuse(problem);
      const path = state.keep(file_upload_cv);
      // The record holds the path alone; full addresses are made with url when they are needed,
      // here and in getUploadCVDownloadURL. An upload does not become primary by itself, not even
      // the first one.
      user.uploadedCVs.unshift({ id: state.nextId(), title: file_upload_cv.name, path, updated_at: new Date(), is_primary: false });
      // problemOfFile has made sure of an ending, so the last part is the extension, in the letter
      // case it was sent in: `my.cv.PDF` gives `PDF`.
      return ok({ data: { view_url: url(path), cv_file_type: file_upload_cv.name.split('.').pop() } });
    },
  }),
  operation({
    name: 'updateUploadCV',
    method: 'POST',
    path: '/upload-cv/update',
    user: true,
    body: record({ cv_upload_id: id, title_file_cv_upload: text }),
    answer: ({ user, body }) => {
      const cv = find(user.uploadedCVs, body.cv_upload_id);
      if (!cv) return refuse(GONE);
      cv.title = body.title_file_cv_upload;
      cv.updated_at = new Date();
      return ok({ message: 'Cập nhật tiêu đề CV thành công' });
    },
  }),
  operation({
    name: 'getPreview',
    method: 'POST',
    path: '/cv/preview',
    user: true,
    body: record({
      data: anyRecord,
      cv_template_name: text,
      color_scheme: optional(text),
      font: optional(text),
      fontsize: optional(text),
      lang: optional(lang),
      spacing: optional(text),
    }),
    answer: ({ state, url, body }) => {
      // These defaults apply to fields that were left out; an empty text that was sent is not
      // replaced.
      const { data, color_scheme = '00B14F', font = 'default', fontsize = 'normal', spacing = 'normal', lang: language = 'vi' } = body;
      const page = renderDocument({ data, style: { color: color_scheme, font, fontsize, spacing, lang: language } });
      // The rendered page is kept like an upload and the answer gives its address, so findFile can
      // serve it. No saved CV is changed.
      return ok({ preview_url: url(state.keep({ type: 'text/html; charset=utf-8', data: Buffer.from(page) })) });
    },
  }),
  operation({
    name: 'scanQRCode',
    method: 'POST',
    path: '/cv/scan-qr',
    user: true,
    body: record({ socket_id: text, cv_id: id }),
    answer: ({ user, body }) => (find(user.cvs, body.cv_id) ? ok() : refuse(GONE)),
  }),
];
