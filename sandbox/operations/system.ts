/*
 * Serves the configuration, built anew for each request with the url function it is given, and
 * hands blog listings to `postsOf` with the page, limit and optional category.
 */
import { id, number, optional } from '../check';
import { ok, operation } from '../operation';
import { createConfiguration } from '../seed/configuration';
import { postsOf } from './blog';

export const system = [
  operation({ name: 'autoLoad', method: 'GET', path: '/autoload', answer: ({ url }) => ok({ data: createConfiguration(url) }) }),
  operation({
    name: 'getListPostFromBlog',
    method: 'GET',
    path: '/posts',
    root: 'blog',
    query: { page: number, limit: number, category: optional(id) },
    answer: ({ query, url }) => ok(postsOf(query, url)),
  }),
];
