import { uniqBy } from 'es-toolkit/array';
import type { CommentReplyItemFragment, PageCommentsQuery } from '@/platform/api/operations';
import { type Authors, type Comment, getAuthors, type Reply, setUpReplyTo } from './threads';

type Page = NonNullable<PageCommentsQuery['nextPage']>;

type CommentsState = {
  items: Comment[];
  /** Position in the list of comments that began threads; replies don't count */
  meta: { total: number; offset: number; limit?: number };
  isPageLoading: boolean;
  /** Whether the list is brought up to date after something was written or deleted */
  isFirstCommentLoading: boolean;
  hasFailed: boolean;
  authors: Authors;
};

export const noComments: CommentsState = {
  items: [],
  meta: { total: 0, offset: 0 },
  isPageLoading: true,
  isFirstCommentLoading: false,
  hasFailed: false,
  authors: {},
};

export type LoadType = 'nextPageLoading' | 'reloadAfterNewComment';

type Action =
  | { type: LoadType | 'nextPageFailed' }
  | { type: 'nextPage'; nextPage: Page }
  | { type: 'repliesLoading' | 'repliesFailed'; thread: string }
  | { type: 'replies'; thread: string; nextPage: Page }
  | { type: 'commentUpdate'; update: CommentReplyItemFragment };

const byThread = ({ thread, id }: { thread: string | null; id: string }) => thread ?? id;

const changeComment = (state: CommentsState, thread: string, change: (comment: Comment) => Partial<Comment>): CommentsState => ({
  ...state,
  items: state.items.map((comment) => (comment.thread === thread ? { ...comment, ...change(comment) } : comment)),
});

function addPage(state: CommentsState, { items, meta }: Page): CommentsState {
  const authors = getAuthors(state.authors, items ?? []);
  const comments = (items ?? []).map((comment) => ({ ...comment, replies: setUpReplyTo(authors, comment.replies?.slice(0, 1) ?? []) }));
  return {
    items: meta?.offset === 0 ? comments : uniqBy([...state.items, ...comments], byThread),
    meta: { ...state.meta, ...meta },
    isPageLoading: false,
    isFirstCommentLoading: false,
    hasFailed: false,
    authors,
  };
}

/** The backend counts the first comment of a thread as well, so its place there is one behind that among the replies. */
function addReplies(state: CommentsState, thread: string, { items, meta }: Page): CommentsState {
  const authors = getAuthors(state.authors, items ?? []);
  const page = setUpReplyTo(authors, items ?? []).filter((reply) => reply.thread !== thread);
  const place = Math.max((meta?.offset ?? 0) - 1, 0);
  const merge = (shown: Reply[]) => uniqBy([...shown.slice(0, place), ...page, ...shown.slice(place)], byThread);
  return {
    ...changeComment(state, thread, ({ replies }) => ({
      replies: meta?.offset === 0 ? page : merge(replies),
      replyCount: (meta?.total ?? 1) - 1,
      loading: false,
    })),
    authors,
  };
}

const updateIn = <Kind extends { thread: string | null }>(comments: Kind[], update: CommentReplyItemFragment): Kind[] =>
  comments.map((comment) => (update.thread && comment.thread === update.thread ? { ...comment, ...update } : comment));

export function reduceComments(state: CommentsState, action: Action): CommentsState {
  switch (action.type) {
    case 'nextPageLoading':
      return { ...state, isPageLoading: true, hasFailed: false };
    case 'reloadAfterNewComment':
      return { ...state, isFirstCommentLoading: true, hasFailed: false };
    case 'nextPageFailed':
      return { ...state, isPageLoading: false, isFirstCommentLoading: false, hasFailed: true };
    case 'nextPage':
      return addPage(state, action.nextPage);
    case 'repliesLoading':
    case 'repliesFailed':
      return changeComment(state, action.thread, () => ({ loading: action.type === 'repliesLoading' }));
    case 'replies':
      return addReplies(state, action.thread, action.nextPage);
    case 'commentUpdate':
      return {
        ...state,
        items: updateIn(state.items, action.update).map((comment) => ({ ...comment, replies: updateIn(comment.replies, action.update) })),
      };
  }
}
