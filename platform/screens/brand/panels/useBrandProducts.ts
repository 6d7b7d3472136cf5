import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { type BrandLandingQuery, PageProductsDocument } from '@/platform/api/operations';

const LIMIT = 6;

/** The products of a brand: those that came with its page, and on request the next ones */
export function useBrandProducts(brandId: string, initialProducts: BrandLandingQuery['products'] | undefined) {
  const client = useApolloClient();
  const [later, setLater] = useState<{ items: NonNullable<NonNullable<BrandLandingQuery['products']>['items']>; total: number }>();
  const [loading, setLoading] = useState(false);
  const items = [...(initialProducts?.items ?? []), ...(later?.items ?? [])];
  const total = later?.total ?? initialProducts?.meta?.total ?? 0;

  async function loadMore(): Promise<void> {
    setLoading(true);
    const variables = {
      filters: { brand: [brandId] },
      facets: { brand: [brandId] },
      page: { offset: items.length, limit: LIMIT },
      sorting: { dir: 'DESC', by: 'PromoteBLP' } as const,
    };
    try {
      const { data } = await client.query({ query: PageProductsDocument, variables, fetchPolicy: 'no-cache' });
      const next = data?.nextPage;
      if (next?.items?.length) setLater({ items: [...(later?.items ?? []), ...next.items], total: next.meta?.total ?? total });
    } catch (error) {
      console.warn('The next products of a brand are missing', error);
    }
    setLoading(false);
  }
  return { items, hasMore: items.length < total, loadMore, loading };
}
