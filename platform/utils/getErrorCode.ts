import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors';

const toText = (code: unknown): string | undefined => (code === undefined || code === null ? undefined : String(code));

/** There is nothing to show, and nothing is wrong with the app. */
export class NoDataError extends Error {}

/** The backend has answered, with nothing. */
export class NotFoundError extends NoDataError {
  readonly code = '404';
}

/** What the backend's refusal calls itself, or the status of an answer that is none */
export function getErrorCode(error: unknown): string | undefined {
  if (error instanceof NotFoundError) return error.code;
  if (CombinedGraphQLErrors.is(error)) return toText(error.errors[0]?.extensions?.code);
  if (ServerError.is(error) || ServerParseError.is(error)) return toText(error.response.status);
  return undefined;
}
