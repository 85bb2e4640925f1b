const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/sandbox/**/*.test.ts'],
  // On a first run the packages are translated while a test waits for them.
  testTimeout: 20_000,
  setupFiles: ['<rootDir>/jest.setup.js'],
  // Animations run without a phone's own half.
  resolver: 'react-native-reanimated/jest/resolver',
  // What a finished file has left running may end in peace.
  testEnvironmentOptions: { globalsCleanup: 'off' },
  // These packages come in a form that Jest has to translate first.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@shopify/flash-list/|immer/|react-redux/|'),
  ),
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#assets/(.*)$': '<rootDir>/assets/$1',
  },
};
