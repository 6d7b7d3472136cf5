import type { CommentReplyItemFragment } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import type { CommentedEntity } from './commentEvents';
import { getTopThread } from './threads';

/** What was sent without an answer: the backend may have it. */
export type LostComment = {
  /** Where it was to stand */
  place: string;
  /** Newest comment that stood there before the first try. Where the backend could not say, the words alone tell the lost one. */
  newest?: number;
  /** Text of each try */
  texts: string[];
};

type Sent = Pick<CommentReplyItemFragment, 'id' | 'body' | 'author' | 'thread'>;
type Listed = Sent & { replies?: readonly Sent[] | null };

/** Comments that lists have loaded, by id, for each place where a new one can stand */
const listed = new Map<string, Map<string, Sent>>();
/** Comments whose posting was answered, and which are therefore no lost ones */
const answered = new Set<string>();

/** New comments stand among those on the same thing, replies in their thread. */
export const placeOf = ({ entityType, entityId }: CommentedEntity, thread?: string | null): string =>
  `${entityType} ${entityId} ${thread ? getTopThread(thread) : ''}`;

function list(place: string, comments: readonly Sent[]): void {
  const known = listed.get(place) ?? new Map<string, Sent>();
  for (const comment of comments) known.set(comment.id, comment);
  listed.set(place, known);
}

/** To be called with what lists load: all replies of a thread, or comments with some of theirs. */
export function noteComments(entity: CommentedEntity, comments: readonly Listed[], thread?: string): void {
  list(placeOf(entity, thread), comments);
  for (const comment of comments) if (!thread) list(placeOf(entity, comment.thread), [comment, ...(comment.replies ?? [])]);
}

export const noteAnswered = (id: string): void => void answered.add(id);

/** Grows, as the ids of comments do; nothing where no list has loaded. An empty one tells as well what there was. */
export function getNewestComment(place: string): number | undefined {
  const known = listed.get(place);
  return known && Math.max(0, ...[...known.keys()].map(Number));
}

export const isLostComment = ({ id, body, author }: Sent, { newest = 0, texts }: LostComment): boolean =>
  Number(id) > newest && !answered.has(id) && texts.includes(body ?? '') && author?.id === sessionStorage.getItem('userData')?.id;

/** Whether the lost comment has turned up in a list, where its author can see that it was posted */
export const hasTurnedUp = (lost: LostComment): boolean =>
  [...(listed.get(lost.place)?.values() ?? [])].some((comment) => isLostComment(comment, lost));
