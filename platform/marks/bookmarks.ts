import { type ApolloClient, gql, makeVar, type TypedDocumentNode } from '@apollo/client';
import { FlagType } from '@/platform/api/generated/schema';
import { UserBookmarksDocument } from '@/platform/api/operations';
import { checkSession, getSessionNumber } from '@/platform/auth/session';
import { OFFSET } from '@/platform/constants/limits';
import { withLock } from '@/platform/device/lock';
import { getOwner } from '@/platform/storage/owner';
import { unsentWork } from '@/platform/storage/unsentWork';
import { allPagesLoader, wait } from '@/platform/utils/loading';
import { updateFlag } from './flags';
import { expectMarks, type FlagStatus, getMark, markedUuids, toggleMark } from './marks';

/** The backend's list may be a moment behind what it was just told. */
const LIST_DELAY = 5000;

/** Bookmarks that people set or took away without internet, by the uuid of the item */
type Wish = { id: string; flagged: boolean };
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

/** Shows what was known at the last start, until the backend answers, and the wishes that it has yet to hear. */
export async function showKnownBookmarks(client: ApolloClient, owner: string): Promise<void> {
  const takeIn = expectMarks(FlagType.Bookmark);
  const { knownBookmarks = [] } = client.readQuery({ query: KNOWN_BOOKMARKS }) ?? {};
  const wishes = await bookmarkWishes.read(owner);
  takeIn([
    ...knownBookmarks.map((uuid) => [uuid, { flagged: true }] as const),
    ...wishes.map(({ id, flagged }) => [id, { flagged }] as const),
  ]);
}

/** Takes over what the backend has, beneath the wishes that it has yet to hear. */
export async function fetchUserBookmarks(client: ApolloClient): Promise<void> {
  const owner = getOwner() ?? '';
  const takeIn = expectMarks(FlagType.Bookmark);
  const { items } = await allPagesLoader(OFFSET, async (page) => {
    const { data } = await client.query({ query: UserBookmarksDocument, variables: { page }, fetchPolicy: 'no-cache' });
    if (!data?.bookmarks) throw new Error('The answer holds no bookmarks');
    return { items: data.bookmarks.items ?? [], meta: { total: data.bookmarks.meta?.total ?? 0 } };
  });
  const listed = new Set(items.flatMap(({ uuid }) => uuid ?? []));
  const wishes = await bookmarkWishes.read(owner);
  takeIn(
    new Map([
      ...markedUuids(FlagType.Bookmark).map((uuid) => [uuid, { flagged: false }] as const),
      ...[...listed].map((uuid) => [uuid, { flagged: true }] as const),
      ...wishes.map(({ id, flagged }) => [id, { flagged }] as const),
    ]),
  );
  keepBookmarks(client);
}

/** Tabs take turns, or what one of them sends again could overtake the next press in another. */
export function updateBookmark(client: ApolloClient, uuid: string, flagged: boolean): Promise<FlagStatus> {
  const session = getSessionNumber();
  return withLock(`bookmark ${uuid}`, async () => {
    checkSession(session);
    return updateFlag(client, FlagType.Bookmark, uuid, flagged);
  });
}

/** Sends the bookmarks that somebody set offline, then takes over what the backend knows. A wish that can't be sent waits for the next time. */
export async function syncOfflineBookmarks(client: ApolloClient, owner: string): Promise<void> {
  // With another user's token, the backend would mark the items for that user.
  const isSignedIn = () => getOwner() === owner;
  const wishes = await bookmarkWishes.read(owner);
  const findWish = async (id: string) => (await bookmarkWishes.read(owner)).find((wish) => wish.id === id);
  for (const { id } of wishes) {
    // Pressed since, it was sent or changed.
    const flagged = (await findWish(id))?.flagged;
    if (!isSignedIn()) return;
    // A press on its way sends it by itself. A second copy could overtake the next press.
    if (flagged === undefined || getMark(FlagType.Bookmark, id)?.loading) continue;
    // The control takes no press meanwhile, which could overtake this.
    const send = () =>
      updateBookmark(client, id, flagged).catch((error: unknown) => {
        console.warn('Update offline bookmarks erorr: ', error);
        throw error;
      });
    const isSent = await toggleMark(FlagType.Bookmark, id, send);
    if (isSent && (await findWish(id))?.flagged === flagged) await bookmarkWishes.remove(owner, [id]);
  }
  const fetch = async () => {
    if (!isSignedIn()) return;
    if (wishes.length > 0) heardWishes(heardWishes() + 1);
    await fetchUserBookmarks(client).catch((error: unknown) => console.warn('The bookmarks are not loaded', error));
  };
  await fetch();
  if (wishes.length > 0) void wait(LIST_DELAY).then(fetch);
}
