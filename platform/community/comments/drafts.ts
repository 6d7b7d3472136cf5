import { useSyncExternalStore } from 'react';
import { getSessionState, subscribeToSession } from '@/platform/storage/sessionStorage';
import { EventSource } from '@/platform/utils/EventSource';
import type { CommentedEntity } from './commentEvents';
import type { Comment, Reply } from './threads';

/** What somebody is writing, and on what */
export type CommentTask = CommentedEntity &
  ({ mode: 'new-comment'; comment?: undefined } | { mode: 'reply' | 'edit'; comment: Comment | Reply });

export type Draft = { text: string; isPosting?: boolean; hasFailed?: boolean };

const drafts = new Map<string, Draft>();
const changes = new EventSource();
const subscribe = (listener: () => void) => changes.add(listener);

let { email: owner } = getSessionState();
subscribeToSession(() => {
  const { email } = getSessionState();
  if (email === owner) return;
  owner = email;
  drafts.clear();
  changes.notify();
});

export const keyOf = ({ mode, entityType, entityId, comment }: CommentTask): string =>
  [mode, entityType, entityId, comment?.id].filter(Boolean).join(' ');

export const getDraft = (task: CommentTask): Draft | undefined => drafts.get(keyOf(task));

/** Kept until it is posted, however often its field closes meanwhile */
export const useDraft = (task: CommentTask): Draft | undefined => useSyncExternalStore(subscribe, () => getDraft(task));

export function setDraft(task: CommentTask, draft: Draft | undefined): void {
  if (draft) drafts.set(keyOf(task), draft);
  else drafts.delete(keyOf(task));
  changes.notify();
}
