import type { ReactNode } from 'react';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { getBlankScreenParams } from '@/platform/analytics/screenParams';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { type Product, useProductContext } from './ProductContext';

const getProductScreenParams = ({ sourceName, category, brand, collection }: Product) => ({
  screen_title: sourceName ?? undefined,
  screen_subtype: category?.sourceName || category?.name || undefined,
  content_brand: brand?.name ?? undefined,
  ...('screen_collection' in getBlankScreenParams() &&
    splitEventValues(
      'screen_collection',
      collection?.map(({ name }) => name),
    )),
});

/** Around the content of the page: reports that the product is looked at, and numbers its footnotes. */
export function ProductScreenWrapper({ children }: { children: ReactNode }) {
  const { product } = useProductContext();
  const isKnown = Boolean(product.category?.sourceName && product.sourceName && product.brand?.name);
  return (
    <DetailsAnalytics screenParams={getProductScreenParams(product)} isKnown={isKnown}>
      <MarkdownFootnotesContextProvider>{children}</MarkdownFootnotesContextProvider>
    </DetailsAnalytics>
  );
}
