/** @jest-environment node */
import { EntityType } from '@/platform/api/generated/schema';
import type { CommentTask } from './drafts';

// Node is no page that anybody leaves.
globalThis.addEventListener = () => undefined;

const task: CommentTask = { mode: 'new-comment', entityType: EntityType.Node, entityId: 7 };

/** A fresh start of the app on the same device */
function startAs(person: string, isPublicDevice = false): typeof import('./drafts') {
  jest.resetModules();
  const { sessionStorage } = require('@/platform/storage/sessionStorage') as typeof import('@/platform/storage/sessionStorage');
  (require('@/testing/session') as typeof import('@/testing/session')).enterAs(person);
  sessionStorage.setItem('isPublicDevice', isPublicDevice);
  return require('./drafts') as typeof import('./drafts');
}

async function recall(person: string): Promise<string | undefined> {
  const drafts = startAs(person);
  await drafts.recallDraft(task);
  return drafts.getDraft(task)?.text;
}

const whenStored = () => (require('@/platform/device/secureStore.web') as typeof import('@/platform/device/secureStore.web')).whenWritten();

test('a half-written comment waits for its author until it is given up, and nobody else can read it', async () => {
  const drafts = startAs('mia@example.com');
  ['H', 'He', 'Hello'].forEach((text) => drafts.writeDraft(task, text));
  await whenStored();
  startAs('june@example.com', true).writeDraft(task, 'Bye');
  await whenStored();
  expect([await recall('mia@example.com'), await recall('june@example.com')]).toEqual(['Hello', undefined]);

  const { persistentStore } = require('@/platform/device/persistentStore') as typeof import('@/platform/device/persistentStore');
  expect(await persistentStore.getAllKeys()).toEqual([]);

  startAs('mia@example.com').writeDraft(task, undefined);
  await whenStored();
  expect(await recall('mia@example.com')).toBeUndefined();
});

test('what an earlier version has kept in the clear is encrypted, and still found', async () => {
  const readStore = () =>
    (require('@/platform/device/persistentStore') as typeof import('@/platform/device/persistentStore')).persistentStore;
  const { keyOf } = startAs('june@example.com');
  await readStore().setItem(`comment draft mia@example.com ${keyOf(task)}`, JSON.stringify({ text: 'Hello' }));
  expect(await recall('mia@example.com')).toBe('Hello');
  expect(await readStore().getAllKeys()).toEqual([]);
  expect(await recall('mia@example.com')).toBe('Hello');
});
