import type { VideoTarget } from '@/platform/api/generated/schema';
import { usePageBlogsQuery } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { sortingNewest } from '@/platform/filters/sorting';
import { orThrow } from '@/platform/utils/orThrow';

const BLOG_CARDS = 11;

/** The newest entries of a part of the blog. An app for many brands shows all parts together. */
export function useBlog(target: VideoTarget) {
  const answer = usePageBlogsQuery({
    fetchPolicy: 'cache-and-network',
    variables: {
      page: { offset: 0, limit: BLOG_CARDS },
      sorting: sortingNewest,
      filters: platformConfigStore.applicationType.isMonobrand ? { target } : {},
    },
  });
  const { data, loading } = orThrow(answer, 'Blog loading error: ');
  return { loading, blog: data?.nextPage };
}
