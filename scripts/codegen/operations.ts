import type { PluginFunction } from '@graphql-codegen/plugin-helpers';
import {
  Kind,
  print,
  stripIgnoredCharacters,
  visit,
  type DefinitionNode,
  type FragmentDefinitionNode,
  type OperationDefinitionNode,
} from 'graphql';

const capitalised = (name: string) => name[0]!.toUpperCase() + name.slice(1);

/** Writes a document for each fragment and operation, and the functions that run the operations. */
export const plugin: PluginFunction = (_schema, files) => {
  const definitions = files.flatMap(({ document }) => document?.definitions ?? []);
  const fragments = definitions.filter((definition) => definition.kind === Kind.FRAGMENT_DEFINITION);
  const operations = definitions.filter((definition) => definition.kind === Kind.OPERATION_DEFINITION);
  const lines = [...inOrderOfUse(fragments).map(writeFragment), ...operations.flatMap(writeOperation)];
  return {
    prepend: [
      "import { lazyDocument } from '../lazyDocument';",
      `import { ${['lazyQueryFunction', 'mutationFunction', 'queryFunction', 'subscriptionFunction', 'suspenseQueryFunction'].join(', ')} } from '../operationFunctions';`,
    ],
    content: lines.join('\n'),
  };
};

function writeFragment(fragment: FragmentDefinitionNode) {
  const name = fragment.name.value;
  return `export const ${name}FragmentDoc = ${writeDocument(fragment, `${name}Fragment`)};`;
}

function writeOperation(operation: OperationDefinitionNode) {
  const name = capitalised(operation.name!.value);
  const kind = capitalised(operation.operation);
  const run = (factory: string, suffix: string) => `export const use${name}${suffix} = ${factory}(${name}Document);`;
  return [
    `export const ${name}Document = ${writeDocument(operation, `${name}${kind}, ${name}${kind}Variables`)};`,
    run(`${operation.operation}Function`, kind),
    ...(kind === 'Query' ? [run('lazyQueryFunction', 'LazyQuery'), run('suspenseQueryFunction', 'SuspenseQuery')] : []),
  ];
}

function writeDocument(definition: DefinitionNode, types: string) {
  // What stands beside an operation's name is for the cache alone.
  const text = JSON.stringify(stripIgnoredCharacters(print({ ...definition, directives: [] } as DefinitionNode)));
  const fragments = spreads(definition).map((name) => `${name}FragmentDoc`);
  return `lazyDocument<${types}>(${[text, ...(fragments.length > 0 ? [`[${fragments.join(', ')}]`] : [])].join(', ')})`;
}

function spreads(definition: DefinitionNode) {
  const names = new Set<string>();
  visit(definition, { FragmentSpread: ({ name }) => void names.add(name.value) });
  return [...names];
}

/** A constant can only be named after its line. */
function inOrderOfUse(fragments: FragmentDefinitionNode[]) {
  const byName = new Map(fragments.map((fragment) => [fragment.name.value, fragment]));
  const ordered = new Set<FragmentDefinitionNode>();
  const add = (fragment: FragmentDefinitionNode) => {
    for (const name of spreads(fragment)) add(byName.get(name)!);
    ordered.add(fragment);
  };
  fragments.forEach(add);
  return [...ordered];
}
