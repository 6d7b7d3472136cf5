/*
 * Lists the comments on a product once it is complete, and gives the list a callback to reload
 * their count. The list takes the id as a number.
 */
import { CommentsList } from '@/platform/components/comments/CommentsList';
import { useProductCommentsCount } from '@/platform/community/comments/commentCounts';
import { rootTestID, useProductContext } from './ProductContext';

export function ProductComments() {
  const { product, isComplete } = useProductContext();
  const loadCount = useProductCommentsCount(product);
  return isComplete && <CommentsList entityId={Number(product.id)} onReloadCount={loadCount} testID={`${rootTestID}-comments`} />;
}
