import type { ErrorLike } from '@apollo/client';

const logged = new WeakSet<ErrorLike>();

/**
 * For what a page or a part of it can't do without: `withError` or `withPartError` around the caller shows why nothing is there,
 * and tries again.
 */
export function orThrow<Result extends { error?: ErrorLike }>(result: Result, complaint?: string): Result {
  const { error } = result;
  if (!error) return result;
  // React draws what fails a second time.
  if (complaint && !logged.has(error)) console.error(complaint, error);
  logged.add(error);
  throw error;
}
