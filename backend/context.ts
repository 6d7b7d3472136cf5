import type { UserBff } from '../platform/api/generated/schema.ts';
import type { State } from './state.ts';

export type GraphQLContext = {
  state: State;
  /** Who asks, where a valid token came with the request, and the authorization text that it came in. */
  user?: UserBff;
  authorization?: string | null;
};

export function contextFor(state: State, authorization: string | null | undefined): GraphQLContext {
  const id = state.people.sessions.holder(authorization);
  return { state, authorization, user: state.people.accounts.find(({ user }) => user.id === id)?.user };
}
