import { createHash } from 'node:crypto';
import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import { getNullableType, isObjectType, isUnionType, Kind, print } from 'graphql';

/** What the client's cache must know of the schema, and which answers it keeps. */
export const plugin: PluginFunction = (schema, files) => {
  const unions = Object.values(schema.getTypeMap()).filter(isUnionType);
  const possibleTypes = Object.fromEntries(unions.map((union) => [union.name, union.getTypes().map(({ name }) => name)]));
  const fields = Object.values(schema.getQueryType()!.getFields());
  const objectQueries = fields.flatMap(({ name, type }) => (isObjectType(getNullableType(type)) ? [name] : []));

  const roots = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
  const objects = Object.values(schema.getTypeMap()).filter(isObjectType);
  const partTypes = objects.filter((type) => !roots.includes(type) && !type.name.startsWith('__') && !type.getFields().id);

  const keptQueries: Record<string, boolean> = {};
  const unkeptFields = new Set(fields.map(({ name }) => name));
  for (const definition of files.flatMap(({ document }) => document?.definitions ?? [])) {
    const keep = definition.kind === Kind.OPERATION_DEFINITION && definition.directives?.find(({ name }) => name.value === 'keep');
    if (!keep) continue;
    keptQueries[definition.name!.value] = keep.arguments?.some(({ value }) => value.kind === Kind.BOOLEAN && value.value) ?? false;
    for (const field of definition.selectionSet.selections) if (field.kind === Kind.FIELD) unkeptFields.delete(field.name.value);
  }
  const operations = files.map(({ document }) => (document ? print(document) : '')).sort();
  return [
    `export const possibleTypes = ${JSON.stringify(possibleTypes)};`,
    '/** The queries that answer with one object. */',
    `export const objectQueries = ${JSON.stringify(objectQueries)};`,
    '/** What has no id belongs to whatever holds it. */',
    `export const partTypes = ${JSON.stringify(partTypes.map(({ name }) => name))};`,
    '/** The queries whose answers the device keeps, and whether these go last. */',
    `export const keptQueries: Partial<Record<string, boolean>> = ${JSON.stringify(keptQueries)};`,
    '/** What none of them asks for. */',
    `export const unkeptFields = ${JSON.stringify([...unkeptFields])};`,
    '/** Changes with whatever the app asks for. */',
    `export const operationsHash = '${createHash('sha256').update(operations.join('\n')).digest('hex').slice(0, 16)}';`,
  ].join('\n');
};
