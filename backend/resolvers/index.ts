/** One module per subject; createSchema merges them. */
export const resolvers = [{ Query: { version: () => '1' } }];
