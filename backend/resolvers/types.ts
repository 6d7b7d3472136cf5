import type { GraphQLResolveInfo } from 'graphql';
import type { SchemaTypes } from '../generated/schema.ts';
import type { GraphQLContext } from '../context.ts';

type Fields<Type extends keyof SchemaTypes> = Omit<SchemaTypes[Type]['answers'], '__typename'>;
type Taken<Type extends keyof SchemaTypes, Field> = Field extends keyof SchemaTypes[Type]['takes']
  ? SchemaTypes[Type]['takes'][Field]
  : object;

// Written as a method, so that a resolver may ask for a parent with more than the schema tells.
type Resolver<Parent, Arguments, Answer> = {
  resolve(parent: Parent, given: Arguments, context: GraphQLContext, info: GraphQLResolveInfo): Answer | Promise<Answer>;
}['resolve'];

type Subscriber<Field extends keyof Fields<'Subscription'>> = {
  subscribe: Resolver<unknown, Taken<'Subscription', Field>, AsyncIterable<Pick<Fields<'Subscription'>, Field>>>;
};

/** What a module of resolvers may hold; a field without a resolver is read from its parent. */
export type Resolvers = {
  [Type in Exclude<keyof SchemaTypes, 'Subscription'>]?: {
    [Field in keyof Fields<Type>]?: Resolver<SchemaTypes[Type]['answers'], Taken<Type, Field>, Fields<Type>[Field]>;
  };
} & { Subscription?: { [Field in keyof Fields<'Subscription'>]?: Subscriber<Field> } };
