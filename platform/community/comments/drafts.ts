import { useSyncExternalStore } from 'react';
import { persistentStore } from '@/platform/device/persistentStore';
import { getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { EventSource } from '@/platform/utils/EventSource';
import type { CommentedEntity } from './commentEvents';
import { hasTurnedUp, type LostComment } from './lostComments';
import type { Comment, Reply } from './threads';

/** What somebody is writing, and on what */
export type CommentTask = CommentedEntity &
  ({ mode: 'new-comment'; comment?: undefined } | { mode: 'reply' | 'edit'; comment: Comment | Reply });

type Draft = {
  /** Nothing once the field was emptied after a try whose answer was lost */
  text?: string;
  isPosting?: boolean;
  hasFailed?: boolean;
  lost?: LostComment;
};

/** Drafts of everybody who has signed in since the app started: whoever is sent to the login in the middle of a text finds it again */
const drafts = new Map<string, Draft>();
const changes = new EventSource();
const subscribe = (listener: () => void) => changes.add(listener);

const ownKeyOf = (task: CommentTask) => `${getOwner()} ${keyOf(task)}`;

export const keyOf = ({ mode, entityType, entityId, comment }: CommentTask): string =>
  [mode, entityType, entityId, comment?.id].filter(Boolean).join(' ');

export const getDraft = (task: CommentTask): Draft | undefined => drafts.get(ownKeyOf(task));

/** Kept until it is posted, however often its field closes meanwhile */
export const useDraft = (task: CommentTask): Draft | undefined => useSyncExternalStore(subscribe, () => getDraft(task));

const storageKeyOf = (key: string) => `comment draft ${key}`;

const store = (key: string, draft?: Draft): Promise<void> =>
  draft
    ? persistentStore.setItem(storageKeyOf(key), JSON.stringify({ text: draft.text, lost: draft.lost }))
    : persistentStore.removeItem(storageKeyOf(key));

/** Brings back what was written before the app ended, which phones and browsers see to once somebody looks elsewhere for a while. */
export async function recallDraft(task: CommentTask): Promise<void> {
  const key = ownKeyOf(task);
  const stored = await persistentStore.getItem(storageKeyOf(key)).catch(() => undefined);
  if (!stored || drafts.has(key)) return;
  drafts.set(key, JSON.parse(stored) as Draft);
  changes.notify();
}

/** Gives the function that changes a draft of whoever is signed in now, also once somebody else is. */
export function editDraft(task: CommentTask): (draft: Draft | undefined) => void {
  const key = ownKeyOf(task);
  // A shared device keeps nothing, also once its user has left.
  const isKept = !sessionStorage.getItem('isPublicDevice');
  return (draft) => {
    if (draft) drafts.set(key, draft);
    else drafts.delete(key);
    store(key, isKept ? draft : undefined).catch((error: unknown) => console.warn('A draft will not outlast the app', error));
    changes.notify();
  };
}

/** Takes in what is typed. What is typed anew replaces a lost comment, unless its author can see that one in the list. */
export function writeDraft(task: CommentTask, text: string | undefined): void {
  const { text: before, lost } = getDraft(task) ?? {};
  const isSettled = before === undefined && lost && hasTurnedUp(lost);
  const kept = isSettled ? undefined : lost;
  editDraft(task)(text === undefined && !kept ? undefined : { text, lost: kept });
}
