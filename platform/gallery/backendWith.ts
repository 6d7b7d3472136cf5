import { ApolloClient, ApolloLink, InMemoryCache, type OperationVariables } from '@apollo/client';
import { of } from 'rxjs';

type Answer = object | ((variables: OperationVariables) => object);

/** Answers each operation by its name. */
export const backendWith = (answers: Partial<Record<string, Answer>>): ApolloClient =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ operationName, variables }) => {
      const answer = answers[operationName ?? ''] ?? {};
      return of({ data: typeof answer === 'function' ? (answer(variables) as object) : answer });
    }),
  });
