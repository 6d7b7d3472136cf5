import type { CardItem } from '@/platform/components/cards/cardItem';
import { usePressedItem } from '@/platform/components/cards/pressedItem';
import { useProductDetails } from '@/platform/content/details';
import type { Product } from './ProductContext';

/** The product of a page. While it is on its way, what its card said stands in for it. */
export function useProduct(id: string) {
  const { product, loading, refetch } = useProductDetails(id);
  const sketch = usePressedItem(id, sketchProduct);
  return { product: product ?? (loading ? sketch : undefined), isComplete: Boolean(product), loading, refetch };
}

const sketchProduct = ({ id, uuid, name, bundle, brand, preview, points, commentCount }: CardItem) =>
  ({
    id,
    uuid,
    name,
    bundle,
    brand,
    points,
    commentCount,
    summary: preview && { gallery: [preview] },
  }) as Product;
