import type { ErrorLike } from '@apollo/client';

/**
 * For what a page or a part of it can't do without: `withError` or `withPartError` around the caller shows why nothing is there,
 * and tries again.
 */
export function orThrow<Result extends { error?: ErrorLike }>(result: Result): Result {
  if (result.error) throw result.error;
  return result;
}
