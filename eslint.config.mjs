/*
 * Sets the lint rules as one ordered list: shared presets first, then blocks that change rules for
 * the files they match. TypeScript files are parsed with their project's types, because finding a
 * floating promise takes the type of each expression. Import and style limits then hold for single
 * folders.
 */
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/**
 * Where blocks match the same file, the later one wins. The last block therefore has to follow the
 * TypeScript one, or floating promises would be errors in backend, e2e, scripts and bench too.
 */
export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', 'screenshots', '**/generated/**', '**/*.cjs', '*.js'] },
  ...tseslint.configs.recommended,
  { ...reactHooks.configs.flat.recommended, files: ['app/**', 'platform/**'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-require-imports': 'off',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { disallowTypeAnnotations: false }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
    },
  },
  {
    files: ['{app,platform,testing}/**'],
    rules: {
      'no-restricted-imports': ['error', { patterns: [{ group: ['../*'], message: "Import from other folders with '@/'." }] }],
    },
  },
  {
    files: ['{app,platform}/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: "ObjectExpression:has(> SpreadElement[argument.property.name='absoluteFill']) > Property[value.value='100%']",
          message: "Phones would leave out the parent's padding: the edges alone fill it, and commonStyles.groundPicture a picture.",
        },
      ],
    },
  },
  { files: ['**/*.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { files: ['{backend,e2e,scripts,bench}/**'], rules: { '@typescript-eslint/no-floating-promises': 'off' } },
);
