import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { EntityType } from '@/platform/api/generated/schema';
import { CommentEventNames, commentEvents } from '@/platform/community/comments/commentEvents';
import { commentResultListener } from '@/platform/community/comments/commentResultListener';
import { useHasBeenOnline } from '@/platform/utils/InternetContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { Comments, type CommentsProps } from './Comments';

/** What people say about the content of a page. A page that opens without internet has none. */
export function CommentsList({ entityType = EntityType.Node, ...props }: Omit<CommentsProps, 'entityType'> & { entityType?: EntityType }) {
  const { screenParams } = useAnalyticsContext();
  const { sendAE_CommentInteraction } = useAnalyticsInteractionEvents(screenParams);
  const report = useEffectEvent(sendAE_CommentInteraction);

  const { isScreenFocused } = useFocusedScreen(undefined, () => {
    Keyboard.dismiss();
    commentEvents.emit(CommentEventNames.CleanupCommentInput, true);
  });
  // Of several open pages, only the one in front reports what was written.
  useEffect(() => (isScreenFocused ? commentResultListener.add((result) => void report(result)) : undefined), [isScreenFocused]);

  return useHasBeenOnline() ? <Comments key={`${entityType} ${props.entityId}`} entityType={entityType} {...props} /> : null;
}
