const { resolve } = require('node:path');
const { moduleNameMapper } = require('../../jest.config');

const project = (platform) => ({
  preset: `jest-expo/${platform}`,
  // There are no snapshots, and Jest compiles the preset's resolver for both projects at once, which fails.
  snapshotResolver: undefined,
  displayName: platform,
  rootDir: resolve(__dirname, '../..'),
  id: `vorlan-${platform}`,
  transform: {
    '\\.[jt]sx?$': ['<rootDir>/testing/transformer.js', { platform }],
  },
  // An index of `src/` lists files that must not run before the features are registered.
  runtime: '<rootDir>/testing/runtime.js',
  moduleNameMapper,
  testMatch: [
    '<rootDir>/testing/phones/*.phone.tsx',
    `<rootDir>/testing/phones/*.phone.${platform}.tsx`,
  ],
  testEnvironment: '<rootDir>/testing/phones/environment.js',
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/testing/phones/nativeModules.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/testing/missingTexts.js', '<rootDir>/testing/warnings.js'],
  transformIgnorePatterns: ['/node_modules/(react|react-test-renderer|scheduler|rxjs|@babel)/'],
});

// The limit is for a hang: on a cold cache, the test compiles the whole app as it starts it.
module.exports = { projects: ['ios', 'android'].map(project), testTimeout: 480_000 };
