import { call } from 'typed-redux-saga';
import { answerTo } from '#/services/http/replies';
import type { ApiResult } from '#/services/http/request';
import type { CVLayout, CVStructure, CVTemplate } from './model';

// What the workers of CVs and cover letters have in common.

const underway = new Map<string, Promise<unknown>>();

/** Sends a document to be saved. */
export function* send(document: string, request: () => Promise<ApiResult>) {
  const answer = answerTo(request);
  underway.set(document, answer);
  return yield* call(() => answer);
}

/** Whoever opens a document waits for the changes on their way, or would later save what it held before. */
export const whenSent = (document: string) => call(() => underway.get(document));

/** The server may leave out the colours and the pictures of a template. */
export const wholeTemplate = <Template extends CVTemplate>(template: Template) => ({
  ...template,
  colors: template.colors ?? [],
  thumbs: template.thumbs ?? {},
});
export const wholeTemplates = <Template extends CVTemplate>(templates?: Template[]) => (templates ?? []).map(wholeTemplate);

/** Which blocks each group shows at first, as a document holds it. */
export const layoutOf = ({ layout }: Pick<CVStructure['initialData'], 'layout'>): CVLayout =>
  Object.fromEntries((layout?.groups ?? []).map(({ name, blocks }) => [name, blocks ?? []]));
