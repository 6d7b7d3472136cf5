import type { CommentReplyItemFragment } from '@/platform/api/operations';

/** What was sent without an answer: the backend may have it. */
export type LostComment = {
  /** Newest comment that the app knew then; nothing where no list had loaded */
  newest?: number;
  /** Text of each try */
  texts: string[];
};

type Known = Pick<CommentReplyItemFragment, 'id'> & { replies?: readonly Known[] | null };

let newest: number | undefined;
/** Comments whose posting was answered, and which are therefore no lost ones */
const answered = new Set<string>();

/** To be called with what lists load: the ids of comments grow. */
export function noteComments(comments: readonly Known[]): void {
  newest = Math.max(newest ?? 0, ...comments.flatMap(({ id, replies }) => [id, ...(replies ?? []).map((reply) => reply.id)]).map(Number));
}

export const noteAnswered = (id: string): void => void answered.add(id);

export const getNewestComment = (): number | undefined => newest;

export const isLostComment = ({ id, body }: { id: string; body?: string | null }, lost: LostComment): boolean =>
  Number(id) > (lost.newest ?? Infinity) && !answered.has(id) && lost.texts.includes(body ?? '');
