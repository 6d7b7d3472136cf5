import { useApolloClient } from '@apollo/client/react';
import { type BrandLandingQuery, PageProductsDocument } from '@/platform/api/operations';
import { usePages } from '@/platform/utils/usePages';

const LIMIT = 6;

/** The products of a brand: those that came with its page, and on request the next ones */
export function useBrandProducts(brandId: string, initialProducts: BrandLandingQuery['products'] | undefined) {
  const client = useApolloClient();
  return usePages({
    subject: brandId,
    firstPage: initialProducts ?? {},
    load: async (offset) => {
      const variables = {
        filters: { brand: [brandId] },
        facets: { brand: [brandId] },
        page: { offset, limit: LIMIT },
        sorting: { dir: 'DESC', by: 'PromoteBLP' } as const,
      };
      const { data } = await client.query({ query: PageProductsDocument, variables, fetchPolicy: 'no-cache' });
      return data?.nextPage;
    },
  });
}
