/**
 * Writes the counts of a test run, and the tests that passed at a later try, to a JSON file named
 * after the run; `readAll` gives the files of all runs back.
 */
const { mkdirSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join, relative, resolve } = require('node:path');

const root = resolve(__dirname, '..');
const FOLDER = join(root, 'dist/unit-tests');

/** Jest's reporter that keeps what `npm test` tells at its end, after the browser tests. */
module.exports = class KeepResults {
  /**
   * Throws if the folder isn't there: `onRunComplete` makes it.
   */
  static readAll = () =>
    readdirSync(FOLDER).map((file) => JSON.parse(readFileSync(join(FOLDER, file), 'utf8')));

  constructor(_, { run }) {
    this.run = run;
  }

  onRunComplete(_, { numPassedTests, numFailedTests, numRuntimeErrorTestSuites, testResults }) {
    // Passed after more than one invocation means that an earlier try failed.
    const secondTries = testResults.flatMap(({ displayName, testFilePath, testResults: tests }) =>
      tests
        .filter(({ status, invocations }) => status === 'passed' && invocations > 1)
        .map(({ fullName }) => `${displayName.name} ${relative(root, testFilePath)} › ${fullName}`),
    );
    // A suite that broke before its tests ran has no failed tests to count: 2 failed tests and 1
    // such suite make 3.
    const failed = numFailedTests + numRuntimeErrorTestSuites;
    mkdirSync(FOLDER, { recursive: true });
    writeFileSync(
      join(FOLDER, `${this.run}.json`),
      JSON.stringify({ passed: numPassedTests, failed, secondTries }),
    );
  }
};
