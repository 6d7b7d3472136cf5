import type { CodegenConfig } from '@graphql-codegen/cli';

const config: CodegenConfig = {
  schema: 'backend/schema/*.graphql',
  generates: { 'platform/api/generated/schema.ts': { plugins: ['typescript'], config: { enumsAsConst: true } } },
};

export default config;
