import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { getErrorCode } from '@/platform/utils/getErrorCode';

/** Whether the backend turned down what it was given. A fault of its own says nothing about a password or a link. */
export const isRefusal = (error: unknown): boolean =>
  (CombinedGraphQLErrors.is(error) || ServerError.is(error)) && !/^(5|429|INTERNAL)/.test(getErrorCode(error) ?? '');
