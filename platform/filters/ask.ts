import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { first, map, type Observable } from 'rxjs';
import type { Maybe } from '@/platform/api/generated/schema';
import { type Period, toUtcPeriod } from '@/platform/utils/dates/periods';

/** One answer of a list, which the cache never sees. To unsubscribe is to call the request off. */
export const ask = <Page>(
  client: ApolloClient,
  query: TypedDocumentNode<{ nextPage: Maybe<Page> }, never>,
  { filters, ...variables }: OperationVariables & { filters?: Partial<Period> },
): Observable<Page> =>
  client
    .watchQuery({
      query: query as TypedDocumentNode<{ nextPage: Maybe<Page> }>,
      // Periods are days of this device; the backend compares with UTC.
      variables: { ...variables, filters: filters && toUtcPeriod(filters) },
      fetchPolicy: 'no-cache',
      nextFetchPolicy: 'no-cache',
    })
    .pipe(
      first(({ loading }) => !loading),
      map(({ data, error }) => {
        const page = (data as { nextPage: Maybe<Page> } | undefined)?.nextPage;
        if (!page) throw error ?? new Error('A list has no page');
        return page;
      }),
    );
