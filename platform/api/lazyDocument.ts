import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { Kind, parse } from 'graphql';

/**
 * A document that is parsed when it is first used: the app has hundreds, and a start needs few.
 * Fragments are parsed once and shared by every document that reaches them.
 */
export function lazyDocument<Data, Variables extends OperationVariables = OperationVariables>(
  text: string,
  fragments: DocumentNode[] = [],
): TypedDocumentNode<Data, Variables> {
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      const own = parse(text, { noLocation: true }).definitions;
      const value = [...new Set([...own, ...fragments.flatMap(({ definitions }) => definitions)])];
      Object.defineProperty(this, 'definitions', { value, enumerable: true, writable: true });
      return value;
    },
  };
}
