import type { ApolloClient } from '@apollo/client';
import { UserRankInfoDocument, type UserRankInfoQuery } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';

// By the tokens that it was asked with, so that a rank never reaches another session.
const requests = new WeakMap<object, Promise<UserRankInfoQuery | undefined>>();

/** Asks for the rank before the dashboard does, which opens only when it knows the user and the rank. */
export function requestRankEarly(client: ApolloClient): void {
  const tokens = sessionStorage.getItem('tokens');
  if (!tokens) return;
  const answer = client.query({ query: UserRankInfoDocument }).then(
    ({ data }) => data,
    () => undefined,
  );
  requests.set(tokens, answer);
}

/** Hands the answer out once: whoever asks again wants to know it anew. */
export function takeEarlyRank(): Promise<UserRankInfoQuery | undefined> | undefined {
  const tokens = sessionStorage.getItem('tokens');
  const answer = tokens ? requests.get(tokens) : undefined;
  if (tokens) requests.delete(tokens);
  return answer;
}
