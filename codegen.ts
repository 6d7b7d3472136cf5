import type { CodegenConfig } from '@graphql-codegen/cli';

const config: CodegenConfig = {
  schema: ['backend/schema/*.graphql', 'platform/api/keep.graphql'],
  documents: 'platform/api/operations/**/*.graphql',
  generates: {
    'platform/api/generated/schema.ts': { plugins: ['typescript'], config: { enumsAsConst: true } },
    'platform/api/generated/operations.ts': {
      plugins: ['typescript-operations', './scripts/codegen/operations.ts'],
      config: { importSchemaTypesFrom: 'platform/api/generated/schema.ts', useTypeImports: true },
    },
    'platform/api/generated/cache.ts': { plugins: ['./scripts/codegen/cache.ts'] },
    'backend/generated/schema.ts': { plugins: ['./scripts/codegen/resolvers.ts'] },
  },
};

export default config;
