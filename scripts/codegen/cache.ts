import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { getNullableType, isObjectType, isUnionType } from 'graphql';

/** What the client's cache must know of the schema. */
export const plugin: PluginFunction = (schema) => {
  const unions = Object.values(schema.getTypeMap()).filter(isUnionType);
  const possibleTypes = Object.fromEntries(unions.map((union) => [union.name, union.getTypes().map(({ name }) => name)]));
  const fields = Object.values(schema.getQueryType()!.getFields()).filter(({ type }) => isObjectType(getNullableType(type)));
  return [
    `export const possibleTypes = ${JSON.stringify(possibleTypes)};`,
    '/** The queries that answer with one object. */',
    `export const objectQueries = ${JSON.stringify(fields.map(({ name }) => name))};`,
  ].join('\n');
};
