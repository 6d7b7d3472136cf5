/*
 * Fetches the full record of a kept item with the query that suits its bundle. getFullContent
 * finds the resolver in one table; the resolver asks past the cache and, except for articles,
 * shapes a preview for the result. The same table yields the version numbers that
 * checkContentVersions compares with the stored ones.
 */
import type { ApolloClient } from '@apollo/client';
import { Bundle } from '@/platform/api/generated/schema';
import {
  ArticleDocument,
  EventDocument,
  ProductDetailsDocument,
  ResourceDetailsDocument,
  RsmDetailsDocument,
} from '@/platform/api/operations';
import { type KeptBundle, mapBundle } from '@/platform/content/bundles';
import type { OfflineContentRecord, OfflineEntity } from '@/platform/offline/records/entity';

// Half a record would take the place of a whole one.
const whole = { fetchPolicy: 'no-cache', context: { needsAll: true } } as const;

type Resolver = {
  /** Number that rises when the shape of the record changes, so that copies of the old shape are fetched again */
  version: number;
  getFullContent: (client: ApolloClient, entity: OfflineEntity) => Promise<object | null | undefined>;
};

const productResolver: Resolver = {
  version: 3,
  getFullContent: async (client, { id }) => {
    const { data } = await client.query({ query: ProductDetailsDocument, variables: { id }, ...whole });
    // Without a gallery the preview is undefined, and JSON leaves it out when the record is
    // stored.
    return data?.data && { ...data.data, preview: data.data.summary?.gallery?.[0] };
  },
};

const resourceResolver: Resolver = {
  version: 4,
  getFullContent: async (client, { id }) => {
    const { data } = await client.query({ query: ResourceDetailsDocument, variables: { id }, ...whole });
    const details = data?.resourceDetails;
    // The fetched preview moves one level down, under image, with its type beside it. The new key
    // must follow the spread to replace the old one.
    return details && { ...details, preview: { type: details.preview?.type, image: details.preview } };
  },
};

const articleResolver: Resolver = {
  version: 11,
  // One query serves several bundles, so it takes the bundle along with the id.
  getFullContent: async (client, { id, bundle }) =>
    (await client.query({ query: ArticleDocument, variables: { id, bundle }, ...whole })).data?.article,
};

const eventResolver: Resolver = {
  version: 4,
  getFullContent: async (client, { id }) => {
    const { data } = await client.query({ query: EventDocument, variables: { id }, ...whole });
    const event = data?.event;
    // The bundle is mapped as in the entity keys, since saveItem builds its key from the record's
    // own bundle when none is given.
    return event && { ...event, bundle: mapBundle(event.bundle ?? ''), preview: { image: event.image, type: event.image?.type } };
  },
};

const rsmResolver: Resolver = {
  version: 3,
  getFullContent: async (client, { id }) => {
    const { data } = await client.query({ query: RsmDetailsDocument, variables: { id }, ...whole });
    const manual = data?.rsmDetails;
    return manual && { ...manual, preview: { image: manual.preview, type: manual.preview?.type } };
  },
};

/**
 * The type demands an entry for each KeptBundle. A raised version renews all bundles that share
 * the resolver: the 11 of articles counts for three.
 */
const resolvers: Record<KeptBundle, Resolver> = {
  [Bundle.Product]: productResolver,
  [Bundle.Resource]: resourceResolver,
  [Bundle.BrightcoveVideo]: articleResolver,
  [Bundle.Article]: articleResolver,
  [Bundle.Video]: articleResolver,
  [Bundle.Rsm]: rsmResolver,
  [Bundle.Dizirove23]: eventResolver,
  [Bundle.LiveEvent]: eventResolver,
  [Bundle.Webinar]: eventResolver,
  [Bundle.ZoomWebinar]: eventResolver,
};

/** The kinds of item that can be kept, with the versions of their records */
export const actualVersions: Partial<Record<string, number>> = Object.fromEntries(
  Object.entries(resolvers).map(([bundle, resolver]) => [bundle, resolver.version]),
);

/** The record of an item as its page needs it */
export async function getFullContent(client: ApolloClient, entity: OfflineEntity): Promise<OfflineContentRecord | undefined> {
  // The cast admits a bundle outside the table, for which no query is sent and the result is
  // undefined.
  const content = await (resolvers as Partial<Record<string, Resolver>>)[entity.bundle]?.getFullContent(client, entity);
  return content ? (content as OfflineContentRecord) : undefined;
}
