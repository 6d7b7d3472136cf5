import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { UserSubscriptionParams } from '@/platform/api/generated/schema';
import { getTargeting, platform } from '@/platform/api/targeting';
import type { SessionState } from '@/platform/storage';

/** The ids of where somebody works */
export type Workplace = { retailer?: string | null; retailerType?: string | null; city?: string | null; door?: string | null };

const toIds = (text = '[]') => JSON.parse(text) as string[];

function toNumber(id?: string | null): number | null {
  const number = Number(id || undefined);
  return Number.isNaN(number) ? null : number;
}

/** Listens to live messages for the signed-in user. */
export function subscribeOnEvents<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { language, tokens }: Pick<SessionState, 'language' | 'tokens'>,
  document: TypedDocumentNode<Data, Variables>,
  workplace: Workplace = {},
  variables?: Omit<Variables, 'userParams'>,
) {
  const targeting = getTargeting();
  const userParams = {
    authToken: `${tokens?.token_type} ${tokens?.access_token}`,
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
  return client.subscribe<Data>({ query: document as TypedDocumentNode<Data>, variables: { ...variables, userParams } });
}
