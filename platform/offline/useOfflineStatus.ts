import { useEffect, useState } from 'react';
import type { OfflineItem } from './createOfflineStub';
import { downloadsListener } from './listeners';
import { useOfflineContext } from './OfflineContext';
import { OfflineEntityStatus } from './records/entity';
import { offlineEntities } from './records/offlineEntities';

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
    const change = (news: OfflineStatus) => setKnown((last) => ({ ...(last?.id === id && last), id, ...news }));
    const stopListening = downloadsListener.addListener({
      key: offlineEntities.getKey({ id, bundle }),
      onChanges: (_, { status, progress }) => change({ status, ...(progress && { progress }) }),
      onRemoved: () => change({ status: OfflineEntityStatus.None }),
    });
    void offlineManager.getItemDownloadingStatus({ id, bundle, uuid }).then((status) => isCurrent && change({ status }));
    return () => {
      isCurrent = false;
      stopListening();
    };
  }, [offlineManager, enabled, id, bundle, uuid]);

  return enabled && known?.id === id ? known : nothing;
}
