import type { ErrorLike } from '@apollo/client';
import { useEffect } from 'react';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { useOfflineContent } from '@/platform/offline/useOfflineContent';
import { NotFoundError } from '@/platform/utils/getErrorCode';

type Answer<Content> = { content: Content | null | undefined; loading: boolean; error?: ErrorLike };
type Options = { id: string; bundle: string; canThrow?: boolean };

/** Puts the copy on the device in the place of what the backend could not give. Without either, the screen's error page shows. */
export function useOfflineFallback<Content>(
  { content, loading, error }: Answer<Content>,
  { id, bundle, canThrow = true }: Options,
): { content: Content | undefined; loading: boolean } {
  const { offlineManager } = useOfflineContext();
  const copy = useOfflineContent<Content>(id, bundle);
  // Links open some items without their kind, which the record tells.
  const { bundle: ownBundle = bundle } = (content ?? {}) as { bundle?: string };
  const isLoaded = Boolean(content);
  useEffect(() => {
    if (isLoaded) void offlineManager.renewItem({ id, bundle: ownBundle });
  }, [offlineManager, isLoaded, id, ownBundle]);

  const failure = error ?? (content === null ? new NotFoundError(`There is no ${bundle} ${id}`) : undefined);
  if (failure && !copy.loading && !copy.data) {
    console.error(`${bundle} loading error: `, id, failure);
    if (canThrow) throw failure;
  }
  return { content: content ?? copy.data ?? undefined, loading: loading || (!content && copy.loading) };
}
