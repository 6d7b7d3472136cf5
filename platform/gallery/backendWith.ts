/*
 * Builds an Apollo client that replies from a table of sample answers, with no network. The link
 * looks an answer up by operation name, calls it with the variables if it is a function, and
 * passes it through complete. That walks the answer and the query side by side and puts null where
 * a requested field has no value, because the cache reports fields missing from a result.
 */
import { ApolloClient, ApolloLink, type DocumentNode, InMemoryCache, type OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { SelectionSetNode } from 'graphql';
import { of } from 'rxjs';

type Answer = object | ((variables: OperationVariables) => object);

/** Examples give only what they show: all else that was asked for is null. */
function complete(answer: object, query: DocumentNode): object {
  // Asked for `a b { c }`, the answer `{ a: 1 }` becomes `{ a: 1, b: null }`: a missing object
  // ends as null and is not opened further. Keys nobody asked for stay in.
  const fill = (value: unknown, selected?: SelectionSetNode): unknown => {
    // A list shares one selection set, so each item is filled by the same fields; an empty list
    // stays empty.
    if (Array.isArray(value)) return value.map((item) => fill(item, selected));
    if (!selected || typeof value !== 'object' || value === null) return value ?? null;
    return selected.selections.reduce<Record<string, unknown>>(
      (filled, selection) => {
        if (selection.kind === 'Field') {
          const name = (selection.alias ?? selection.name).value;
          // A __typename is never made up as null; one that the sample gives is already in filled
          // and stays.
          return name === '__typename' ? filled : { ...filled, [name]: fill(filled[name], selection.selectionSet) };
        }
        // An inline fragment carries its selections itself, while a spread just names a definition
        // elsewhere in the same document.
        const fragment =
          selection.kind === 'InlineFragment'
            ? selection
            : query.definitions.find((part) => part.kind === 'FragmentDefinition' && part.name.value === selection.name.value);
        // Fragment fields go into the same object, not a nested one. The type condition is not
        // consulted, so fragments on several types each add their fields.
        return fill(filled, (fragment as { selectionSet?: SelectionSetNode }).selectionSet) as typeof filled;
      },
      value as Record<string, unknown>,
    );
  };
  return fill(answer, getMainDefinition(query).selectionSet) as object;
}

/** Answers each operation by its name. */
export const backendWith = (answers: Partial<Record<string, Answer>>): ApolloClient =>
  new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ operationName, variables, query }) => {
      // An operation without an entry gets an empty object, so its requested fields come back as
      // null.
      const answer = answers[operationName ?? ''] ?? {};
      return of({ data: complete(typeof answer === 'function' ? (answer(variables) as object) : answer, query) });
    }),
  });
