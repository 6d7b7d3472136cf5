import { type ApolloClient, makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { BOOKMARKS_OFFLINE } from '@/platform/api/clientOnly';
import { UserBookmarksDocument } from '@/platform/api/operations';
import { OFFSET } from '@/platform/constants/limits';
import { allPagesLoader } from '@/platform/utils/loading';

type Marks = Readonly<Partial<Record<string, boolean>>>;

/** What the user has bookmarked, by uuid; an item without an entry is not known. */
export const sessionBookmarksVar = makeVar<Marks>({});

export const useSessionBookmarks = (): Marks => useReactiveVar(sessionBookmarksVar);

export const clearSessionBookmarks = (): void => void sessionBookmarksVar({});

export const setBookmark = (uuid: string, isBookmarked: boolean): void =>
  void sessionBookmarksVar({ ...sessionBookmarksVar(), [uuid]: isBookmarked });

type OfflineBookmarks = { bookmarks: { email: string; items: Marks } };

/** What the user wanted while there was no internet */
export const readOfflineBookmarks = (client: ApolloClient, email: string): Marks =>
  client.readQuery<OfflineBookmarks>({ query: BOOKMARKS_OFFLINE, variables: { email } })?.bookmarks.items ?? {};

export const writeOfflineBookmarks = (client: ApolloClient, email: string, items: Marks): void =>
  void client.writeQuery({
    query: BOOKMARKS_OFFLINE,
    variables: { email },
    data: { bookmarks: { __typename: 'BookmarksOffline', email, items } },
  });

/** The backend knows about the item by now. */
export function forgetOfflineBookmark(client: ApolloClient, email: string, uuid: string): void {
  const { [uuid]: known, ...rest } = readOfflineBookmarks(client, email);
  if (known !== undefined) writeOfflineBookmarks(client, email, rest);
}

/** Keeps the user's wish until there is internet again, and gives the state before it. */
export function toggleOfflineBookmark(client: ApolloClient, email: string, uuid: string): boolean {
  const items = readOfflineBookmarks(client, email);
  const wasBookmarked = sessionBookmarksVar()[uuid] ?? items[uuid] ?? false;
  writeOfflineBookmarks(client, email, { ...items, [uuid]: !wasBookmarked });
  return wasBookmarked;
}

export async function fetchUserBookmarks(client: ApolloClient): Promise<void> {
  const { items } = await allPagesLoader(OFFSET, async (page) => {
    const { data } = await client.query({ query: UserBookmarksDocument, variables: { page }, fetchPolicy: 'no-cache' });
    return { items: data?.bookmarks?.items ?? [], meta: { total: data?.bookmarks?.meta?.total ?? 0 } };
  });
  sessionBookmarksVar(Object.fromEntries(items.flatMap(({ uuid }) => (uuid ? [[uuid, true]] : []))));
}
