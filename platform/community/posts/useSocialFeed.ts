import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import type { SocialPostsFiltersInput } from '@/platform/api/generated/schema';
import { type SocialFeedPostFragment, SocialFeedPostsDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { sortingNewest } from '@/platform/filters/sorting';

export type FeedPost = SocialFeedPostFragment & {
  /** Whether the author has just deleted the post */
  isDeleted?: boolean;
};

type Page = { items: SocialFeedPostFragment[]; meta: { offset: number; limit: number; total: number } };
type Feed = Page & { loading: boolean };

const noPosts: Feed = { items: [], meta: { offset: 0, limit: 0, total: 0 }, loading: true };

/** A page takes the place of whatever stood there and after it. */
const reduceFeed = (feed: Feed, news: Page | 'loading' | 'failed'): Feed =>
  typeof news === 'string'
    ? { ...feed, loading: news === 'loading' }
    : { items: [...feed.items.slice(0, news.meta.offset), ...news.items], meta: news.meta, loading: false };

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
  const [{ items, meta, loading }, dispatch] = useReducer(reduceFeed, noPosts);
  const [deletedIds, setDeletedIds] = useState<readonly string[]>([]);
  const latestLoad = useRef(0);

  const ask = async (offset: number): Promise<Page> => {
    const variables = { sorting: sortingNewest, filters: getFilters(filters), page: { offset, limit } };
    const { data } = await client.query({ query: SocialFeedPostsDocument, variables, fetchPolicy: 'no-cache' });
    if (!data?.nextPage?.meta) throw new Error('The answer holds no posts');
    return { items: data.nextPage.items ?? [], meta: data.nextPage.meta };
  };
  const load = async (offset: number): Promise<void> => {
    const own = ++latestLoad.current;
    dispatch('loading');
    const page = await ask(offset).catch((error: unknown) => console.warn('The posts are not loaded', JSON.stringify(error)));
    // What was asked for later knows more.
    if (own === latestLoad.current) dispatch(page ?? 'failed');
  };
  const loadFirst = useEffectEvent(() => void load(0));
  const wanted = JSON.stringify(filters);
  useEffect(() => loadFirst(), [wanted]);

  return {
    state: { items: items.map((post): FeedPost => ({ ...post, isDeleted: deletedIds.includes(post.id) })), meta },
    loading,
    reload: () => load(0),
    loadMore: async () => {
      if (!loading && items.length < meta.total) await load(meta.offset + limit);
    },
    onDeletePost: (id: string) => setDeletedIds((known) => [...known, id]),
    setDeletedIds,
  };
}
