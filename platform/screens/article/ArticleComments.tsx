import { useArticleCommentsCount } from '@/platform/community/comments/commentCounts';
import { CommentsList } from '@/platform/components/comments/CommentsList';
import { ArticleDetailsTestID, useArticleContext } from './ArticleContext';

export function ArticleComments() {
  const { article } = useArticleContext();
  return (
    <CommentsList
      entityId={Number(article?.id ?? 0)}
      onReloadCount={useArticleCommentsCount(article)}
      rootWrapperStyle={{ paddingBottom: 56 }}
      testID={`${ArticleDetailsTestID}-comments`}
    />
  );
}
