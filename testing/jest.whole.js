// The tests that walk through the whole app: as both phones, and all that moves money. They take nearly
// as long as the browser's, beside which they run.
const { resolve } = require('node:path');
const { testTimeout: _, workerIdleMemoryLimit, ...unitTests } = require('../jest.config');
const phones = require('./phones/jest.config');

const rootDir = resolve(__dirname, '..');
const projects = [
  { ...unitTests, rootDir, roots: ['<rootDir>/testing/money'] },
  ...phones.projects,
];

module.exports = {
  ...phones,
  rootDir,
  workerIdleMemoryLimit,
  projects: projects.map((project) => ({
    ...project,
    setupFilesAfterEnv: [...project.setupFilesAfterEnv, '<rootDir>/testing/secondTry.js'],
  })),
  reporters: ['default', ['<rootDir>/testing/keepResults.js', { run: 'whole' }]],
};
