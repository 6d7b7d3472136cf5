import { getOwner } from '@/platform/storage/owner';

/** Long work for a user ends as soon as this says that somebody else, or nobody, is signed in. */
export function startOwnRun(): () => boolean {
  const owner = getOwner();
  return () => Boolean(owner) && getOwner() === owner;
}
