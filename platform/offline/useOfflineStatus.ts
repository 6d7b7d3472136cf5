import { useEffect, useState } from 'react';
import type { OfflineItem } from './createOfflineStub';
import { useOfflineContext } from './OfflineContext';

export type OfflineStatus = { status?: string; progress?: number };

const nothing: OfflineStatus = {};

/** How far the offline copy of an item is; nothing while not enabled, or where no copies are kept */
export function useOfflineStatus(item: OfflineItem, enabled = false): OfflineStatus {
  const { offlineManager } = useOfflineContext();
  const [known, setKnown] = useState<{ id: string } & OfflineStatus>();
  const { id, bundle, uuid } = item;

  useEffect(() => {
    if (!enabled) return;
    let isCurrent = true;
    void offlineManager.getItemDownloadingStatus({ id, bundle, uuid }).then((status) => isCurrent && setKnown({ id, status }));
    return () => {
      isCurrent = false;
    };
  }, [offlineManager, enabled, id, bundle, uuid]);

  return enabled && known?.id === id ? known : nothing;
}
