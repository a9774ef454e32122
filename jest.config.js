// Far from UTC, so that a day mistaken for an instant shows.
process.env.TZ = 'America/Los_Angeles';

const shared = {
  resolver: 'react-native-worklets/jest/resolver.js',
  // `printed.ts` comes first: it watches what tests print, from before they begin until after they end.
  setupFilesAfterEnv: ['<rootDir>/src/testing/printed.ts', '<rootDir>/src/testing/setup.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|react-navigation|@react-navigation|react-redux|@reduxjs|immer|redux|reselect|typed-redux-saga|@redux-saga|@noble|hono|@hono))',
  ],
};

/** Tests run as on Android; those named *.ios.test run as on iOS. */
module.exports = {
  // The first test of a file also loads the screen, on a machine that may be busy.
  testTimeout: 60_000,
  projects: [
    {
      ...shared,
      displayName: 'android',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/{src,services}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['\\.ios\\.test\\.'],
    },
    {
      ...shared,
      displayName: 'ios',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.ios.test.{ts,tsx}'],
    },
  ],
};
