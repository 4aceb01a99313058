// All unit tests but those that `jest.whole.js` has.
const { resolve } = require('node:path');
const unitTests = require('../jest.config');

module.exports = {
  ...unitTests,
  rootDir: resolve(__dirname, '..'),
  testPathIgnorePatterns: [...unitTests.testPathIgnorePatterns, '<rootDir>/testing/money/'],
  setupFilesAfterEnv: [...unitTests.setupFilesAfterEnv, '<rootDir>/testing/secondTry.js'],
  reporters: ['default', ['<rootDir>/testing/keepResults.js', { run: 'parts' }]],
  // Whoever hands them out has next to nothing to do.
  maxWorkers: '100%',
};
