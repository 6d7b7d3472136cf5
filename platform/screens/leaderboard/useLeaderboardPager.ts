import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LeaderboardLocations } from '@/platform/api/generated/schema';
import { LeaderboardDocument, type LeaderboardQuery } from '@/platform/api/operations';
import { OFFSET } from '@/platform/constants/limits';

type Page = NonNullable<LeaderboardQuery['leaderboard']>;
type Leader = NonNullable<Page['items']>[number];

type Leaders = { items: readonly Leader[]; total: number; isLoading: boolean; hasFailed: boolean };

const none: Leaders = { items: [], total: 0, isLoading: true, hasFailed: false };

/** The people of one scope, page by page, and where the user stands among them */
export function useLeaderboardPager(location: LeaderboardLocations) {
  const client = useApolloClient();
  const [known, setKnown] = useState({ location, ...none });
  const leaders = known.location === location ? known : none;
  // Stays on show until the next scope has answered
  const [user, setUser] = useState<Page['user']>(null);
  const latest = useRef<object>(undefined);

  const load = (before: readonly Leader[]) => {
    const variables = { page: { offset: before.length, limit: OFFSET }, location };
    const request = client.query({ query: LeaderboardDocument, variables, fetchPolicy: 'no-cache' });
    latest.current = request;
    // A scope that was left meanwhile may still answer.
    const settle = (page?: Page | null) => {
      if (latest.current !== request) return;
      const items = [...before, ...(page?.items ?? [])];
      setKnown({ location, items, total: page?.meta?.total ?? 0, isLoading: false, hasFailed: !page });
      if (page?.user) setUser(page.user);
    };
    request.then(
      ({ data }) => settle(data?.leaderboard),
      (error: unknown) => {
        console.warn('The leaderboard did not load', error);
        settle();
      },
    );
  };

  const begin = useEffectEvent(() => load([]));
  useEffect(() => {
    begin();
    return () => {
      latest.current = undefined;
    };
  }, [location]);

  const loadNextPage = () => {
    setKnown({ location, ...leaders, isLoading: true, hasFailed: false });
    load(leaders.items);
  };
  return { ...leaders, user, loadNextPage };
}
