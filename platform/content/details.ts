import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { Bundle, EntityType } from '@/platform/api/generated/schema';
import {
  EventDocument,
  useArticleQuery,
  useEventQuery,
  useProductDetailsQuery,
  useResourceDetailsQuery,
  useRsmDetailsQuery,
} from '@/platform/api/operations';
import { useReturnToFront } from '@/platform/device/appFront';
import { hearRegistrations, subscribedEventsVar } from '@/platform/events/eventsSubscribed';
import { useOfflineFallback } from './offlineFallback';

export function useProductDetails(id: string) {
  const { data, loading, error, refetch } = useProductDetailsQuery({ variables: { id } });
  const shown = useOfflineFallback({ content: data?.data, loading, error }, { id, bundle: Bundle.Product });
  return { product: shown.content, loading: shown.loading, refetch };
}

export function useRSM(id: string) {
  const { data, loading, error } = useRsmDetailsQuery({ variables: { id } });
  const shown = useOfflineFallback({ content: data?.rsmDetails, loading, error }, { id, bundle: Bundle.Rsm });
  return { data: shown.content, loading: shown.loading, error };
}

export function useResourceDetails(id: string) {
  const { data, loading, error } = useResourceDetailsQuery({ variables: { id } });
  const shown = useOfflineFallback({ content: data?.resourceDetails, loading, error }, { id, bundle: Bundle.Resource });
  return { data: shown.content, loading: shown.loading, error };
}

/** Links open articles without a bundle. Most are plain ones, whose copy on the device is found all the same. */
export function useArticleDetails(id: string, bundle?: Bundle | null, isErrorShownElsewhere = false) {
  const { data, loading, error, refetch } = useArticleQuery({ variables: { id, bundle } });
  const answer = { content: data?.article, loading, error };
  const shown = useOfflineFallback(answer, { id, bundle: bundle ?? Bundle.Article, canThrow: !isErrorShownElsewhere });
  return { article: shown.content, loading: shown.loading, error, refetch };
}

/** Without a bundle, as links and notifications open events, there is no copy on the device to look for. */
export function useEventDetails(id: string, bundle?: Bundle | null) {
  const client = useApolloClient();
  const { data, loading, error, refetch } = useEventQuery({ variables: { id } });
  const answer = data?.event;
  /** What contradicts a registration may be from before it, or from this device: only what the backend says now counts. */
  const check = async () => {
    const known = subscribedEventsVar();
    if (!answer || !(id in known) || known[id] === Boolean(answer.subscribed)) return;
    const options = { fetchPolicy: 'no-cache', errorPolicy: 'all', context: { needsAll: true } } as const;
    const latest = await client.query({ query: EventDocument, variables: { id }, ...options }).catch(() => undefined);
    if (latest?.data?.event && known === subscribedEventsVar()) hearRegistrations([latest.data.event]);
  };
  const checkNow = useEffectEvent(check);
  useEffect(() => void checkNow(), [answer]);
  useReturnToFront(check);
  const shown = useOfflineFallback({ content: answer, loading, error }, { id, bundle: bundle ?? '' });
  return { event: shown.content, loading: shown.loading, refetch, error };
}

/** How a resource is shown */
export type ResourceType = 'image' | 'video' | 'document-viewer' | 'document' | 'default';

type Resource = {
  viewer?: boolean | null;
  resource?: ReadonlyArray<{ image?: unknown; video?: unknown; document?: { type?: EntityType | null } | null }> | null;
};

export function getResourceType(details: Resource | null | undefined): ResourceType {
  const first = details?.resource?.[0];
  if (first?.image) return 'image';
  if (first?.video) return 'video';
  if (first?.document?.type !== EntityType.File) return 'default';
  return details?.viewer ? 'document-viewer' : 'document';
}

/** A resource or a retail store manual. The bundle must stay the same for as long as the caller lives. */
export function useResourceOrRsm(id: string, bundle?: Bundle | null) {
  const useDetails = bundle === Bundle.Rsm ? useRSM : useResourceDetails;
  const details = useDetails(id);
  return { ...details, resourceType: getResourceType(details.data) };
}
