// A zone whose clocks change, so that dates are tested on both sides of a change wherever the tests run.
process.env.TZ = 'Europe/Berlin';

const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/testing/environment.js',
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{app,platform}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  // The builds do the same: the drawing library still asks for the name that the framework has dropped.
  moduleNameMapper: { '^@react-native/assets-registry/registry$': 'react-native-web/asset-registry' },
  // These come only as modules, which jest doesn't run as they are.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', '(?!(intl-messageformat|@formatjs|')),
};
