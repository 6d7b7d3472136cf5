module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,platform}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
};
