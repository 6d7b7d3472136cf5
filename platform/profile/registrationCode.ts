import type { ApolloClient } from '@apollo/client';
import { RegistrationCodeRoleDocument } from '@/platform/api/generated/operations';
import type { Maybe } from '@/platform/api/generated/schema';
import { isRefusal } from '@/platform/auth/isRefusal';

const LENGTH = { min: 6, max: 8 };
export const isCodeLong = (code: string): boolean => code.length >= LENGTH.min && code.length <= LENGTH.max;

/** What the backend says of a code, and what a good one decides for its owner */
export type CodeAnswer = { verdict: 'valid'; role: Maybe<string>; brands: string[] } | { verdict: 'invalid' | 'unanswered' };

async function ask(client: ApolloClient, code: string): Promise<CodeAnswer> {
  console.debug('Load code');
  try {
    const { data } = await client.query({ query: RegistrationCodeRoleDocument, variables: { code }, fetchPolicy: 'network-only' });
    const found = data?.registrationCode;
    if (!found) return { verdict: 'invalid' };
    return { verdict: 'valid', role: found.role, brands: found.brand?.map(({ id }) => id) ?? [] };
  } catch (error) {
    return { verdict: isRefusal(error) ? 'invalid' : 'unanswered' };
  }
}

export type CodeCheck = (code: string, isSent?: boolean) => Promise<CodeAnswer>;

/** A check that remembers what the backend said of the last code. Where it said nothing, it is asked again once the form is sent. */
export function createCodeCheck(client: ApolloClient): CodeCheck {
  let last: { code: string; answer: Promise<CodeAnswer> } | undefined;
  return async (code, isSent) => {
    const isLost = isSent && (await last?.answer)?.verdict === 'unanswered';
    if (last?.code !== code || isLost) last = { code, answer: ask(client, code) };
    return last.answer;
  };
}
