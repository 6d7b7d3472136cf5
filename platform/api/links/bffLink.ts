import { ApolloLink, type ErrorLike, ServerError, ServerParseError } from '@apollo/client';
import { HttpLink } from '@apollo/client/link/http';
import { catchError, map, tap } from 'rxjs';
import { reportSilence } from '@/platform/device/connectivity';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

/** A firewall's page, a hotel's login, another shape: whatever it says, the backend was not reached. */
class StrangerError extends TypeError {}

function isFromBackend({ statusCode, bodyText }: ServerError | ServerParseError): boolean {
  // What stands in front of the backend refuses tokens and reports its failures without a body of ours.
  if (statusCode === 401 || statusCode >= 500) return true;
  try {
    const body = JSON.parse(bodyText) as { data?: unknown; errors?: unknown } | null;
    return Boolean(body?.data || body?.errors);
  } catch {
    return false;
  }
}

const tellStrangers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((error: ErrorLike) => {
      const isStranger = (ServerError.is(error) || ServerParseError.is(error)) && !isFromBackend(error);
      throw isStranger ? new StrangerError('The answer is not from the backend', { cause: error }) : error;
    }),
    map((result) => {
      // Some servers name their errors also where there are none.
      const errors = result.errors?.length ? result.errors : undefined;
      // Pages would wait for the rest of it.
      if (!result.data && !errors) throw new StrangerError('The answer is empty');
      return { ...result, errors };
    }),
    tap({ error: (error) => error instanceof StrangerError && reportSilence() }),
  ),
);

export const bffLink = ({ bffUri }: { bffUri: string }) =>
  tellStrangers.concat(
    new HttpLink({
      uri: bffUri,
      credentials: 'same-origin',
      headers: { 'Apollo-Require-Preflight': 'true' },
      fetch: fetchWhileConnected,
    }),
  );
