/*
 * Lists cover letter templates and creates, opens, changes and deletes the letters of the
 * signed-in user. Letters live in user.letters, newest first, and share their document shape,
 * style fields and rewrite step with the CVs. The data for the editor comes from structureOf,
 * filled with sample text for a new letter and with the saved data for an existing one.
 */
import type { CLTemplate } from '#/features/upload-cv/model';
import { anyRecord, id, record, text } from '../check';
import { blankDocument, structureOf } from '../documents';
import { ok, operation, refuse } from '../operation';
import { letterTemplates, sampleLetter, type Template } from '../seed/templates';
import { find } from '../views';
import { lang, rewrite, style, templateRecord, writerOf } from './CV';

const GONE = 'Cover letter không tồn tại hoặc đã bị xóa';

/**
 * Adds a key for each language of the template to the common fields: langs of vi and en give `vi:
 * 1` and `en: 1`.
 */
const recordOf = (template: Template, url: (path: string) => string): CLTemplate => ({
  ...templateRecord(template, url),
  ...Object.fromEntries(template.langs.map(language => [language, 1])),
});

const templates = (name: string, path: string, signedIn: boolean) =>
  operation({
    name,
    method: 'GET',
    path,
    user: signedIn,
    query: { lang, category_id: text, exp: text, status: text },
    answer: ({ url, query }) =>
      ok({ templates: letterTemplates.filter(({ langs }) => langs.includes(query.lang)).map(template => recordOf(template, url)) }),
  });

export const CL = [
  templates('getListCLTemplates', '/cover-letter/templates', true),
  templates('getListCLTemplatesNoAuth', '/cover-letter/templates-no-auth', false),
  operation({
    name: 'getCreateCL',
    method: 'GET',
    path: '/cover-letter/create',
    user: true,
    query: { template_name: text, lang, category_id: text },
    answer: ({ user, query }) => {
      const data = structureOf(query.template_name, query.lang, { profile: writerOf(user), ...sampleLetter(query.lang) });
      return data ? ok({ data }) : refuse('Mẫu cover letter không tồn tại');
    },
  }),
  operation({
    name: 'createCL',
    method: 'POST',
    path: '/cover-letter/create',
    user: true,
    body: record({ lang, template_name: text, ...style, cvoData: anyRecord }),
    // The language must be given to blankDocument here, because rewrite leaves it alone and editCL
    // does not accept one. rewrite then replaces the placeholder title if the editor sent a title.
    answer: ({ state, user, body }) => {
      const letter = blankDocument(state.nextId(), body.lang, 'Untitled Cover Letter');
      rewrite(letter, body);
      user.letters.unshift(letter);
      return ok();
    },
  }),
  operation({
    name: 'getEditCL',
    method: 'GET',
    path: '/cover-letter/edit',
    user: true,
    query: { cover_letter_id: id, template_name: text },
    // An empty template_name means the saved template. Another name shows the letter in that
    // template without changing it, since only editCL stores the choice. The language is the saved
    // one in both cases.
    answer: ({ user, query }) => {
      const letter = find(user.letters, query.cover_letter_id);
      const data = letter && structureOf(query.template_name || letter.template, letter.style.lang, letter.data, letter);
      return data ? ok({ data }) : refuse(GONE);
    },
  }),
  operation({
    name: 'editCL',
    method: 'POST',
    path: '/cover-letter/edit',
    user: true,
    body: record({ cover_letter_id: id, template_name: text, ...style, cvoData: anyRecord }),
    answer: ({ user, body }) => {
      const letter = find(user.letters, body.cover_letter_id);
      if (!letter) return refuse(GONE);
      rewrite(letter, body);
      return ok();
    },
  }),
  operation({
    name: 'deleteCL',
    method: 'POST',
    path: '/cover-letter/delete',
    user: true,
    body: record({ id }),
    answer: ({ user, body }) => {
      const letter = find(user.letters, body.id);
      if (!letter) return refuse(GONE);
      // find returned the very object in the list, so comparing by identity removes just this
      // letter.
      user.letters = user.letters.filter(other => other !== letter);
      return ok();
    },
  }),
];
