// The tests of the app as a whole: those of this folder, as a browser and as both phones.
const { resolve } = require('node:path');
const { testTimeout: _, workerIdleMemoryLimit, ...unitTests } = require('../jest.config');
const phones = require('./phones/jest.config');

module.exports = {
  ...phones,
  workerIdleMemoryLimit,
  projects: [
    { ...unitTests, rootDir: resolve(__dirname, '..'), roots: ['<rootDir>/testing'] },
    ...phones.projects,
  ],
};
