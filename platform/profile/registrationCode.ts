import type { ApolloClient } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { RegistrationCodeRoleDocument } from '@/platform/api/generated/operations';

type CodeAnswer = 'valid' | 'invalid' | 'unanswered';

async function ask(client: ApolloClient, code: string): Promise<CodeAnswer> {
  try {
    await client.query({ query: RegistrationCodeRoleDocument, variables: { code }, fetchPolicy: 'network-only' });
    return 'valid';
  } catch (error) {
    return CombinedGraphQLErrors.is(error) ? 'invalid' : 'unanswered';
  }
}

/** A check that remembers what the backend said of the last code, and asks again where it said nothing. */
export function createCodeCheck() {
  let last: { code: string; answer: Promise<CodeAnswer> } | undefined;
  return async (client: ApolloClient, code: string): Promise<CodeAnswer> => {
    if (last?.code !== code) last = { code, answer: ask(client, code) };
    const asked = last;
    const answer = await asked.answer;
    if (answer === 'unanswered' && last === asked) last = undefined;
    return answer;
  };
}
