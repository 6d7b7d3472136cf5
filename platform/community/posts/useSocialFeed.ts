/*
 * Serves a paged feed of posts through usePages, which is handed a loader that asks the server for
 * one offset at a time. Deletions are kept apart as a list of ids and laid over the loaded items
 * on render, so the pages themselves stay untouched.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { SocialPostsFiltersInput } from '@/platform/api/generated/schema';
import { type SocialFeedPostFragment, SocialFeedPostsDocument, type SocialFeedPostsQuery } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { sortingNewest } from '@/platform/filters/sorting';
import { usePages } from '@/platform/utils/usePages';

type Page = NonNullable<SocialFeedPostsQuery['nextPage']>;

export type FeedPost = SocialFeedPostFragment & {
  /** Whether the author has just deleted the post */
  isDeleted?: boolean;
};

const noMeta = { offset: 0, limit: 0, total: 0 };

/**
 * Defaults come before the spread and brand after it, so a caller's brand is dropped: ['1']
 * becomes [] unless the build has a single brand.
 */
const getFilters = (filters: SocialPostsFiltersInput): SocialPostsFiltersInput => ({
  location: [],
  tagIds: [],
  userIds: [],
  ...filters,
  brand: platformConfigStore.monobrand ? [platformConfigStore.monobrand.id] : [],
});

/** What people have posted, with the newest first, page by page */
export function useSocialFeed(filters: SocialPostsFiltersInput, limit = 20) {
  const client = useApolloClient();
  const [deletedIds, setDeletedIds] = useState<readonly string[]>([]);
  const { items, latestPage, isLoading, reload, loadMore } = usePages<Page>({
    subject: JSON.stringify(filters),
    // When the server returns no page, the items stay and the same offset can be asked for again.
    load: async (offset) => {
      const variables = { sorting: sortingNewest, filters: getFilters(filters), page: { offset, limit } };
      console.debug('Load social posts', JSON.stringify(variables));
      const { data } = await client.query({ query: SocialFeedPostsDocument, variables, fetchPolicy: 'no-cache' });
      return data?.nextPage;
    },
  });
  return {
    state: {
      items: items.map((post): FeedPost => ({ ...post, isDeleted: deletedIds.includes(post.id) })),
      meta: latestPage?.meta ?? noMeta,
    },
    loading: isLoading,
    reload,
    loadMore,
    // The updater form keeps both ids when two posts are deleted before the next render.
    onDeletePost: (id: string) => setDeletedIds((known) => [...known, id]),
    setDeletedIds,
  };
}
