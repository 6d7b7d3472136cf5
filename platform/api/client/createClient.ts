import { ApolloClient, ApolloLink, type FieldPolicy } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { toMerged } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { objectQueries, partTypes, possibleTypes } from '@/platform/api/generated/cache';
import { authLink } from '@/platform/api/links/authLink';
import { bffLink } from '@/platform/api/links/bffLink';
import { errorLinkCreator } from '@/platform/api/links/errorLink';
import { keepLink } from '@/platform/api/links/keepLink';
import { tellLink } from '@/platform/api/links/tellLink';
import { wsLink } from '@/platform/api/links/wsLink';
import { setPlatform } from '@/platform/api/targeting';
import { addFrontListener } from '@/platform/device/appFront';
import type { ClientOptions } from './options';
import { PersistedCache } from './PersistedCache';

/** Others may have taken the place of parts without ids: what an answer lacks of them stays known where all else is the same. */
const keepParts: FieldPolicy<Record<string, unknown> | null> = {
  merge: (known, parts) => (known && parts && known.length === parts.length && isEqual(toMerged(known, parts), known) ? known : parts),
};

export async function createClient(options: ClientOptions): Promise<ApolloClient> {
  setPlatform(options.platform);

  const cache = new PersistedCache({
    possibleTypes,
    typePolicies: {
      // Whoever asks for less of a part must not make the cache forget the rest. Pictures are asked for without their ids, too.
      ...Object.fromEntries([...partTypes, 'Country', 'ImageDTO', 'MediaContent'].map((name) => [name, { merge: true }])),
      // Asking for an article's comment count alone must not make the cache forget the article.
      Query: { fields: Object.fromEntries(objectQueries.map((name) => [name, { merge: true }])) },
      BrandDetails: { fields: { gallery: keepParts, links: keepParts } },
      ExtendedEntityTeaser: { fields: { collection: keepParts, materials: keepParts } },
      Footer: { merge: true, fields: { links: keepParts } },
      // An item keeps the label, count and children of the facet list it came in.
      FacetItem: { keyFields: false },
    },
  });
  await cache.attach(new options.PersistentStorage(), options);
  addFrontListener((isInFront) => isInFront || cache.flush());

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
    ApolloLink.split(
      ({ query }) => isSubscriptionOperation(query),
      authLink(options).concat(wsLink(options)),
      // What is sent again passes the links below it once more, and so takes the token of that moment.
      ApolloLink.from([
        keepLink({ ...options, client }),
        tellLink(options),
        errorLinkCreator({ ...options, client }),
        authLink(options),
        bffLink(options),
      ]),
    ),
  );
  return client;
}
