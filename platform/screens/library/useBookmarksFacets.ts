import { useApolloClient } from '@apollo/client/react';
import { groupBy } from 'es-toolkit/array';
import { FacetsBookmarksDocument } from '@/platform/api/operations';
import { isRefusal } from '@/platform/auth/isRefusal';
import { FilterItems } from '@/platform/constants/filters';
import { getKindOfFacet, toKindFacet } from '@/platform/filters/kindFacets';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { type OfflineContentRecord, OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';

/** A kind of content of which something is in the library */
export type LibraryFacet = {
  id: string;
  name?: string | null;
  translationKey?: string | null;
  count?: number | null;
  /** What the device keeps of it, where the backend gave no answer */
  kept?: readonly OfflineContentRecord[];
};

/** The kinds of content in the library: the backend's, or those that are whole on the device while the backend gives no answer */
export function useBookmarksFacets() {
  const client = useApolloClient();
  const { offlineManager } = useOfflineContext();

  async function loadKept(): Promise<LibraryFacet[]> {
    const records = await offlineContent.getAll();
    const statuses = await Promise.all(records.map(offlineManager.getItemDownloadingStatus));
    const whole = records.filter((_, index) => statuses[index] === OfflineEntityStatus.Success);
    return Object.entries(groupBy(whole, ({ bundle }) => toKindFacet(bundle)))
      .map(([id, kept]) => ({ id, name: id, translationKey: getKindOfFacet(id)?.groupTitle, count: kept.length, kept }))
      .sort((one, other) => one.name.localeCompare(other.name));
  }

  async function loadData(): Promise<{ items: readonly LibraryFacet[]; hasNextPage: false; isStandIn?: true }> {
    try {
      const { data } = await client.query({ query: FacetsBookmarksDocument, fetchPolicy: 'no-cache' });
      const page = data?.nextPage;
      // What failed is no empty library.
      if (page && page.facets === undefined) throw new Error('The backend gives no kinds of bookmarks');
      const kinds = page?.facets?.find(({ field }) => field === FilterItems.Type);
      return { items: kinds?.items ?? [], hasNextPage: false };
    } catch (error) {
      const items = isRefusal(error) ? [] : await loadKept();
      if (items.length === 0) throw error;
      return { items, hasNextPage: false, isStandIn: true };
    }
  }
  return { loadData };
}
