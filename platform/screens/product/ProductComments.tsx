import { CommentsList } from '@/platform/components/comments/CommentsList';
import { useProductCommentsCount } from '@/platform/community/comments/commentCounts';
import { rootTestID, useProductContext } from './ProductContext';

export function ProductComments() {
  const { product } = useProductContext();
  return <CommentsList entityId={Number(product.id)} onReloadCount={useProductCommentsCount(product)} testID={`${rootTestID}-comments`} />;
}
