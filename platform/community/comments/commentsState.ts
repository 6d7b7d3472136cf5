import type { Maybe } from '@/platform/api/generated/schema';
import type { CommentReplyItemFragment, PageCommentsQuery } from '@/platform/api/operations';
import { addPage } from '@/platform/utils/addPage';
import { type Authors, type Comment, getAuthors, getTopThread, type Reply, setUpReplyTo } from './threads';

type Page = NonNullable<PageCommentsQuery['nextPage']>;

type CommentsState = {
  items: Comment[];
  /** Position in the list of comments that began threads; replies don't count */
  meta: { total: number; offset: number; limit?: number };
  authors: Authors;
};

export const noComments: CommentsState = { items: [], meta: { total: 0, offset: 0 }, authors: {} };

type Action =
  | { type: 'nextPage'; nextPage: Page }
  | { type: 'replies'; thread: string; nextPage: Page }
  | { type: 'written' | 'deleted'; comment: CommentReplyItemFragment }
  | { type: 'commentUpdate'; update: CommentReplyItemFragment };

const byThread = ({ thread, id }: { thread: Maybe<string>; id: string }) => thread ?? id;

const changeComment = (state: CommentsState, thread: string, change: (comment: Comment) => Partial<Comment>): CommentsState => ({
  ...state,
  items: state.items.map((comment) => (comment.thread === thread ? { ...comment, ...change(comment) } : comment)),
});

function addComments(state: CommentsState, { items, meta }: Page): CommentsState {
  const authors = getAuthors(state.authors, items ?? []);
  const comments = (items ?? []).map((comment) => ({ ...comment, replies: setUpReplyTo(authors, comment.replies?.slice(0, 1) ?? []) }));
  return {
    items: addPage(meta?.offset === 0 ? [] : state.items, comments, byThread),
    meta: { ...state.meta, ...meta },
    authors,
  };
}

/** The backend counts the first comment of a thread as well, so its place there is one behind that among the replies. */
function addReplies(state: CommentsState, thread: string, { items, meta }: Page): CommentsState {
  const authors = getAuthors(state.authors, items ?? []);
  const page = setUpReplyTo(authors, items ?? []).filter((reply) => reply.thread !== thread);
  const place = Math.max((meta?.offset ?? 0) - 1, 0);
  // The comments may have been loaded anew meanwhile, with fewer replies: what begins beyond them would leave a gap.
  const merge = (shown: Reply[]) =>
    place > shown.length ? shown : addPage([...shown.slice(0, place), ...page], shown.slice(place), byThread);
  return {
    ...changeComment(state, thread, ({ replies }) => ({
      replies: meta?.offset === 0 ? page : merge(replies),
      replyCount: (meta?.total ?? 1) - 1,
    })),
    authors,
  };
}

function without(state: CommentsState, { thread }: CommentReplyItemFragment): CommentsState {
  const stays = (comment: { thread: Maybe<string> }) => comment.thread !== thread;
  const items = state.items.filter(stays).map((comment) => {
    const replies = comment.replies.filter(stays);
    return { ...comment, replies, replyCount: (comment.replyCount ?? 0) - (comment.replies.length - replies.length) };
  });
  return { ...state, items, meta: { ...state.meta, total: state.meta.total - (state.items.length - items.length) } };
}

function addWritten(shown: CommentsState, written: CommentReplyItemFragment): CommentsState {
  // The second try of a comment may have found it in the list.
  const state = without(shown, written);
  const authors = getAuthors(state.authors, [written]);
  const thread = getTopThread(written.thread ?? '');
  if (thread !== written.thread) {
    const reply = setUpReplyTo(authors, [written]);
    const add = ({ replies, replyCount }: Comment) => ({ replies: [...reply, ...replies], replyCount: (replyCount ?? 0) + 1 });
    return { ...changeComment(state, thread, add), authors };
  }
  return { items: [{ ...written, replies: [] }, ...state.items], meta: { ...state.meta, total: state.meta.total + 1 }, authors };
}

const updateIn = <Kind extends { thread: Maybe<string> }>(comments: Kind[], update: CommentReplyItemFragment): Kind[] =>
  comments.map((comment) => (update.thread && comment.thread === update.thread ? { ...comment, ...update } : comment));

export function reduceComments(state: CommentsState, action: Action): CommentsState {
  switch (action.type) {
    case 'nextPage':
      return addComments(state, action.nextPage);
    case 'replies':
      return addReplies(state, action.thread, action.nextPage);
    case 'written':
      return addWritten(state, action.comment);
    case 'deleted':
      return without(state, action.comment);
    case 'commentUpdate':
      return {
        ...state,
        items: updateIn(state.items, action.update).map((comment) => ({ ...comment, replies: updateIn(comment.replies, action.update) })),
      };
  }
}
