import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { concatWith, defer, map, type Observable, retry, throwError, timer } from 'rxjs';
import type { UserSubscriptionParams } from '@/platform/api/generated/schema';
import { getTargeting, platform } from '@/platform/api/targeting';
import type { SessionState } from '@/platform/storage/sessionStorage';
import { getRetryPause } from '@/platform/utils/retryPause';
import { getTokenFromAuth } from '@/platform/utils/text';
import type { Workplace } from './workplace';

const toIds = (text = '[]') => JSON.parse(text) as string[];

function toNumber(id?: string | null): number | null {
  const number = Number(id || undefined);
  return Number.isNaN(number) ? null : number;
}

function getUserParams({ language, tokens }: Pick<SessionState, 'language' | 'tokens'>, workplace: Workplace) {
  const targeting = getTargeting();
  return {
    authToken: getTokenFromAuth(tokens),
    targeting: {
      language,
      platform,
      brand: toIds(targeting['targeting-brands']),
      location: toIds(targeting['targeting-locations']),
      countries: toIds(targeting['targeting-countries']),
      regions: toIds(targeting['targeting-regions']),
      ...(Object.keys(workplace).length > 0 && {
        retailer: toNumber(workplace.retailer),
        retailerType: toNumber(workplace.retailerType),
        city: toNumber(workplace.city),
        door: toNumber(workplace.door),
      }),
    },
  } as UserSubscriptionParams;
}

function waitToReopen(error: unknown, failures: number) {
  // The message of a refusal may quote the variables, and with them the token.
  if (failures === 1) console.warn('Live messages are interrupted', error instanceof Error ? error.name : '');
  return timer(getRetryPause(failures));
}

/** Listens to live messages for the signed-in user, again after every interruption, until the caller unsubscribes. */
export function subscribeOnEvents<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  session: Pick<SessionState, 'language' | 'tokens'>,
  document: TypedDocumentNode<Data, Variables>,
  workplace: Workplace = {},
  variables?: Omit<Variables, 'userParams'>,
): Observable<ApolloClient.SubscribeResult<Data>> {
  return defer(() =>
    client.subscribe<Data>({
      query: document as TypedDocumentNode<Data>,
      variables: { ...variables, userParams: getUserParams(session, workplace) },
      // The cache would keep each message for good, under a name that holds the token.
      fetchPolicy: 'no-cache',
    }),
  ).pipe(
    map((result) => {
      if (result.error) throw result.error;
      return result;
    }),
    concatWith(throwError(() => new Error('The backend closed the subscription'))),
    retry({ delay: waitToReopen, resetOnSuccess: true }),
  );
}
