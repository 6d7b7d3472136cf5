import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import type { ClientOptions } from '@/platform/api/client/options';

/** Tells what the backend itself has answered. What the device knows is no news. */
export const tellLink = ({ onAnswer }: Pick<ClientOptions, 'onAnswer'>) =>
  new ApolloLink((operation, forward) => {
    const askedAt = performance.now();
    return forward(operation).pipe(tap(({ data }) => onAnswer?.(data, askedAt)));
  });
