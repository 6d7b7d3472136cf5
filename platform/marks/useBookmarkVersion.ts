import { useReactiveVar } from '@apollo/client/react';
import { FlagType } from '@/platform/api/generated/schema';
import { heardWishes } from './bookmarks';
import { useMarkedUuids } from './marks';

/** Changes when a list of the bookmarks has to load anew. */
export function useBookmarkVersion(): string {
  const heard = useReactiveVar(heardWishes);
  return `${useMarkedUuids(FlagType.Bookmark)} ${heard}`;
}
