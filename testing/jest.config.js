// The unit tests and the phones' in one go, so that no core is idle while the last long ones of either
// kind end.
const { resolve } = require('node:path');
const { testTimeout: _, workerIdleMemoryLimit, ...unitTests } = require('../jest.config');
const phones = require('./phones/jest.config');

module.exports = {
  ...phones,
  workerIdleMemoryLimit,
  // Whoever hands them out has next to nothing to do.
  maxWorkers: '100%',
  projects: [{ ...unitTests, rootDir: resolve(__dirname, '..') }, ...phones.projects],
};
