import type { ApolloClient } from '@apollo/client';
import { FlagType } from '@/platform/api/generated/schema';
import { UserBookmarksDocument } from '@/platform/api/operations';
import { OFFSET } from '@/platform/constants/limits';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { unsentWork } from '@/platform/storage/unsentWork';
import { allPagesLoader, wait } from '@/platform/utils/loading';
import { updateFlag } from './flags';
import { expectMarks, markedUuids } from './marks';

/** The backend's list may be a moment behind what it was just told. */
const LIST_DELAY = 5000;

/** Bookmarks that people set or took away without internet, by the uuid of the item */
type Wish = { id: string; flagged: boolean };
export const bookmarkWishes = unsentWork<Wish>('bookmarks');

/** Keeps what the user wants until there is internet again. Who changes their mind wants what the backend has: nothing is left to send. */
export async function wishBookmark(email: string, uuid: string, flagged: boolean): Promise<void> {
  const earlier = (await bookmarkWishes.read(email)).find(({ id }) => id === uuid);
  if (earlier && earlier.flagged !== flagged) await bookmarkWishes.remove(email, [uuid]);
  else await bookmarkWishes.put(email, { id: uuid, flagged });
}

/** After a restart without internet, all that is known is what the device keeps, since only bookmarks are kept, and the wishes. */
export async function showBookmarkWishes(email: string): Promise<void> {
  const takeIn = expectMarks(FlagType.Bookmark);
  const [kept, wishes] = await Promise.all([offlineContent.getAll(), bookmarkWishes.read(email)]);
  takeIn([
    ...kept.flatMap(({ uuid }) => (uuid ? [[uuid, { flagged: true }] as const] : [])),
    ...wishes.map(({ id, flagged }) => [id, { flagged }] as const),
  ]);
}

/** Takes over what the backend has, beneath the wishes that it has yet to hear. */
export async function fetchUserBookmarks(client: ApolloClient): Promise<void> {
  const email = sessionStorage.getItem('email') ?? '';
  const takeIn = expectMarks(FlagType.Bookmark);
  const { items } = await allPagesLoader(OFFSET, async (page) => {
    const { data } = await client.query({ query: UserBookmarksDocument, variables: { page }, fetchPolicy: 'no-cache' });
    if (!data?.bookmarks) throw new Error('The answer holds no bookmarks');
    return { items: data.bookmarks.items ?? [], meta: { total: data.bookmarks.meta?.total ?? 0 } };
  });
  const listed = new Set(items.flatMap(({ uuid }) => uuid ?? []));
  const wishes = await bookmarkWishes.read(email);
  const fulfilled = wishes.filter(({ id, flagged }) => listed.has(id) === flagged);
  if (fulfilled.length > 0)
    await bookmarkWishes.remove(
      email,
      fulfilled.map(({ id }) => id),
    );
  takeIn(
    new Map([
      ...markedUuids(FlagType.Bookmark).map((uuid) => [uuid, { flagged: false }] as const),
      ...[...listed].map((uuid) => [uuid, { flagged: true }] as const),
      ...wishes.map(({ id, flagged }) => [id, { flagged }] as const),
    ]),
  );
}

/** Sends the bookmarks that somebody set offline, then takes over what the backend knows. A wish that can't be sent waits for the next time. */
export async function syncOfflineBookmarks(client: ApolloClient, email: string): Promise<void> {
  // With another user's token, the backend would mark the items for that user.
  const isSignedIn = () => sessionStorage.getItem('email') === email;
  const wishes = await bookmarkWishes.read(email);
  for (const { id, flagged } of wishes) {
    if (!isSignedIn()) return;
    try {
      await updateFlag(client, FlagType.Bookmark, id, flagged);
      const now = (await bookmarkWishes.read(email)).find((wish) => wish.id === id);
      if (now?.flagged === flagged) await bookmarkWishes.remove(email, [id]);
    } catch (error) {
      console.warn('A bookmark waits for the next session', error);
    }
  }
  const fetch = async () => {
    if (isSignedIn()) await fetchUserBookmarks(client).catch((error: unknown) => console.warn('The bookmarks are not loaded', error));
  };
  await fetch();
  if (wishes.length > 0) void wait(LIST_DELAY).then(fetch);
}
