import { makeVar } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { FacetsBookmarksDocument } from '@/platform/api/operations';
import { FilterItems } from '@/platform/constants/filters';
import { getItemKind } from '@/platform/content/bundles';
import { getConnectivity } from '@/platform/device/connectivity';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { type OfflineContentRecord, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';

/** A kind of content of which something is in the library */
export type LibraryFacet = { id: string; name?: string | null; translationKey?: string | null; count?: number | null };

type ByBundle = Partial<Record<string, OfflineContentRecord[]>>;

/** What is whole on the device, by kind, as the landing last found it */
export const itemsByBundle = makeVar<ByBundle>({});

export function useAllOfflineBookmarks() {
  const { offlineManager } = useOfflineContext();

  async function loadOfflineData(): Promise<ByBundle> {
    try {
      const found: ByBundle = {};
      for (const record of await offlineContent.getAll()) {
        if ((await offlineManager.getItemDownloadingStatus(record)) !== OfflineEntityStatus.Success) continue;
        (found[record.bundle] ??= []).push(record);
      }
      itemsByBundle(found);
      return found;
    } catch (error) {
      console.warn('The kept items are out of reach', error);
      return {};
    }
  }
  return { loadOfflineData };
}

/** The kinds of content in the library: the backend's, or those on the device while there is no internet */
export function useBookmarksFacets() {
  const client = useApolloClient();
  const { loadOfflineData } = useAllOfflineBookmarks();

  async function loadData(): Promise<{ items: LibraryFacet[]; hasNextPage: false }> {
    if ((await getConnectivity()).isInternetReachable) {
      const { data } = await client.query({ query: FacetsBookmarksDocument, fetchPolicy: 'no-cache' });
      const kinds = data?.nextPage?.facets?.find(({ field }) => field === FilterItems.Type);
      return { items: kinds?.items ?? [], hasNextPage: false };
    }
    const items = Object.entries(await loadOfflineData())
      .map(([bundle, records]) => ({ id: bundle, name: bundle, translationKey: getItemKind(bundle)?.groupTitle, count: records!.length }))
      .sort((one, other) => one.name.localeCompare(other.name));
    return { items, hasNextPage: false };
  }
  return { loadData };
}
