import type { IResolvers } from '@graphql-tools/utils';

/** One module per subject; createSchema merges them. */
export const resolvers: IResolvers[] = [];
