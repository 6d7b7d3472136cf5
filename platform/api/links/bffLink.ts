import { ApolloLink } from '@apollo/client';
import { HttpLink } from '@apollo/client/link/http';
import { map } from 'rxjs';
import { fetchWhileConnected } from '@/platform/utils/fetchWhileConnected';

/** An answer with neither data nor errors is a failure: pages would wait for the rest of it. */
const refuseEmptiness = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      if (!result.data && !result.errors) throw new Error('The answer is empty');
      return result;
    }),
  ),
);

export const bffLink = ({ bffUri }: { bffUri: string }) =>
  refuseEmptiness.concat(
    new HttpLink({
      uri: bffUri,
      credentials: 'same-origin',
      headers: { 'Apollo-Require-Preflight': 'true' },
      fetch: fetchWhileConnected,
    }),
  );
