/*
 * Builds the GraphQL schema from the files of a folder and the resolvers, with the sign-in check
 * as the outermost layer.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { createSchema } from 'graphql-yoga';
import type { GraphQLContext } from './context.ts';
import { requireSignIn } from './resolvers/authorization.ts';
import { resolvers } from './resolvers/index.ts';
import { inOwnLanguage } from './resolvers/language.ts';

/**
 * Without the slash at the end, names would resolve beside the folder instead of inside it.
 */
const folder = new URL('./schema/', import.meta.url);
const typeDefs = readdirSync(folder).map((name) => readFileSync(new URL(name, folder), 'utf8'));

export const schema = requireSignIn(inOwnLanguage(createSchema<GraphQLContext>({ typeDefs, resolvers })));
