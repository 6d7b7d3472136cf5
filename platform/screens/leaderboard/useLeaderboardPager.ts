import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { LeaderboardLocations, Maybe } from '@/platform/api/generated/schema';
import { LeaderboardDocument, type LeaderboardQuery } from '@/platform/api/operations';
import { OFFSET } from '@/platform/constants/limits';
import { usePages } from '@/platform/utils/usePages';

type Page = NonNullable<LeaderboardQuery['leaderboard']>;

/** The people of one scope, page by page, and where the user stands among them */
export function useLeaderboardPager(location: LeaderboardLocations) {
  const client = useApolloClient();
  const pages = usePages<Page>({
    subject: location,
    load: async (offset) => {
      const variables = { page: { offset, limit: OFFSET }, location };
      const { data } = await client.query({ query: LeaderboardDocument, variables, fetchPolicy: 'no-cache' });
      return data?.leaderboard;
    },
    keyOf: getLeaderKey,
  });
  const { latestPage, error } = pages;
  // Stays on show until the next scope has answered, or the page would jump. Only the place is another there, and unknown after a failure.
  const [lastUser, setLastUser] = useState<Page['user']>();
  if (latestPage && latestPage.user !== lastUser) setLastUser(latestPage.user);
  return { ...pages, user: latestPage ? latestPage.user : lastUser && { ...lastUser, position: error ? null : undefined } };
}

export const getLeaderKey = ({ id, uuid }: { id: string; uuid: Maybe<string> }) => `${id}${uuid}`;
