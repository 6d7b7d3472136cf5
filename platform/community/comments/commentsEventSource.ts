import type { CommentReplyItemFragment } from '@/platform/api/operations';
import type { CommentedEntity } from './commentEvents';

export type ReloadRequest = CommentedEntity & {
  /** Thread whose replies alone are meant */
  thread?: string | null;
  /** What the user has just written or deleted */
  written?: CommentReplyItemFragment;
  deleted?: CommentReplyItemFragment;
};

type CommentsListener = {
  onRequestReload?: (event: ReloadRequest) => void;
  updateComment?: (event: CommentedEntity, update: CommentReplyItemFragment) => void;
  updateCommentsCount?: (parent: CommentedEntity, count: number) => void;
};

/** Tells lists and counters what has become of the comments on something */
class CommentsEventsSource {
  readonly #listeners = new Set<CommentsListener>();
  readonly #counts = new Map<string, { count: number; askedAt: number }>();

  /** Returns the function that removes the listener. */
  add(listener: CommentsListener): () => void {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  }

  /** Gives the last count that was reported, for counters that come later. */
  getCount({ entityId, entityType }: CommentedEntity): number | undefined {
    return this.#counts.get(`${entityType} ${entityId}`)?.count;
  }

  requestReload(event: ReloadRequest): void {
    this.#listeners.forEach((listener) => listener.onRequestReload?.(event));
  }

  updateComment(event: CommentedEntity, update: CommentReplyItemFragment): void {
    this.#listeners.forEach((listener) => listener.updateComment?.(event, update));
  }

  /** The answer that was asked for last holds, whenever it comes. The moment is told by `performance.now()`, which nobody sets back. */
  updateCommentsCount(parent: CommentedEntity, count: number, askedAt: number): void {
    const key = `${parent.entityType} ${parent.entityId}`;
    const known = this.#counts.get(key);
    if (known && askedAt < known.askedAt) return;
    this.#counts.set(key, { count, askedAt });
    if (count !== known?.count) this.#listeners.forEach((listener) => listener.updateCommentsCount?.(parent, count));
  }
}

export const commentsEventSource = new CommentsEventsSource();
