/*
 * Serves articles, trends and videos as one list, as single posts and as counted video categories.
 * `postsOf` gathers the posts, `filtered` applies the fixed filters, and `list` then handles
 * facets, sorting and paging.
 */
import { related, teaserEntries } from '../content/entries.ts';
import { postsOf } from '../content/index.ts';
import { list } from '../content/listing.ts';
import { learnerOf } from '../content/progress.ts';
import { terms } from '../content/terms.ts';
import { filtered, found } from './lists.ts';
import type { Resolvers } from './types.ts';

/** Articles, trends and videos. */
export const posts: Resolvers = {
  Query: {
    // Related products, lessons and videos are worked out for each request, since they depend on
    // the learner as well as the post. An unknown id makes `found` throw.
    blogDetailsBFF: (_, { id }, { state: { content }, user }) => {
      const post = found(postsOf(content), id);
      const learner = learnerOf(content, user?.id);
      return {
        ...post.details,
        relatedProducts: related(learner, post, content.products),
        relatedLearning: related(learner, post, content.lessons),
        relatedVideos: related(learner, post, content.videos),
      };
    },
    blogBFF: (_, { facets, filters, page, sorting }, { state: { content }, user }) => {
      const entries = teaserEntries(content, learnerOf(content, user?.id), filtered(postsOf(content), filters));
      return list(
        entries,
        { facets, page, sorting, language: user?.language },
        { fields: ['bundle', 'brand', 'topics', 'articleCategory', 'videoCategory', 'collection'] },
      );
    },
    // Each category is returned even when its count is 0. The count respects the filters, and a
    // video with several categories counts in each of them.
    videoCategories: (_, { filters }, { state: { content } }) =>
      terms.videoCategory.map(({ id, name, description, translationKey }) => ({
        id,
        name,
        description,
        translationKey,
        count: filtered(content.videos, filters).filter((video) => video.terms.videoCategory?.some((term) => term.id === id)).length,
      })),
  },
};
