import { sessionStorage } from '@/platform/storage/sessionStorage';

/** Long work for a user ends as soon as this says that somebody else, or nobody, is signed in. */
export function startOwnRun(): () => boolean {
  const email = sessionStorage.getItem('email');
  return () => Boolean(email) && sessionStorage.getItem('email') === email;
}
