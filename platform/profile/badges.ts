import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { type BadgeTeaserFragmentFragment, PageBadgesDocument } from '@/platform/api/operations';
import { allPagesLoader } from '@/platform/utils/loading';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';

type Dated = { achievementDate?: string | null };

const PAGE = 50;
const RECENT = 6;

const timeOf = ({ achievementDate }: Dated) => new Date(achievementDate ?? NaN).getTime();

/** What was earned, the latest first; of two of the same moment, the one that was loaded later */
export const newestFirst = <Badge extends Dated>(badges: readonly Badge[]): Badge[] =>
  badges
    .filter(({ achievementDate }) => achievementDate)
    .reverse()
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
  const { error, ask, retry } = useLatestRequest();
  const load = () =>
    ask(
      'loading',
      () => loadBadges(client),
      ({ items }) => setRecent(newestFirst(items).slice(0, RECENT)),
    );
  useReloadOnReturn(load, true);
  const hasFailed = !recent && Boolean(error);
  return { recent, loading: !recent && !hasFailed, hasFailed, retry };
}
