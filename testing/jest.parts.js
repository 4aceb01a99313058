// The tests that lie beside what they test: all but those of the app as a whole.
const { resolve } = require('node:path');
const unitTests = require('../jest.config');

module.exports = {
  ...unitTests,
  rootDir: resolve(__dirname, '..'),
  testPathIgnorePatterns: [...unitTests.testPathIgnorePatterns, '<rootDir>/testing/'],
  // Whoever hands them out has next to nothing to do.
  maxWorkers: '100%',
};
