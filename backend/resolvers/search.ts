/*
 * Searches all the content at once and proposes matches while somebody types. Both queries build
 * teaser entries for the learner who asks, narrow them with `find` and let `list` shape the
 * answer: the full search with facets and pages, the autocomplete as a short list. The trends are
 * the same for everyone.
 */
import { teaserEntries } from '../content/entries.ts';
import { everything } from '../content/index.ts';
import { searchTrends } from '../content/home.ts';
import { list } from '../content/listing.ts';
import { learnerOf } from '../content/progress.ts';
import { find, suggest } from '../content/search.ts';
import type { Resolvers } from './types.ts';

export const search: Resolvers = {
  Query: {
    searchBFF: (_, { facets, filters, page, sorting }, { state: { content }, user }) => {
      const entries = teaserEntries(content, learnerOf(content, user?.id), everything(content));
      return list(
        find(entries, filters?.search ?? '', user?.language),
        { facets, page, sorting, language: user?.language },
        { fields: ['bundle', 'brand', 'topics', 'productCategory', 'lessonCategory', 'collection'] },
      );
    },
    autocompleteBff: (_, { search }, { state: { content }, user }) => {
      const entries = teaserEntries(content, learnerOf(content, user?.id), everything(content));
      // Asks for the six most relevant matches, best first. `suggest` below gets all the entries,
      // so its proposals don't depend on this cut.
      const { items } = list(find(entries, search, user?.language), {
        page: { limit: 6 },
        sorting: { by: 'SearchApiRelevance', dir: 'DESC' },
      });
      return { ...suggest(entries, search, user?.language), top: items };
    },
    searchTrendsBff: () => searchTrends,
  },
};
