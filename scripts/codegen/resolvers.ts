import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { convertFactory } from '@graphql-codegen/visitor-plugin-common';
import { isIntrospectionType, isObjectType } from 'graphql';

const typeName = convertFactory({});

/** Says for each type of the schema what its fields take and answer, so that resolvers can be checked. */
export const plugin: PluginFunction = (schema) => {
  const types = Object.values(schema.getTypeMap()).filter((type) => !isIntrospectionType(type));
  const lines = types.filter(isObjectType).map((type) => {
    const fields = Object.values(type.getFields()).filter(({ args }) => args.length > 0);
    const taken = fields.map(({ name }) => `${name}: schema.${typeName(type.name)}${typeName(name)}Args`);
    return `  ${type.name}: { answers: schema.${typeName(type.name)}; takes: { ${taken.join('; ')} } };`;
  });
  return {
    prepend: ["import type * as schema from '../../platform/api/generated/schema.ts';"],
    content: ['export type SchemaTypes = {', ...lines, '};'].join('\n'),
  };
};
