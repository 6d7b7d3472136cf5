import '@/testing/brand';
import type { ApolloClient } from '@apollo/client';
import { act, render, waitFor } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { Bundle } from '@/platform/api/generated/schema';
import { DownloadError, type DownloadFailure, type DownloadOptions } from '@/platform/device/downloadError';
import { deleteFile, fileExists, listFolder, readTextFile, writeTextFile } from '@/platform/device/files';
import { shareWithTabs } from '@/platform/device/otherTabs';
import { persistentStore } from '@/platform/device/persistentStore';
import { bookmarkWishes } from '@/platform/marks/bookmarks';
import { getMarkdownImageURL } from '@/platform/media/markdownImage';
import { createTestClient } from '@/testing/client';
import { comeBack, setOnline } from '@/testing/connectivity';
import { lackingRoom } from './downloads/fileDownload';
import { syncEntitiesWithLocalFiles } from './downloads/maintenance';
import { removeUnusedFiles } from './downloads/offlineFolder';
import { syncOfflineEntities } from './downloads/queue';
import { fastAccess } from './fastAccess';
import { downloadsListener } from './listeners';
import { setOfflineActive, turnOn } from './offlineActive';
import { OfflineContextProvider } from './OfflineContextProvider';
import { OfflineManager } from './OfflineManager';
import { OfflineEntityStatus } from './records/entity';
import { offlineContent } from './records/offlineContent';
import { offlineEntities } from './records/offlineEntities';
import { offlineFiles, toPath } from './records/offlineFiles';
import { checkContentVersions } from './sync/allEntities';
import { getResources } from './sync/findResources';
import { syncOfflineContent } from './sync/syncOfflineData';
import { syncOfflineDataWithBookmarks } from './sync/syncWithBookmarks';
import { enterAs } from '@/testing/session';

type Running = { url: string; path: string; end: (failure?: DownloadFailure) => Promise<void>; onProgress?: DownloadOptions['onProgress'] };
const mockDownloads: Running[] = [];

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/otherTabs', () => ({
  ...jest.requireActual('@/platform/device/otherTabs'),
  shareWithTabs: jest.fn(() => jest.fn()),
}));
/** How this tab hears of a change in another */
const [, hearOfEntity] = jest.mocked(shareWithTabs).mock.calls.find(([name]) => name === 'downloads')!;
const mockDownload = (url: string, path: string, { signal, onProgress }: DownloadOptions) =>
  new Promise<void>((resolve, reject) => {
    const end = async (failure?: DownloadFailure) => {
      if (failure) return reject(new DownloadError(failure));
      await writeTextFile(path, url);
      resolve();
    };
    signal.addEventListener('abort', () => void end('stopped'));
    mockDownloads.push({ url, path, end, onProgress });
  });
/** What the server calls its documents and films */
let mockVersion: string | undefined;
const mockAddress = async (path: string) => ((await fileExists(path)) ? `file://${path}` : undefined);
jest.mock('@/platform/device/downloads', () => ({
  getDownloadAddress: (path: string) => mockAddress(path),
  getFileVersion: async () => mockVersion,
  downloadFile: (...download: Parameters<typeof mockDownload>) => mockDownload(...download),
}));

jest.mock('@/platform/device/diskSpace', () => ({ getDiskSpace: async () => ({ free: 10, total: 100 }) }));

const article = (id: string) => ({ id, bundle: Bundle.Article });
const statusOf = async (id: string) => (await offlineEntities.getEntity(article(id)))?.status;
const files = () => listFolder('/caches/offline');

/** Finishes the download that runs, or lets it fail, once it has begun. */
async function finish(failure?: DownloadFailure): Promise<string> {
  await waitFor(() => expect(mockDownloads).toHaveLength(1));
  const [download] = mockDownloads.splice(0);
  await download!.end(failure);
  return download!.url;
}

/** What happens while the video service looks for a film */
let mockDuringLookup = async () => undefined as void;
jest.mock('@/platform/media/videoSource', () => ({
  getOfflineVideoUrl: async (id: string) => {
    await mockDuringLookup();
    // The first film is only a stream.
    return id === '1' ? null : `https://films.test/${id}.mp4`;
  },
}));

/** The pictures and films that each article shows */
let mockArticles: Record<string, string[]> = {};
let mockBeforeAnswer = async () => undefined as void;
jest.mock('./sync/resolvers', () => ({
  ...jest.requireActual('./sync/resolvers'),
  getFullContent: async (_: unknown, { id, bundle }: { id: string; bundle: string }) => {
    await mockBeforeAnswer();
    return mockArticles[id] && { id, bundle, pictures: mockArticles[id] };
  },
}));

let client: ApolloClient;
let manager: OfflineManager;
let wrapper: (props: { children: ReactNode }) => ReactNode;
let bookmarks: string[];

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await Promise.all((await persistentStore.getAllKeys()).map(persistentStore.removeItem));
  enterAs('mia@example.com');
  setOfflineActive(true);
  mockDownloads.length = 0;
  mockVersion = undefined;
  mockBeforeAnswer = async () => undefined;
  bookmarks = [];
  ({ client, wrapper } = await createTestClient({
    PageOfflinBookmarks: ({ page: { offset, limit } }) => ({
      nextPage: {
        __typename: 'Bookmarks',
        items: bookmarks
          .slice(offset, offset + limit)
          .map((id) => ({ __typename: 'ExtendedEntityTeaser', ...article(id), uuid: `uuid ${id}` })),
        meta: { __typename: 'Meta', limit, offset, total: bookmarks.length },
      },
    }),
  }));
  manager = new OfflineManager(client);
});

/** Keeps the articles without waiting for the app's own pauses, and gives the run of the downloads. */
async function keep(...ids: string[]) {
  for (const id of ids) await manager.saveItemToOffline(article(id), false);
  await syncOfflineContent(client);
  return { run: syncOfflineEntities() };
}

test('items share their files, which stay until the last of them goes', async () => {
  mockArticles = { 1: ['http://pictures.test/a.jpg', 'https://pictures.test/b.png'], 2: ['https://pictures.test/a.jpg'] };
  const { run } = await keep('1', '2');
  expect([await finish(), await finish()]).toEqual(['https://pictures.test/a.jpg', 'https://pictures.test/b.png']);
  await run;
  expect([await statusOf('1'), await statusOf('2')]).toEqual(['success', 'success']);
  expect(fastAccess['https://pictures.test/a.jpg']).toMatch(/^file:.*\.jpg$/);

  // Whoever keeps it once more may drop it at once.
  await manager.saveItemToOffline(article('1'), false);
  await manager.removeItemFromOffline(article('1'));
  expect(await offlineContent.getItem(article('1'))).toBeUndefined();
  expect(await files()).toHaveLength(1);
  expect(fastAccess['https://pictures.test/a.jpg']).toBeDefined();
  await manager.removeItemFromOffline(article('2'));
  expect(await files()).toEqual([]);
  expect(fastAccess['https://pictures.test/a.jpg']).toBeUndefined();
});

test('an item that goes while it downloads leaves nothing, and the others go on', async () => {
  mockArticles = { 1: ['https://pictures.test/a.jpg'], 2: ['https://pictures.test/a.jpg'], 3: ['https://pictures.test/c.jpg'] };
  const { run } = await keep('1', '2', '3');
  await waitFor(() => expect(mockDownloads).toHaveLength(1));
  await manager.removeItemFromOffline(article('1'));
  mockDownloads.shift();
  expect([await finish(), await finish()]).toEqual(['https://pictures.test/a.jpg', 'https://pictures.test/c.jpg']);
  await run;
  expect([await statusOf('1'), await statusOf('2'), await statusOf('3')]).toEqual([undefined, 'success', 'success']);
  await removeUnusedFiles();
  expect(await files()).toHaveLength(2);
});

test.each<[DownloadFailure, string]>([
  ['network', 'error_network'],
  ['refused', 'error_network'],
  ['noSpace', 'error_no_space'],
  ['other', 'error'],
])('after the failure "%s" an item is in %s until it is tried again', async (failure, status) => {
  mockArticles = { 1: ['https://pictures.test/a.jpg', 'https://pictures.test/c.jpg'], 2: ['https://pictures.test/b.jpg'] };
  const { run } = await keep('1', '2');
  await finish(failure);
  // On a full device there is no room for the rest either.
  if (failure !== 'noSpace') expect(await finish()).toBe('https://pictures.test/c.jpg');
  await finish();
  await run;
  expect([await statusOf('1'), await statusOf('2')]).toEqual([status, 'success']);

  await manager.resumeItemDownloading(article('1'));
  const again = syncOfflineEntities();
  expect(await finish()).toBe('https://pictures.test/a.jpg');
  if (failure === 'noSpace') await finish();
  await again;
  expect(await statusOf('1')).toBe('success');
});

test('a download that lost its connection says so, and waits for its turn as soon as the internet is back', async () => {
  await turnOn();
  await manager.saveItemToOffline(article('1'), false);
  const { unmount } = render(createElement(OfflineContextProvider, { client, children: null }), { wrapper });
  act(() => setOnline(false));
  await waitFor(async () => expect(await statusOf('1')).toBe('error_network'));
  act(() => setOnline(true));
  await waitFor(async () => expect(await statusOf('1')).toBe('in_progress'));
  unmount();
});

test('what was bookmarked on another device is kept after an hour’s absence, and no download waits for a list that never comes', async () => {
  await turnOn();
  mockArticles = { 1: [], 2: ['https://pictures.test/a.jpg'] };
  const { run } = await keep('2');
  await finish('network');
  await run;
  const { unmount } = render(createElement(OfflineContextProvider, { client, children: null }), { wrapper });
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const clock = jest.spyOn(Date, 'now');
  const show = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  bookmarks = ['1', '2'];
  show('hidden');
  clock.mockReturnValue(Date.now() + 2 * 60 * 60_000);
  show('visible');
  const asking = jest.spyOn(client, 'query').mockReturnValueOnce(new Promise(() => undefined));
  act(comeBack);
  await waitFor(() => expect(asking).toHaveBeenCalled());
  await finish();
  act(comeBack);
  await waitFor(async () => expect(await statusOf('1')).toBeDefined());
  [visibility, clock, asking].forEach((spy) => spy.mockRestore());
  unmount();
});

test('what a full device does not store is said, and forgotten once there is room', async () => {
  mockArticles = { 1: [] };
  const refusal = jest.spyOn(persistentStore, 'updateItem');
  const refuse = () =>
    refusal.mockImplementationOnce(async (key, change) => {
      change(await persistentStore.getItem(key));
      throw new Error('The device is full');
    });
  refuse();
  await manager.saveItemToOffline(article('1'), false);
  expect(await statusOf('1')).toBe('error_no_space');
  expect((await offlineEntities.getAll()).map(({ id }) => id)).toEqual(['1']);
  await (
    await keep('1')
  ).run;
  expect(await statusOf('1')).toBe('success');

  refuse();
  await manager.renewItem(article('1'));
  expect(await statusOf('1')).toBe('success');
  refusal.mockRestore();
});

test('a wish that comes while the content is on its way is kept', async () => {
  mockArticles = { 1: ['https://pictures.test/a.jpg'], 2: [], 3: [] };
  mockBeforeAnswer = async () => {
    mockBeforeAnswer = async () => undefined;
    await manager.pauseItemDownloading(article('1'), false);
    await manager.ignoreOfflineItem(article('2'));
    await manager.removeItemFromOffline(article('3'));
  };
  await (
    await keep('1', '2', '3')
  ).run;
  expect([await statusOf('1'), await statusOf('2'), await statusOf('3')]).toEqual(['paused', 'ignore', undefined]);
  expect((await persistentStore.getAllKeys()).filter((key) => key.startsWith('offlineContent'))).toEqual([]);
});

test('an item that pauses while its film is looked for is not downloaded, and goes on later', async () => {
  mockArticles = { 1: ['brightcove_video:12:34'] };
  mockDuringLookup = () => manager.pauseItemDownloading(article('1'), false);
  await (
    await keep('1')
  ).run;
  expect([mockDownloads.length, await statusOf('1')]).toEqual([0, 'paused']);

  mockDuringLookup = async () => undefined;
  await manager.resumeItemDownloading(article('1'));
  // It pauses once more while its content is fetched anew, and keeps the one it has.
  mockBeforeAnswer = () => manager.pauseItemDownloading(article('1'), false);
  await syncOfflineContent(client);
  await manager.resumeItemDownloading(article('1'));
  const again = syncOfflineEntities();
  expect(await finish()).toBe('https://films.test/12.mp4');
  await again;
  expect(await statusOf('1')).toBe('success');
  expect(await offlineContent.getItem(article('1'))).toBeDefined();
});

test('an item that pauses stays so, whatever another tab was at before', async () => {
  await manager.saveItemToOffline(article('1'), false);
  const before = await offlineEntities.getEntity(article('1'));
  await manager.pauseItemDownloading(article('1'), false);
  const heard = new Promise((resolve) => {
    const stop = downloadsListener.addListener({ onChanges: ({ status }) => resolve((stop(), status)) });
  });
  hearOfEntity(before);
  expect(await heard).toBe('paused');

  // Both tabs take in the same list.
  bookmarks = ['2', '3'];
  const key = offlineEntities.getKey(article('3'));
  const pause = () => void offlineEntities.changeEntity(key, () => ({ ...before, id: '3', key, status: OfflineEntityStatus.Paused }), true);
  const stop = downloadsListener.addListener({ key: offlineEntities.getKey(article('2')), onChanges: pause });
  await syncOfflineDataWithBookmarks(client);
  stop();
  expect([await statusOf('2'), await statusOf('3')]).toEqual(['in_progress', 'paused']);
});

test.each([new TypeError('Failed to fetch'), new Error('The backend is down')])(
  'an item that downloads goes on though its content can not be had once more: %s',
  async (failure) => {
    mockArticles = { 1: ['https://pictures.test/a.jpg', 'https://pictures.test/b.jpg'] };
    const { run } = await keep('1');
    await waitFor(() => expect(mockDownloads).toHaveLength(1));
    mockBeforeAnswer = () => Promise.reject(failure);
    await syncOfflineContent(client);
    await finish();
    await finish();
    await run;
    expect(await statusOf('1')).toBe('success');
  },
);

test('the files of an item come while the contents of others are on their way', async () => {
  mockArticles = { 1: ['https://pictures.test/a.jpg'] };
  await manager.saveItemToOffline(article('1'), false);
  await syncOfflineContent(client);
  mockBeforeAnswer = () => new Promise(() => undefined);
  await manager.saveItemToOffline(article('2'));
  await finish();
  await waitFor(async () => expect(await statusOf('1')).toBe('success'));
});

test('work for one user touches nothing of the next', async () => {
  mockArticles = { 1: ['https://pictures.test/a.jpg'] };
  enterAs('ben@example.com');
  await manager.saveItemToOffline(article('1'), false);
  enterAs('mia@example.com');
  bookmarks = ['2'];
  const sync = syncOfflineDataWithBookmarks(client);
  enterAs('ben@example.com');
  await sync;
  expect((await offlineEntities.getAll()).map(({ id }) => id)).toEqual(['1']);

  enterAs('mia@example.com');
  mockBeforeAnswer = async () => enterAs('ben@example.com');
  await keep('1');
  expect((await persistentStore.getAllKeys()).filter((key) => key.startsWith('offlineContent'))).toEqual([]);
});

test('copies follow the bookmarks', async () => {
  mockArticles = { 1: [], 2: [], 3: [] };
  await (
    await keep('1', '2')
  ).run;
  await manager.ignoreOfflineItem(article('2'));
  bookmarks = ['2', '3'];
  await syncOfflineDataWithBookmarks(client);
  expect([await statusOf('1'), await statusOf('2'), await statusOf('3')]).toEqual([undefined, 'ignore', 'in_progress']);

  // What the user takes in or out while the list is on its way stands.
  bookmarks = ['2', '3'];
  const sync = syncOfflineDataWithBookmarks(client);
  await manager.removeItemFromOffline(article('2'));
  await manager.saveItemToOffline(article('4'), false);
  await sync;
  expect([await statusOf('2'), await statusOf('4')]).toEqual([undefined, 'in_progress']);

  // What was taken out or in without internet stays so until the backend knows.
  await bookmarkWishes.put('mia@example.com', { id: 'uuid 5', flagged: false });
  await manager.saveItemToOffline({ ...article('6'), uuid: 'uuid 6' }, false);
  await bookmarkWishes.put('mia@example.com', { id: 'uuid 6', flagged: true });
  bookmarks = ['3', '5'];
  await syncOfflineDataWithBookmarks(client);
  expect([await statusOf('3'), await statusOf('5'), await statusOf('6')]).toEqual(['in_progress', undefined, 'in_progress']);
});

test('a copy serves until a newer one is whole: after an update, in another language, and when its page was opened', async () => {
  mockArticles = { 1: ['https://pictures.test/a.jpg'] };
  const sync = async () => (await keep()).run;
  const see = async (id: string, pictures: string[]) =>
    expect([await statusOf(id), (await offlineContent.getItem(article(id)))?.pictures]).toEqual(['success', pictures]);
  const { run } = await keep('1');
  await finish();
  await run;
  const renewals = [
    () => persistentStore.setItem('versions|offlineContent|mia@example.com', '{"Article":1}').then(checkContentVersions),
    () => manager.onUpdateLanguage(),
    () => manager.renewItem(article('1')),
  ];
  for (const [index, renew] of renewals.entries()) {
    const old = mockArticles[1]!;
    await renew();
    mockBeforeAnswer = () => Promise.reject(new TypeError('Failed to fetch'));
    await sync();
    await see('1', old);

    mockBeforeAnswer = async () => undefined;
    mockArticles = { 1: [...old, `https://pictures.test/${index}.jpg`] };
    const newer = sync();
    await waitFor(() => expect(mockDownloads).toHaveLength(1));
    await see('1', old);
    expect(await finish()).toBe(`https://pictures.test/${index}.jpg`);
    await newer;
    await see('1', mockArticles[1]!);
    await sync();
  }
});

test.each<DownloadFailure>(['network', 'refused', 'noSpace', 'stopped'])(
  'a document that was replaced opens from the device until the new one is there: %s',
  async (failure) => {
    const [old, newer] = [`https://files.test/${failure}.pdf`, `https://files.test/${failure}-2.pdf`];
    const see = async (document: string, other: string) => {
      expect([await statusOf('1'), (await offlineContent.getItem(article('1')))?.pictures]).toEqual(['success', [document]]);
      expect(await readTextFile(fastAccess[document]!.replace('file://', ''))).toBe(document);
      expect(fastAccess[other]).toBeUndefined();
    };
    mockArticles = { 1: [old], 2: ['https://files.test/other.pdf'] };
    const { run } = await keep('1', '2');
    await finish();
    await finish();
    await run;

    mockArticles = { 1: [newer] };
    await manager.renewItem(article('1'));
    const first = (await keep()).run;
    expect(await finish(failure)).toBe(newer);
    await first;
    await see(old, newer);
    if (failure === 'noSpace') {
      // It would fill the device again and again.
      await (
        await keep()
      ).run;
      expect(mockDownloads).toEqual([]);
      await manager.ignoreOfflineItem(article('2'));
    }

    const second = (await keep()).run;
    expect(await finish()).toBe(newer);
    await second;
    await see(newer, old);
  },
);

test('a film whose line breaks goes on with what has come, unless it is another one by now, and leaves nothing behind', async () => {
  mockArticles = { 1: ['brightcove_video:2:34'], 3: ['brightcove_video:3:34'] };
  const fetchOnce = async (version: string | undefined, failure?: DownloadFailure) => {
    mockVersion = version;
    const { run } = await keep();
    await waitFor(() => expect(mockDownloads).toHaveLength(1));
    const { path } = mockDownloads[0]!;
    const hasPart = await fileExists(path);
    await writeTextFile(path, 'a part');
    await finish(failure);
    await run;
    await removeUnusedFiles();
    return hasPart;
  };
  await manager.saveItemToOffline(article('1'), false);
  expect(await fetchOnce('first', 'network')).toBe(false);
  expect(await fetchOnce('first', 'network')).toBe(true);
  // The question for the version got no answer.
  expect(await fetchOnce(undefined, 'network')).toBe(true);
  expect(await fetchOnce('second', 'network')).toBe(false);
  expect(await fetchOnce('second')).toBe(true);
  expect([await statusOf('1'), await files()]).toEqual(['success', [fastAccess[2]!.split('/').at(-1)]]);

  await manager.saveItemToOffline(article('3'), false);
  await fetchOnce('first', 'network');
  expect(await files()).toHaveLength(2);
  for (const id of ['1', '3']) await manager.removeItemFromOffline(article(id));
  expect([await files(), await offlineFiles.getAll()]).toEqual([[], []]);
});

test.each([
  ['gives way to the new one where it alone takes the room', 30, '3'],
  ['stays where the new one has no room without it either', 40, '2'],
])('a film that was replaced %s', async (_, size, kept) => {
  mockArticles = { 1: ['brightcove_video:2:34'] };
  const { run } = await keep('1');
  expect(await finish()).toHaveLength(24);
  await run;
  mockArticles = { 1: ['brightcove_video:3:34'] };
  await manager.renewItem(article('1'));
  const newer = (await keep()).run;
  await waitFor(() => expect(mockDownloads).toHaveLength(1));
  mockDownloads.shift()!.onProgress!(0, size);
  if (kept === '3') await finish();
  await newer;
  expect([await statusOf('1'), (await offlineContent.getItem(article('1')))?.pictures]).toEqual([
    'success',
    [`brightcove_video:${kept}:34`],
  ]);
  expect([fastAccess[2], fastAccess[3]].filter(Boolean)).toEqual([fastAccess[kept]]);
});

test('a text serves before its files are there, and a newer one waits for none that has never come', async () => {
  mockArticles = { 1: ['https://files.test/never.pdf'] };
  const see = async () => (await offlineContent.getItem(article('1')))?.pictures;
  const { run } = await keep('1');
  expect(await see()).toHaveLength(1);
  await finish('network');
  await run;
  mockArticles = { 1: ['https://files.test/never.pdf', 'https://pictures.test/new.jpg'] };
  const again = (await keep()).run;
  await finish('network');
  expect(await see()).toHaveLength(1);
  await finish();
  await again;
  expect(await see()).toHaveLength(2);
});

test.each<[file: string, days: number, failure: DownloadFailure | undefined]>([
  ['https://pictures.test/lost.jpg', 0, 'refused'],
  ['https://pictures.test/late.jpg', 2, 'network'],
  ['https://files.test/late.pdf', 2, 'network'],
  ['brightcove_video:1:34', 0, undefined],
  ['https://files.test/lost.pdf', 2, 'refused'],
])('a newer text does not wait for good for what can not be had: %s, %i days', async (file, days, failure) => {
  mockArticles = { 1: [] };
  await (
    await keep('1')
  ).run;
  mockArticles = { 1: [file] };
  await manager.renewItem(article('1'));
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  for (const day of new Set([0, days])) {
    expect((await offlineContent.getItem(article('1')))?.pictures).toEqual([]);
    clock.mockReturnValue(now + day * 86_400_000);
    const { run } = await keep();
    if (failure) await finish(failure);
    await run;
  }
  clock.mockRestore();
  // The copy is of use with its gap, also after the next start.
  await syncEntitiesWithLocalFiles();
  expect([await statusOf('1'), (await offlineContent.getItem(article('1')))?.pictures]).toEqual(['success', [file]]);
});

test('what the system has thrown away is fetched again, though not for an item that pauses', async () => {
  mockArticles = { 1: ['https://files.test/a.pdf'], 2: ['https://files.test/a.pdf'] };
  const { run } = await keep('1', '2');
  await finish();
  await run;
  await manager.pauseItemDownloading(article('2'), false);
  await deleteFile('/caches/offline');
  await syncEntitiesWithLocalFiles();
  expect([await statusOf('1'), await statusOf('2')]).toEqual(['none', 'paused']);
});

test.each(['getByKey', 'saveItem'] as const)(
  'an item that goes and comes back while its copy is renewed is fetched anew: %s',
  async (step) => {
    mockArticles = { 1: ['https://files.test/a.pdf'] };
    const { run } = await keep('1');
    await finish();
    await run;
    await manager.renewItem(article('1'));
    const work = offlineContent[step] as (...given: unknown[]) => Promise<never>;
    jest.spyOn(offlineContent, step).mockImplementationOnce(async (...given: unknown[]) => {
      const result = await work(...given);
      await manager.removeItemFromOffline(article('1'));
      await manager.saveItemToOffline(article('1'), false);
      return result;
    });
    await (
      await keep()
    ).run;
    expect(await statusOf('1')).toBe('in_progress');
    const again = (await keep()).run;
    await finish();
    await again;
    expect([await statusOf('1'), (await offlineContent.getItem(article('1')))?.id]).toEqual(['success', '1']);
  },
);

test('an app that is killed at any moment has the old copy or the newer one', async () => {
  mockVersion = 'a version';
  const open = async () => {
    const [url] = (await offlineContent.getItem(article('1')))!.pictures as string[];
    return readTextFile(toPath((await offlineFiles.getFileInfo(url!))!));
  };
  mockArticles = { 1: ['https://files.test/0.pdf'] };
  const { run } = await keep('1');
  await finish();
  await run;

  let left = Infinity;
  for (const name of ['setItem', 'removeItem', 'updateItem'] as const) {
    const write = persistentStore[name] as (...args: unknown[]) => Promise<never>;
    jest.spyOn(persistentStore, name).mockImplementation(async (...args: unknown[]) => {
      left -= 1;
      if (left < 0) throw new Error('The app is gone');
      return write(...args);
    });
  }
  for (let writes = 0, isWhole = false; !isWhole; writes += 1) {
    const [before, after] = [await open(), `https://files.test/${writes + 1}.pdf`];
    mockArticles = { 1: [after] };
    await offlineEntities.changeEntity(offlineEntities.getKey(article('1')), () => ({ isOutdated: true }));
    left = writes;
    let isOver = false;
    void syncOfflineContent(client)
      .then(syncOfflineEntities)
      .catch(() => undefined)
      .finally(() => (isOver = true));
    while (!isOver) {
      await Promise.all(mockDownloads.splice(0).map(({ end }) => end()));
      await new Promise((resolve) => setTimeout(resolve));
    }
    isWhole = left >= 0;
    left = Infinity;
    offlineEntities.errorEntities.clear();
    lackingRoom.clear();
    expect(isWhole ? [after] : [before, after]).toContain(await open());
  }
});

test('a damaged record is no more than a lost one', async () => {
  mockArticles = { 1: [], 2: [] };
  bookmarks = ['1', '2'];
  await persistentStore.setItem(offlineEntities.getKey(article('1')), '{"id":"1","sta');
  await syncOfflineDataWithBookmarks(client);
  await (
    await keep()
  ).run;
  expect([await statusOf('1'), await statusOf('2')]).toEqual(['success', 'success']);
});

test('a record names its files and films', () => {
  const record = {
    id: '1',
    bundle: Bundle.Article,
    body: 'See http://a.test/one.png, ![two](/two.JPG) and https://a.test/photojpg?x=1. Not https://a.test/three.webp!',
    korean:
      'https://a.test/four.png를 보세요. ![](/색(1).png) ![](https://a.test/pdf/l\'색%20.png "Title") <img src="https://a.test/l\'색.png">',
    picture: "https://a.test/pdf/l'색(1).png",
    film: 'brightcove_video:12:34',
    videos: [
      { brightcoveId: '56', brightcoveAccountId: null },
      { brightcoveId: '78', brightcoveAccountId: '90' },
    ],
    relatedProducts: ['https://a.test/related.png'],
  };
  expect(getResources(record).map(({ remoteUrl, accountId }) => [remoteUrl.replace(getMarkdownImageURL(''), ''), accountId])).toEqual([
    ['https://a.test/one.png', null],
    ['https://a.test/photojpg?x=1', null],
    ['https://a.test/four.png', null],
    ["https://a.test/pdf/l'%EC%83%89%20.png", null],
    ["https://a.test/l'색.png", null],
    ["https://a.test/pdf/l'색(1).png", null],
    ['/two.JPG', null],
    ['/%EC%83%89(1).png', null],
    ['12', '34'],
    ['56', null],
    ['78', '90'],
  ]);
});
