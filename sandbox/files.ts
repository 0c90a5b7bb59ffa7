/*
 * Turns a request path into a picture, sound, document, upload or web page and sends it. findFile
 * looks in the uploads of the shared state first, then tries one address pattern after another,
 * and leaves what remains to the pages; undefined means that nothing fits. sendFile takes such a
 * result and answers with all of its bytes or with the part that the range header names.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import { createPdf, drawDocument, findDocument } from './documents';
import { findPage, viewerPage } from './pages';
import { drawPicture } from './pictures';
import { podcasts } from './seed/podcasts';
import { createSound } from './sounds';
import type { State } from './state';
import { find } from './views';

type File = { type: string; data: string | Buffer };

/** Whatever is not an operation: pictures, uploads and web pages. */
export function findFile(path: string, search: URLSearchParams, state: State): File | undefined {
  const upload = state.uploads.get(path);
  if (upload) return upload;
  const picture = /^\/files\/([a-z-]+)\/(\d+)\.svg$/.exec(path);
  if (picture) return { type: 'image/svg+xml', data: drawPicture(picture[1], Number(picture[2]), search.get('title') ?? '', state) };
  const sound = /^\/sounds\/(\d+)\.wav$/.exec(path);
  // A number without an episode does not end the search: the path goes on to the page lookup
  // below.
  const episode = sound && find(podcasts, sound[1]);
  if (episode) return { type: 'audio/wav', data: createSound(episode.id, episode.seconds) };
  const paper = /^\/documents\/(\d+)\.(svg|pdf)$/.exec(path);
  const document = paper && findDocument(state, Number(paper[1]));
  if (document) {
    const drawing = drawDocument(document);
    return paper[2] === 'svg' ? { type: 'image/svg+xml', data: drawing } : { type: 'application/pdf', data: createPdf(drawing) };
  }
  const page = path === '/viewer' ? viewerPage(search.get('url') ?? '') : findPage(path, state);
  return page ? { type: 'text/html; charset=utf-8', data: page } : undefined;
}

export function sendFile({ type, data }: File, { headers }: FastifyRequest, answer: FastifyReply) {
  const bytes = Buffer.from(data);
  answer.type(type).header('accept-ranges', 'bytes');
  // Players ask for parts of a sound.
  const range = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '');
  if (!range) return answer.send(bytes);
  const from = Number(range[1]);
  // The end is inclusive and may be left out: for 1000 bytes, `bytes=200-` first gives 1000, is
  // cut to 999, and 800 bytes go out.
  const to = Math.min(range[2] ? Number(range[2]) : bytes.length, bytes.length - 1);
  return answer
    .status(206)
    .header('content-range', `bytes ${from}-${to}/${bytes.length}`)
    .send(bytes.subarray(from, to + 1));
}
