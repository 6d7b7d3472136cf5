import { EventSource } from '@/platform/utils/EventSource';

type CommentResult = {
  comment_id: string;
  comment_action: 'added' | 'edited';
  comment_type: 'new' | 'respond';
  comment_author_id?: string;
};

/** Tells the page that was commented on what to report */
export const commentResultListener = new EventSource<CommentResult>();
