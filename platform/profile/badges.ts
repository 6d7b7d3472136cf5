import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { type BadgeTeaserFragmentFragment, PageBadgesDocument } from '@/platform/api/operations';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { allPagesLoader } from '@/platform/utils/loading';

type Dated = { achievementDate?: string | null };

const PAGE = 50;
const RECENT = 6;

const timeOf = ({ achievementDate }: Dated) => new Date(achievementDate ?? NaN).getTime();

/** What was earned, the latest first; of two of the same moment, the one that was loaded later */
export const newestFirst = <Badge extends Dated>(badges: readonly Badge[]): Badge[] =>
  badges
    .filter(({ achievementDate }) => achievementDate)
    .toReversed()
    .sort((one, other) => timeOf(other) - timeOf(one));

// The earned ones may stand on any page.
const loadBadges = (client: ApolloClient) =>
  allPagesLoader(PAGE, async (page) => {
    const { data } = await client.query({ query: PageBadgesDocument, variables: { page }, fetchPolicy: 'no-cache' });
    return { items: data?.nextPage?.items ?? [], meta: { total: data?.nextPage?.meta?.total ?? 0 } };
  });

/** The badges that the signed-in user earned last */
export function useRecentBadges() {
  const client = useApolloClient();
  const [recent, setRecent] = useState<BadgeTeaserFragmentFragment[]>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isWanted = true;
    loadBadges(client).then(
      ({ items }) => isWanted && setRecent(newestFirst(items).slice(0, RECENT)),
      (error: unknown) => {
        console.warn('The badges did not load', error);
        if (isWanted) setFailed(true);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [client, attempt]);

  const retry = () => {
    setFailed(false);
    setAttempt(attempt + 1);
  };
  useInternetReachable(() => {
    if (hasFailed) retry();
  });
  return { recent, loading: !recent && !hasFailed, hasFailed, retry };
}
