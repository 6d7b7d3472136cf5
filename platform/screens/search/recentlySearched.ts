/*
 * Keeps a short search history in the Apollo cache, mirrored in React state. Each write goes to
 * the cache first and is then read back into state.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { RECENTLY_SEARCHED } from '@/platform/api/client/recentlySearched';

const KEPT_TERMS = 3;

const read = (client: ApolloClient): string[] =>
  client.readQuery<{ recentlySearched: string[] | null }>({ query: RECENTLY_SEARCHED })?.recentlySearched ?? [];

/** The last terms that the user searched for, newest first */
export function useRecentlySearched() {
  const client = useApolloClient();
  const [recentlySearched, setRecentlySearched] = useState(() => read(client));

  const write = (terms: string[] | null) => {
    client.writeQuery({ query: RECENTLY_SEARCHED, data: { recentlySearched: terms } });
    setRecentlySearched(read(client));
  };
  return {
    recentlySearched,
    // With a, b, c kept, searching b gives b, a, c and searching d gives d, a, b: the Set drops
    // the later duplicate, the slice the oldest term.
    update: (term: string) => write([...new Set([term, ...read(client)])].slice(0, KEPT_TERMS)),
    clear: () => write(null),
  };
}
