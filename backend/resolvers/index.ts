import type { Resolvers } from './types.ts';

/** One module per subject; createSchema merges them. */
export const resolvers: Resolvers[] = [];
