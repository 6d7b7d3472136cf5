import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { getErrorCode } from '@/platform/utils/getErrorCode';

/** Whether the backend turned down what it was given. A fault of its own says nothing about a password, a code or a link. */
export function isRefusal(error: unknown): error is CombinedGraphQLErrors | ServerError {
  if (!CombinedGraphQLErrors.is(error) && !ServerError.is(error)) return false;
  // What a service behind the backend has refused arrives as a fault, which tells the service's own answer.
  const { exception } = ((CombinedGraphQLErrors.is(error) && error.errors[0]?.extensions) || {}) as {
    exception?: { response?: { status?: number } };
  };
  return !/^(5|429|INTERNAL)/.test(String(exception?.response?.status ?? getErrorCode(error)));
}
