import { useSyncExternalStore } from 'react';
import { persistentStore } from '@/platform/device/persistentStore';
import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from '@/platform/storage/namespaces';
import { getOwner } from '@/platform/storage/owner';
import { parseRecord } from '@/platform/storage/secureStorage';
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

/** All drafts stand in one record: only what is stored is encrypted, and their keys name people. */
const DRAFTS_KEY = 'comment-drafts';
type Drafts = Partial<Record<string, Draft>>;

const waiting = new Set<string>();

/** Whoever types faster than the device writes stores only the latest. */
async function store(key: string, isKept: boolean): Promise<void> {
  if (waiting.has(key)) return;
  waiting.add(key);
  const replace = (record: string | undefined) => {
    waiting.delete(key);
    const draft = isKept ? drafts.get(key) : undefined;
    return JSON.stringify({ ...parseRecord<Drafts>(record), [key]: draft && { text: draft.text, lost: draft.lost } });
  };
  await secureStore.updateItem(DRAFTS_KEY, replace, secPrefs).finally(() => waiting.delete(key));
}

const OLD_KEY = 'comment draft ';

async function moveOldDrafts(): Promise<void> {
  const keys = (await persistentStore.getAllKeys()).filter((key) => key.startsWith(OLD_KEY));
  if (keys.length === 0) return;
  const texts = await persistentStore.getItems(keys);
  const old: Drafts = Object.fromEntries(keys.map((key, index) => [key.slice(OLD_KEY.length), parseRecord<Draft>(texts[index])]));
  await secureStore.updateItem(DRAFTS_KEY, (record) => JSON.stringify({ ...old, ...parseRecord<Drafts>(record) }), secPrefs);
  for (const key of keys) await persistentStore.removeItem(key);
}
let encryption: Promise<void> | undefined;

/** An earlier version kept drafts in the clear. */
export const encryptOldDrafts = (): Promise<void> =>
  (encryption ??= moveOldDrafts().catch((error: unknown) => console.warn('Old drafts stay in the clear', error)));

/** Brings back what was written before the app ended, which phones and browsers see to once somebody looks elsewhere for a while. */
export async function recallDraft(task: CommentTask): Promise<void> {
  const key = ownKeyOf(task);
  await encryptOldDrafts();
  const record = await secureStore.getItem(DRAFTS_KEY, secPrefs).catch(() => undefined);
  const stored = parseRecord<Drafts>(record)[key];
  if (!stored || drafts.has(key)) return;
  drafts.set(key, stored);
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
    store(key, isKept).catch((error: unknown) => console.warn('A draft will not outlast the app', error));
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
