import { useResourceCommentsCount } from '@/platform/community/comments/commentCounts';
import { CommentsList } from '@/platform/components/comments/CommentsList';
import { rootTestID, useResourceContext } from './ResourceContext';

export function ResourceComments() {
  const { resource } = useResourceContext();
  return (
    <CommentsList entityId={Number(resource.id)} onReloadCount={useResourceCommentsCount(resource)} testID={`${rootTestID}-comments`} />
  );
}
