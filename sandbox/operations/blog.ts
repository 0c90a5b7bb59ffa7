/*
 * Answers the blog requests from the seeded posts: the list of categories, and one page of posts
 * in the shape the home feature takes, with dates counted back from the moment of the request.
 */
import type { BlogPost } from '#/features/home/model';
import { id, number } from '../check';
import { ok, operation } from '../operation';
import { blogCategories, posts } from '../seed/blog';

/** A page of posts of one category, or of all. */
export function postsOf({ page, limit, category }: { page: number; limit: number; category?: string }, url: (path: string) => string) {
  // An empty or missing category keeps all posts. Pages count from 1: page 2 with a limit of 10
  // takes indexes 10 to 19 and reports more pages when over 20 were found.
  const found = posts.filter(({ category_id }) => !category || String(category_id) === category);
  return {
    data: found.slice((page - 1) * limit, page * limit).map(
      (post): BlogPost => ({
        post_title: post.title,
        description: post.description,
        thumbnail: url(`/files/scene/${post.id}.svg`),
        link: url(`/blog/${post.slug}`),
        post_date: new Date(Date.now() - post.hours * 60 * 60 * 1000).toISOString(),
      }),
    ),
    hasMorePages: found.length > page * limit,
  };
}

export const blog = [
  operation({ name: 'getListCategoriesFromBlog', method: 'GET', path: '/blog/categories', answer: () => ok({ data: blogCategories }) }),
  operation({
    name: 'getListPostOfCategory',
    method: 'GET',
    path: '/posts',
    root: 'blog',
    query: { page: number, limit: number, category: id },
    answer: ({ query, url }) => ok(postsOf(query, url)),
  }),
];
