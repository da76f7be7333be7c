process.env.TZ = 'America/New_York'; // where a day that is taken for midnight in Greenwich slips by one
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1'; // leaves Node's own fetch in place: tests talk to real servers

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  resolver: '<rootDir>/jest.resolver.js',
  testMatch: ['<rootDir>/{src,ov-mobile-shared,sandbox}/**/*.test.{ts,tsx}'],
  testTimeout: 60_000, // some speak to real servers, and the machine may have other things to do
  reporters: ['<rootDir>/jest.reporter.js', 'summary'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  // The preset's own list, and the packages that hand React Native an untranslated ES module.
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|standard-navigation|native-base|react-redux|@reduxjs/toolkit|immer|redux|reselect|redux-thunk|nitro-core))',
  ],
};
