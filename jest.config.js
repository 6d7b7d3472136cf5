// A zone whose clocks change, so that dates are tested on both sides of a change wherever the tests run.
process.env.TZ = 'Europe/Berlin';

const { transformIgnorePatterns } = require('jest-expo/jest-preset');

const shared = {
  // These come only as modules, which jest doesn't run as they are.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', '(?!(intl-messageformat|@formatjs|')),
};

module.exports = {
  testTimeout: 60_000,
  projects: [
    {
      ...shared,
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/testing/environment.js',
      testMatch: ['<rootDir>/{app,platform}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', '\\.phone\\.test\\.'],
      setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
      // The builds do the same: the drawing library still asks for the name that the framework has dropped.
      moduleNameMapper: { '^@react-native/assets-registry/registry$': 'react-native-web/asset-registry' },
    },
    {
      ...shared,
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/{app,platform}/**/*.phone.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/testing/phone.ts'],
      // The preset brings it along.
      moduleNameMapper: {
        '^test-renderer$': require.resolve('test-renderer', { paths: [require.resolve('jest-expo/package.json')] }),
      },
    },
  ],
};
