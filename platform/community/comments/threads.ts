import type { CommentItemFragment, CommentReplyItemFragment, CommentUserFragment } from '@/platform/api/operations';

// A first comment's thread is "key/", that of a reply "key.ownKey/".

export type Author = CommentUserFragment;

export type Reply = CommentReplyItemFragment & {
  /** Author of the comment that this one answers */
  replyTo?: Author | null;
};

/** A comment that began a thread, with the replies that are shown */
export type Comment = Omit<CommentItemFragment, 'replies'> & {
  replies: Reply[];
  replyTo?: undefined;
};

/** Authors by thread */
export type Authors = Partial<Record<string, Author | null>>;

/** The thread that a reply belongs to; "/" for a first comment */
export const getThreadParent = (thread: string): string => `${thread.slice(0, Math.max(thread.lastIndexOf('.'), 0))}/`;

/** The thread's first comment, whatever of the thread is given */
export const getTopThread = (thread: string): string => `${thread.replace('/', '').split('.')[0]}/`;

export function getAuthors(
  known: Authors,
  comments: readonly (CommentReplyItemFragment & { replies?: readonly CommentReplyItemFragment[] | null })[],
): Authors {
  const written = comments.flatMap((comment) => [comment, ...(comment.replies ?? [])]);
  return { ...known, ...Object.fromEntries(written.map(({ thread, author }) => [thread, author])) };
}

export const setUpReplyTo = (authors: Authors, replies: readonly CommentReplyItemFragment[]): Reply[] =>
  replies.map((reply) => ({ ...reply, replyTo: authors[getThreadParent(reply.thread ?? '')] }));
