import { type ApolloClient, CombinedGraphQLErrors, gql, makeVar, type TypedDocumentNode } from '@apollo/client';
import { FlagType } from '@/platform/api/generated/schema';
import { isTokenRefused } from '@/platform/api/links/errorLink';
import { UserBookmarksDocument } from '@/platform/api/operations';
import { addReadyListener, reportSilence } from '@/platform/device/connectivity';
import { withLock } from '@/platform/device/lock';
import { checkLogin, getLogin, getOwner } from '@/platform/storage/owner';
import { unsentWork } from '@/platform/storage/unsentWork';
import { wait } from '@/platform/utils/loading';
import { FlagRefused, updateFlag } from './flags';
import { loadBookmarks } from './loadBookmarks';
import { expectMarks, type FlagStatus, getMark, markedUuids, toggleMark } from './marks';

/** The backend's list may be a moment behind what it was just told. */
const LIST_DELAY = 5000;
/** After this long it certainly knows. */
const LONGEST_LIST_DELAY = 60_000;

/** No outage lasts this long: what is still refused then is gone. */
const LONGEST_REFUSAL = 7 * 24 * 3_600_000;

/** Bookmarks that people set or took away without internet, by the uuid of the item */
type Wish = { id: string; flagged: boolean; refusedSince?: number };
export const bookmarkWishes = unsentWork<Wish>('bookmarks');

/** Grows when the backend has heard wishes, which its list of bookmarks lacked until then. */
export const heardWishes = makeVar(0);

/** Lives in the persisted cache alone, and never reaches the backend. */
const KNOWN_BOOKMARKS = gql`
  query KnownBookmarks {
    knownBookmarks @client
  }
` as TypedDocumentNode<{ knownBookmarks: string[] }>;

/** Remembers the bookmarks for a start without internet. */
export const keepBookmarks = (client: ApolloClient): void =>
  void client.writeQuery({ query: KNOWN_BOOKMARKS, data: { knownBookmarks: markedUuids(FlagType.Bookmark) } });

/** Says whether the bookmarks came. */
const tryToFetch = (client: ApolloClient): Promise<boolean> =>
  fetchUserBookmarks(client).then(
    () => true,
    (error: unknown) => {
      console.warn('The bookmarks are not loaded', error);
      return false;
    },
  );

/** The list that was asked for at once after somebody's first login */
let firstList: { owner: string; isLoaded: Promise<boolean> } | undefined;

/**
 * Shows what was known at the last start, until the backend answers, and the wishes that it has yet to hear. Where nothing is
 * known, as after a first login, the backend is asked at once: a library without marks looks empty.
 */
export async function showKnownBookmarks(client: ApolloClient, owner: string): Promise<void> {
  const takeIn = expectMarks(FlagType.Bookmark);
  const known = client.readQuery({ query: KNOWN_BOOKMARKS });
  if (!known) firstList = { owner, isLoaded: tryToFetch(client) };
  const wishes = await bookmarkWishes.read(owner);
  takeIn([
    ...(known?.knownBookmarks ?? []).map((uuid) => [uuid, { flagged: true }] as const),
    ...wishes.map(({ id, flagged }) => [id, { flagged }] as const),
  ]);
}

/** What the backend was told since the app began, by item */
const told = new Map<string, { flagged: boolean; login: string; time: number }>();

/** The user's own changes that a list of that time may lack: the backend has yet to hear of them, or has just heard. */
export async function readOwnChanges(owner: string, askedAt: number): Promise<Map<string, boolean>> {
  const isNew = ({ login, time }: { login: string; time: number }) => login === getLogin() && time > askedAt - LONGEST_LIST_DELAY;
  const wishes = await bookmarkWishes.read(owner);
  return new Map([
    ...[...told].flatMap(([uuid, change]) => (isNew(change) ? [[uuid, change.flagged] as const] : [])),
    ...wishes.map(({ id, flagged }) => [id, flagged] as const),
  ]);
}

/** Takes over what the backend has, beneath the user's own changes. */
export async function fetchUserBookmarks(client: ApolloClient): Promise<void> {
  const owner = getOwner() ?? '';
  const askedAt = Date.now();
  const takeIn = expectMarks(FlagType.Bookmark);
  const { items, isWhole } = await loadBookmarks(client, UserBookmarksDocument);
  const marks = new Map([
    ...(isWhole ? markedUuids(FlagType.Bookmark).map((uuid) => [uuid, false] as const) : []),
    ...items.flatMap(({ uuid }) => (uuid ? [[uuid, true] as const] : [])),
    ...(await readOwnChanges(owner, askedAt)),
  ]);
  takeIn([...marks].map(([uuid, flagged]) => [uuid, { flagged }]));
  keepBookmarks(client);
}

/** Tabs take turns, or what one of them sends again could overtake the next press in another. */
export function updateBookmark(client: ApolloClient, uuid: string, flagged: boolean): Promise<FlagStatus> {
  const login = getLogin();
  return withLock(`bookmark ${uuid}`, async () => {
    checkLogin(login);
    // Where the answer is lost, the list knows better than what was said before.
    told.delete(uuid);
    const status = await updateFlag(client, FlagType.Bookmark, uuid, flagged);
    told.set(uuid, { flagged: Boolean(status.flagged), login, time: Date.now() });
    return status;
  });
}

/** Sends the bookmarks that somebody set offline, then takes over what the backend knows. A wish that can't be sent waits for the next time. */
export async function syncOfflineBookmarks(client: ApolloClient, owner: string): Promise<void> {
  // With another user's token, the backend would mark the items for that user.
  const isSignedIn = () => getOwner() === owner;
  const wishes = await bookmarkWishes.read(owner);
  const findWish = async (id: string) => (await bookmarkWishes.read(owner)).find((wish) => wish.id === id);
  let isHeard = false;
  for (const { id } of wishes) {
    // Pressed since, it was sent or changed.
    const { flagged, refusedSince = Date.now() } = (await findWish(id)) ?? {};
    if (!isSignedIn()) return;
    // A press on its way sends it by itself. A second copy could overtake the next press.
    if (flagged === undefined || getMark(FlagType.Bookmark, id)?.loading) continue;
    // The control takes no press meanwhile, which could overtake this.
    let isRefused = false;
    const send = () =>
      updateBookmark(client, id, flagged).catch((error: unknown) => {
        console.warn('Update offline bookmarks erorr: ', error);
        const isOver = error instanceof FlagRefused;
        // A fault of the backend's own may pass, but one that it always has with an item never will.
        isRefused = isOver || (CombinedGraphQLErrors.is(error) && !isTokenRefused(error));
        if (!isOver) sendOnReturn(client, owner);
        throw error;
      });
    const isSent = await toggleMark(FlagType.Bookmark, id, send, flagged);
    isHeard ||= Boolean(isSent);
    if ((await findWish(id))?.flagged !== flagged) continue;
    if (isSent || (isRefused && Date.now() - refusedSince > LONGEST_REFUSAL)) await bookmarkWishes.remove(owner, [id]);
    else if (isRefused) await bookmarkWishes.put(owner, { id, flagged, refusedSince });
  }
  const fetch = async () => {
    if (!isSignedIn()) return;
    if (isHeard) heardWishes(heardWishes() + 1);
    await tryToFetch(client);
  };
  const isJustLoaded = firstList?.owner === owner && (await firstList.isLoaded);
  firstList = undefined;
  if (isJustLoaded && wishes.length === 0) return;
  await fetch();
  if (isHeard) void wait(LIST_DELAY).then(fetch);
}

let stopWaiting = () => {};

/** To be called after a change that has not reached the backend. */
export function sendOnReturn(client: ApolloClient, owner: string): void {
  reportSilence();
  stopWaiting();
  stopWaiting = addReadyListener((wasOffline) => {
    stopWaiting();
    // After an outage, all that waits is sent anyway.
    if (!wasOffline) void syncOfflineBookmarks(client, owner);
  });
}
