import type { FullResult, Reporter, Suite, TestCase } from '@playwright/test/reporter';
import KeepResults from './keepResults';

const nameOf = (test: TestCase) => {
  const [, , file, ...titles] = test.titlePath();
  return [`e2e/${file}`, ...titles].join(' › ');
};

/** Ends `npm test` with the tests of all kinds that needed their second try, and the count. */
export default class ClosingList implements Reporter {
  private tests: TestCase[] = [];

  onBegin(_: unknown, suite: Suite) {
    this.tests = suite.allTests();
  }

  onEnd({ status }: FullResult) {
    const withOutcome = (outcome: ReturnType<TestCase['outcome']>) =>
      this.tests.filter((test) => test.outcome() === outcome);
    const flaky = withOutcome('flaky').map(nameOf);
    const runs = [
      ...KeepResults.readAll(),
      {
        passed: withOutcome('expected').length + flaky.length,
        failed: withOutcome('unexpected').length,
        secondTries: flaky,
      },
    ];
    const secondTries = runs.flatMap((run) => run.secondTries);
    const count = (kind: 'passed' | 'failed') => runs.reduce((total, run) => total + run[kind], 0);
    // The browser or the bundle may have failed, and no test.
    const failed = count('failed') || Number(status !== 'passed');

    if (secondTries.length > 0) {
      const lines = ['Passed only at the second try, and has a cause to mend:', ...secondTries];
      process.stdout.write(`\n${lines.join('\n  ')}\n`);
    }
    process.stdout.write(`\n${count('passed')} passed, ${failed} failed\n`);
  }
}
