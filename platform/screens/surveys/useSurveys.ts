/*
 * Fetches surveys by offset, past the Apollo cache, and remembers in a ref where the next page
 * starts, since that number needs no new render.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { SurveysDocument } from '@/platform/api/operations';
import { OFFSET } from '@/platform/constants/limits';
import { sortingLastAdded } from '@/platform/filters/sorting';

/** The surveys for the user, a page at a time and always fresh */
export function useSurveys() {
  const client = useApolloClient();
  const next = useRef(0);

  async function load(offset: number) {
    const { data } = await client.query({
      query: SurveysDocument,
      variables: { page: { offset, limit: OFFSET }, sorting: sortingLastAdded },
      fetchPolicy: 'no-cache',
    });
    if (!data?.surveys) throw new Error('The backend gives no surveys');
    const { items, meta } = data.surveys;
    next.current = offset + OFFSET;
    // With a limit of 20 and a total of 45, the third page sets `next` to 60 and ends the paging.
    // An empty page ends it too, whatever the total says.
    return { items: items ?? [], hasNextPage: Boolean(items?.length) && next.current < (meta?.total ?? 0) };
  }

  return { loadFirstPage: () => load(0), loadMore: () => load(next.current) };
}
