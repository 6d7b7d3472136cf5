import { ApolloClient, ApolloLink } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { AppState } from 'react-native';
import { sessionStorage } from '@/platform/storage';
import { authLink, bffLink, errorLinkCreator, wsLink } from '../links';
import { setPlatform } from '../targeting';
import type { ClientOptions } from './options';
import { PersistedCache } from './PersistedCache';

export async function createClient(options: ClientOptions): Promise<ApolloClient> {
  setPlatform(options.platform);

  // An item keeps the label, count and children of the facet list it came in.
  const cache = new PersistedCache({ typePolicies: { FacetItem: { keyFields: false } } });
  // What somebody reads on a shared device must not outlast the session.
  await cache.attach(new options.PersistentStorage(), () => sessionStorage.getItem('isPublicDevice') !== true);
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') cache.flush();
  });

  const client = new ApolloClient({
    cache,
    clientAwareness: { name: 'mobile', version: options.dev ? 'next' : options.version },
    queryDeduplication: false,
    defaultOptions: {
      query: { fetchPolicy: 'network-only' },
      watchQuery: { fetchPolicy: 'network-only', nextFetchPolicy: 'cache-and-network' },
    },
    link: ApolloLink.empty(),
  });
  client.setLink(
    authLink(options).concat(
      ApolloLink.split(
        ({ query }) => isSubscriptionOperation(query),
        wsLink(options),
        errorLinkCreator({ ...options, client }).concat(bffLink(options)),
      ),
    ),
  );
  return client;
}
