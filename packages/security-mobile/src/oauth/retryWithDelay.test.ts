/** @jest-environment node */
import { retryWithDelay } from './retryWithDelay';

// Fake timers move Date.now() too, so the waits can be measured without spending them.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// "throw done" waits once, between its two attempts; three throws wait twice, as nothing follows
// the last.
test.each([
  ['throw done', 'done', 1000],
  ['again again again', 'again', 0],
  ['throw throw throw', 'failure 3', 2000],
  ['again again throw', 'failure 3', 0],
])('attempts that go "%s" give "%s" after %d ms', async (script, expected, waitedMs) => {
  const steps = script.split(' ');
  let attempts = 0;
  const startedAt = Date.now();
  const outcome = retryWithDelay({
    async action() {
      const step = steps[attempts++];
      if (step === 'throw') throw new Error(`failure ${attempts}`);
      return step;
    },
    shouldRetry: (result) => result === 'again',
  }).catch((error) => error.message);
  // Must come before the outcome is awaited: a pending delay ends only when the timers are run.
  await jest.runAllTimersAsync();
  expect([await outcome, attempts]).toEqual([expected, steps.length]);
  expect(Date.now() - startedAt).toBe(waitedMs);
});
