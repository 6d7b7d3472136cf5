import type { ErrorLike } from '@apollo/client';
import { useOfflineContent } from '@/platform/offline/useOfflineContent';

type Answer<Content> = { content: Content | null | undefined; loading: boolean; error?: ErrorLike };
type Options = { id: string; bundle: string; canThrow?: boolean };

/** Puts the copy on the device in the place of what the backend could not give. Without either, the screen's error page shows. */
export function useOfflineFallback<Content>(
  { content, loading, error }: Answer<Content>,
  { id, bundle, canThrow = true }: Options,
): { content: Content | undefined; loading: boolean } {
  const copy = useOfflineContent<Content>(id, bundle);
  // A lost connection takes nothing away from a page that is there already.
  if (error && !content && !copy.loading && !copy.data) {
    console.error(`${bundle} loading error: `, id, error);
    if (canThrow) throw error;
  }
  return { content: content ?? copy.data ?? undefined, loading: loading || (!content && copy.loading) };
}
