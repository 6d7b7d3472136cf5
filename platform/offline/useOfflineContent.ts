import { useEffect, useState } from 'react';
import { mapBundle } from '@/platform/content/bundles';
import { offlineContent } from './records/offlineContent';

export type OfflineContent<Content> = {
  /** Content on the device: nothing until it has been looked for, null where there is none */
  data: Content | null | undefined;
  loading: boolean;
};

/** The copy of an item that the signed-in user keeps on the device */
export function useOfflineContent<Content>(id: string, bundle: string): OfflineContent<Content> {
  const [found, setFound] = useState<{ id: string; bundle: string; data: Content | null }>();
  useEffect(() => {
    let isCurrent = true;
    const show = (data: unknown) => isCurrent && setFound({ id, bundle, data: (data as Content | undefined) ?? null });
    void offlineContent.getItem({ id, bundle: mapBundle(bundle) }).then(show, () => show(null));
    return () => {
      isCurrent = false;
    };
  }, [id, bundle]);
  const data = found?.id === id && found.bundle === bundle ? found.data : undefined;
  return { data, loading: data === undefined };
}
