import type { ErrorLike } from '@apollo/client';
import { isEqual } from 'es-toolkit/predicate';
import { useEffect } from 'react';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { useOfflineContent } from '@/platform/offline/useOfflineContent';
import { NotFoundError } from '@/platform/utils/getErrorCode';
import { useHasBeenOnline } from '@/platform/utils/InternetContext';

type Answer<Content> = { content: Content | null | undefined; loading: boolean; error?: ErrorLike };
type Options = { id: string; bundle: string; canThrow?: boolean };

/** Whether the copy holds another state of the item. Its kind and preview have a form of their own there. */
const isOutdated = (copy: object, content: object): boolean =>
  Object.entries(content).some(([key, part]) => !['bundle', 'preview'].includes(key) && !isEqual(part, copy[key as keyof typeof copy]));

/** Puts the copy on the device in the place of what the backend could not give. Without either, the screen's error page shows. */
export function useOfflineFallback<Content>(
  { content, loading, error }: Answer<Content>,
  { id, bundle, canThrow = true }: Options,
): { content: Content | undefined; loading: boolean } {
  const { offlineManager } = useOfflineContext();
  // Links open some items without their kind, which the record tells.
  const ownBundle = (content as { bundle?: string | null } | null | undefined)?.bundle ?? bundle;
  const copy = useOfflineContent<Content>(id, ownBundle);
  const hasBeenOnline = useHasBeenOnline();
  const needsRenewal = Boolean(content && copy.data && isOutdated(copy.data, content));
  useEffect(() => {
    if (needsRenewal) void offlineManager.renewItem({ id, bundle: ownBundle });
  }, [offlineManager, needsRenewal, id, ownBundle]);

  const failure = error ?? (content === null ? new NotFoundError(`There is no ${bundle} ${id}`) : undefined);
  if (failure && !copy.loading && !copy.data) {
    console.error(`${bundle} loading error: `, id, failure);
    if (canThrow) throw failure;
  }
  // The last answer may name files that have not come yet. Those of the copy are there.
  const shown = hasBeenOnline ? (content ?? copy.data) : (copy.data ?? content);
  return { content: shown ?? undefined, loading: loading || (!(hasBeenOnline && content) && copy.loading) };
}
