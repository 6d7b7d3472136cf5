import type { GraphQLContext } from '../context.ts';
import type { Account } from '../people/accounts.ts';

/** The account of whoever asks; only for fields that need a login. */
export const self = ({ state, user }: GraphQLContext): Account => state.people.accounts.find((account) => account.user === user)!;
