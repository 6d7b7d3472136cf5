/*
 * Lists the comments of the lesson in context, with its ID turned into a number for the list; it
 * needs a loaded lesson around it.
 */
import { CommentsList } from '@/platform/components/comments/CommentsList';
import { useLessonCommentsCount } from '@/platform/community/comments/commentCounts';
import { rootTestID, useLessonContext } from './LessonContext';

export function LessonComments() {
  const { lesson } = useLessonContext();
  return <CommentsList entityId={Number(lesson.id)} onReloadCount={useLessonCommentsCount(lesson)} testID={`${rootTestID}-comments`} />;
}
