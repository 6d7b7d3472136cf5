import { ApolloLink, type OperationVariables } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import type { ReactNode } from 'react';
import { delay, of, Subject } from 'rxjs';
import { createClient } from '@/platform/api/client/createClient';
import { keepLink } from '@/platform/api/links/keepLink';
import { SessionContextProvider } from '@/platform/storage/SessionContext';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { InternetContextProvider } from '@/platform/utils/InternetContext';

/** Data, beside which `errors` may name what of it failed */
type Answer = (variables: OperationVariables) => object | null;

/** The app's own client for somebody who is signed in, with the given answers in the place of a backend */
export async function createTestClient(answers: Record<string, Answer>) {
  sessionStorage.setItem('login', 'first');
  const client = await createClient({
    dev: false,
    version: '1.8.0',
    platform: 'multi',
    bffUri: 'http://backend.test/graphql',
    wsUrl: 'ws://backend.test/graphql',
    getAccessTokenHeader: async () => '',
    renewToken: async () => null,
    getLanguage: () => 'en',
    getEmail: () => undefined,
    getLogin: () => '',
    getOwner: () => undefined,
    getStoredOwner: async () => undefined,
    PersistentStorage: class {
      getItem = async () => undefined;
      setItem = () => undefined;
      removeItem = () => undefined;
    },
  });
  const sent: { name: string; variables: OperationVariables }[] = [];
  const messages = new Subject<ApolloLink.Result>();
  client.setLink(
    keepLink({ client, getOwner: () => undefined }).concat(
      new ApolloLink(({ operationName: name = '', variables, query }) => {
        sent.push({ name, variables });
        if (isSubscriptionOperation(query)) return messages;
        const answer = answers[name]?.(variables) ?? { errors: [{ message: `${name} is refused` }] };
        const { errors, ...data } = answer as Pick<ApolloLink.Result, 'errors'>;
        return of({ data: Object.keys(data).length > 0 ? data : null, errors }).pipe(delay(0));
      }),
    ),
  );
  const wrapper = ({ children }: { children: ReactNode }) => (
    <InternetContextProvider>
      <SessionContextProvider>
        <ApolloProvider client={client}>{children}</ApolloProvider>
      </SessionContextProvider>
    </InternetContextProvider>
  );
  return { client, sent, wrapper, emit: (data: Record<string, unknown>) => messages.next({ data }) };
}
