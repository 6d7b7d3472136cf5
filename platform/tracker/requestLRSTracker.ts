import type { ApolloClient } from '@apollo/client';
import type { Language } from '@/platform/api/generated/schema';
import { LrsConfigDocument } from '@/platform/api/operations';
import { platform } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { type GetTokens, LRSTracker } from './LRSTracker';
import { getUserLocations } from './userLocations';

type Actor = { mbox_sha1sum?: string; account?: object };

/** The record store may know who learned, but needs no name or address for it. People without an address have an account. */
function hideIdentity(actor: string): string {
  const { mbox_sha1sum, account } = JSON.parse(actor) as Actor;
  return JSON.stringify(mbox_sha1sum ? { mbox_sha1sum } : { account });
}

/** Asks the backend for the user's record store; null while there is none. */
export async function requestLRSTracker(
  client: ApolloClient,
  clientLanguage: Language | undefined,
  getTokens: GetTokens,
): Promise<LRSTracker | null> {
  const { applicationType, monobrand } = platformConfigStore;
  const { data } = await client.query({
    query: LrsConfigDocument,
    variables: { brandUuid: monobrand?.uuid, clientLanguage },
    errorPolicy: 'all',
    context: { needsAll: true },
    fetchPolicy: 'no-cache',
  });
  const settings = data?.clientConfig?.lrsConfig;
  const user = data?.currentUser;
  if (!settings?.endpoint || !settings.actor || !user?.uuid) return null;

  const brands = applicationType.isMonobrand ? [monobrand?.id ?? ''] : (user.brand ?? []).map(({ id }) => id);
  const targeting = { ...getUserLocations(user.location), brands, platform };
  return new LRSTracker({ ...settings, actor: hideIdentity(settings.actor) }, user.uuid, targeting, getTokens);
}
