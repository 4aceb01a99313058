// The tests that walk through the whole app: as both phones, and all that moves money. They take nearly
// as long as the browser's, beside which they run.
const { resolve } = require('node:path');
const { testTimeout: _, workerIdleMemoryLimit, ...unitTests } = require('../jest.config');
const phones = require('./phones/jest.config');

module.exports = {
  ...phones,
  workerIdleMemoryLimit,
  projects: [
    { ...unitTests, rootDir: resolve(__dirname, '..'), roots: ['<rootDir>/testing/money'] },
    ...phones.projects,
  ],
};
