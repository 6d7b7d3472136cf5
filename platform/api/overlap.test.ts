import { readdirSync, readFileSync } from 'node:fs';
import { isEqual } from 'es-toolkit/predicate';
import {
  buildSchema,
  type DocumentNode,
  type GraphQLObjectType,
  type GraphQLOutputType,
  isListType,
  isNonNullType,
  isObjectType,
  isUnionType,
  Kind,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql';
import { createTestClient } from '@/testing/client';
import { recall } from './client/PersistedCache';
import { keptQueries } from './generated/cache';
import * as operations from './operations';

const folder = 'backend/schema';
const schema = buildSchema(
  readdirSync(folder)
    .map((name) => readFileSync(`${folder}/${name}`, 'utf8'))
    .join('\n'),
);

const definitionOf = ({ definitions }: DocumentNode) => definitions[0] as OperationDefinitionNode;
const nameOf = (document: DocumentNode) => definitionOf(document).name!.value;
const queries = Object.values(operations as object).filter(
  (value): value is DocumentNode => value.kind === Kind.DOCUMENT && definitionOf(value).operation === 'query',
);

/** An answer of a world that has one thing of each type, or what is left of it where all but the things themselves has failed */
function answer(document: DocumentNode, hasFailed = false) {
  const read = (type: GraphQLOutputType, selection: SelectionSetNode | undefined, value: string): unknown => {
    if (isNonNullType(type)) return read(type.ofType, selection, value);
    if (isListType(type)) return hasFailed && !selection ? undefined : [read(type.ofType, selection, value)];
    if (isUnionType(type)) return read(type.getTypes()[0]!, selection, value);
    return isObjectType(type) ? readAll(type, selection!) : hasFailed && value !== 'id' ? undefined : value;
  };
  const readAll = (type: GraphQLObjectType, { selections }: SelectionSetNode): Record<string, unknown> =>
    Object.assign(
      { __typename: type.name },
      ...selections.map((part) => {
        if (part.kind === Kind.INLINE_FRAGMENT) return readAll(type, part.selectionSet);
        const { value: name } = part.name;
        const fragment = document.definitions.find((other) => other.kind === Kind.FRAGMENT_DEFINITION && other.name.value === name);
        if (part.kind === Kind.FRAGMENT_SPREAD) return readAll(type, (fragment as OperationDefinitionNode).selectionSet);
        const field = type.getFields()[name];
        return field && { [(part.alias ?? part.name).value]: read(field.type, part.selectionSet, name) };
      }),
    );
  return readAll(schema.getQueryType()!, definitionOf(document).selectionSet);
}

test('no query makes the device forget a part of what it keeps, whatever fails of its answer', async () => {
  // The client reports whatever an answer lacks.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { client } = await createTestClient({});
  const names = queries.flatMap((query) => definitionOf(query).variableDefinitions ?? []).map(({ variable }) => variable.name.value);
  const variables = Object.fromEntries(names.map((name) => [name, true]));
  const write = (query: DocumentNode, hasFailed?: boolean) => client.writeQuery({ query, variables, data: answer(query, hasFailed) });
  const read = (query: DocumentNode) => recall(client.cache, { query, variables });
  const lost: string[] = [];
  for (const kept of queries.filter((query) => keptQueries[nameOf(query)] !== undefined)) {
    write(kept);
    const whole = read(kept);
    for (const other of queries.filter((query) => query !== kept)) {
      write(other, true);
      if (isEqual(read(kept), whole)) continue;
      lost.push(`${nameOf(kept)} after ${nameOf(other)}`);
      write(kept);
    }
  }
  expect(lost).toEqual([]);
});
