import { useState, useSyncExternalStore } from 'react';
import type { FlagType } from '@/platform/api/generated/schema';
import type { FlagStatusQuery } from '@/platform/api/operations';
import { getOwner } from '@/platform/storage/owner';
import { subscribeToSession } from '@/platform/storage/sessionStorage';
import { EventSource } from '@/platform/utils/EventSource';
import { useFocusedScreen } from '@/platform/utils/screenFocus';

export type FlagStatus = Partial<NonNullable<FlagStatusQuery['flagStatus']>>;

type Mark = {
  /** State of the mark; nothing while it is unknown */
  status?: FlagStatus;
  /** Whether the mark is being changed, and takes no press */
  loading: boolean;
  /** What the change on its way makes of it: shown with the press, as a slow line answers seconds later */
  next?: boolean;
  changedAt: number;
};

/** Likes, bookmarks and follows of the signed-in user, by what they are and what they are on */
let marks = new Map<string, Mark>();
const changes = new EventSource();
/** Grows with every change, so that an answer can tell what is newer than its question. */
let time = 0;

let owner = getOwner();
subscribeToSession(() => {
  if (getOwner() === owner) return;
  owner = getOwner();
  marks = new Map();
  changes.notify();
});

const keyOf = (type: FlagType, uuid: string) => `${type} ${uuid}`;

export const getMark = (type: FlagType, uuid: string): Mark | undefined => marks.get(keyOf(type, uuid));

/** All who show a mark follow its changes, and only they are drawn anew. */
export const useMark = (type: FlagType, uuid: string): Mark | undefined => useSyncExternalStore(subscribe, () => getMark(type, uuid));
const subscribe = (listener: () => void) => changes.add(listener);

/**
 * To be called before the backend is asked: gives the function that takes in its answer. What was changed meanwhile stays, and
 * an answer for somebody who has left comes to nothing.
 */
export function expectMarks(type: FlagType) {
  const own = marks;
  const asked = time;
  return (statuses: Iterable<readonly [uuid: string, status: FlagStatus | undefined]>): void => {
    for (const [uuid, status] of statuses) {
      const key = keyOf(type, uuid);
      const known = own.get(key);
      if (known && (known.loading || known.changedAt > asked)) continue;
      own.set(key, { status: status ?? known?.status, loading: false, changedAt: asked });
    }
    changes.notify();
  };
}

export const markedUuids = (type: FlagType): string[] =>
  [...marks].flatMap(([key, { status }]) => (status?.flagged && key.startsWith(`${type} `) ? [key.slice(type.length + 1)] : []));

/**
 * What the user has marked, for a list of it. What is added shows at once; what is taken away stays until the screen is entered
 * again, so that a press can be undone.
 */
export function useMarkedUuids(type: FlagType): string {
  const read = () => markedUuids(type).join(' ');
  const current = useSyncExternalStore(subscribe, read);
  const [listed, setListed] = useState(current);
  const { isScreenFocused } = useFocusedScreen(() => setListed(read()));
  const known = new Set(listed.split(' '));
  if (isScreenFocused && current && current.split(' ').some((uuid) => !known.has(uuid))) setListed(current);
  return listed;
}

/** Turns a mark over, or makes it what was wished. Gives its new state, or nothing where the change failed and all stays as it was. */
export async function toggleMark(
  type: FlagType,
  uuid: string,
  change: (flagged: boolean) => Promise<FlagStatus>,
  wished?: boolean,
): Promise<FlagStatus | undefined> {
  const own = marks;
  const key = keyOf(type, uuid);
  const { status: before } = own.get(key) ?? {};
  const enter = (mark: Omit<Mark, 'changedAt'>) => {
    own.set(key, { ...mark, changedAt: ++time });
    changes.notify();
  };
  const next = wished ?? !before?.flagged;
  enter({ status: before, loading: true, next });
  try {
    const status = await change(next);
    enter({ status, loading: false });
    return status;
  } catch (error) {
    console.warn('The mark is not changed', error);
    enter({ status: before, loading: false });
    return undefined;
  }
}
