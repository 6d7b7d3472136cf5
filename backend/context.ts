import type { UserBff } from '../platform/api/generated/schema.ts';
import type { State } from './state.ts';

export type GraphQLContext = {
  state: State;
  request: Request;
  /** Who asks, where that is known. */
  user?: UserBff;
};
