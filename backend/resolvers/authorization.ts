/*
 * Puts a check for a signed-in user in front of the root fields of a schema, except for those
 * named in a fixed set. It changes the schema in place, so resolvers must be attached before it
 * runs; one set afterwards would replace the check.
 */
import { defaultFieldResolver, GraphQLError, type GraphQLSchema } from 'graphql';
import type { Mutation, Query } from '../../platform/api/generated/schema.ts';
import type { GraphQLContext } from '../context.ts';

/** What the app asks before anybody has signed in; everything else needs a valid token. */
const open = new Set<string>([
  ...(['userInfo', 'userVerification', 'validateResetLink', 'registrationCode', 'allowedRolesBff'] satisfies (keyof Query)[]),
  ...(['brandsBFF', 'countries', 'citiesBFF', 'retailers', 'doorsBFF', 'heroImages', 'footerBFF'] satisfies (keyof Query)[]),
  ...(['login', 'createNewUser', 'confirmUserEmail', 'resendUserEmail'] satisfies (keyof Mutation)[]),
  ...(['resendUserPasswordResetEmail', 'resetUserPassword'] satisfies (keyof Mutation)[]),
]);

export function requireSignIn(schema: GraphQLSchema) {
  for (const type of [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()]) {
    for (const field of Object.values(type?.getFields() ?? {})) {
      if (open.has(field.name)) continue;
      // A subscription is checked before its stream starts, other fields before they resolve. The
      // default resolver stands in so that fields without their own are checked too.
      const { resolve = defaultFieldResolver, subscribe } = field;
      if (subscribe) field.subscribe = (source, given, context, info) => subscribe(source, given, signedIn(context), info);
      else field.resolve = (source, given, context, info) => resolve(source, given, signedIn(context), info);
    }
  }
  return schema;
}

function signedIn(context: GraphQLContext) {
  if (context.user) return context;
  // Only the setting "status" adds an HTTP status to the error; the code "401" is there either
  // way.
  const http = context.state.settings.refusesBy === 'status' ? { status: 401 } : undefined;
  throw new GraphQLError('The token is missing, unknown or expired', { extensions: { code: '401', http } });
}
