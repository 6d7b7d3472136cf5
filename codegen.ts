import type { CodegenConfig } from '@graphql-codegen/cli';

// In answers, `null` means that there is none, and a part that failed is `undefined`.
const maybeValue = 'T | null | undefined';

const config: CodegenConfig = {
  schema: [process.env.SCHEMA ?? 'backend/schema/*.graphql', 'platform/api/keep.graphql'],
  documents: 'platform/api/operations/**/*.graphql',
  generates: {
    'platform/api/generated/schema.ts': { plugins: ['typescript'], config: { enumsAsConst: true, maybeValue } },
    'platform/api/generated/operations.ts': {
      plugins: ['typescript-operations', './scripts/codegen/operations.ts'],
      config: { importSchemaTypesFrom: 'platform/api/generated/schema.ts', useTypeImports: true, maybeValue },
    },
    'platform/api/generated/cache.ts': { plugins: ['./scripts/codegen/cache.ts'] },
    'backend/generated/schema.ts': { plugins: ['./scripts/codegen/resolvers.ts'] },
  },
};

export default config;
