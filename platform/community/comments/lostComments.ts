import type { CommentReplyItemFragment } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';

/** What was sent without an answer: the backend may have it. */
export type LostComment = {
  /** Newest comment that the app knew then; nothing where no list had loaded */
  newest?: number;
  /** Text of each try */
  texts: string[];
};

type Sent = Pick<CommentReplyItemFragment, 'id' | 'body' | 'author'>;
type Listed = Sent & { replies?: readonly Sent[] | null };

/** Comments that lists have loaded, by id */
const listed = new Map<string, Sent>();
/** Comments whose posting was answered, and which are therefore no lost ones */
const answered = new Set<string>();

/** Grows, as the ids of comments do. An empty list tells as well what there was. */
let newest: number | undefined;

/** To be called with what lists load. */
export function noteComments(comments: readonly Listed[]): void {
  for (const comment of comments) for (const one of [comment, ...(comment.replies ?? [])]) listed.set(one.id, one);
  newest = Math.max(0, ...[...listed.keys()].map(Number));
}

export const noteAnswered = (id: string): void => void answered.add(id);

export const getNewestComment = (): number | undefined => newest;

export const isLostComment = ({ id, body, author }: Sent, lost: LostComment): boolean =>
  Number(id) > (lost.newest ?? Infinity) &&
  !answered.has(id) &&
  lost.texts.includes(body ?? '') &&
  author?.id === sessionStorage.getItem('userData')?.id;

/** Whether the lost comment has turned up in a list, where its author can see that it was posted */
export const hasTurnedUp = (lost: LostComment): boolean => [...listed.values()].some((comment) => isLostComment(comment, lost));
