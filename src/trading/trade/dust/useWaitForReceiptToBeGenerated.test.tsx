/*
 * Runs the wait on fake timers with a mocked history, and counts how often each callback is
 * called.
 */
import { useGetPortfolioTransactionsV2 } from '@frontend/zweb-internal-handlers';
import { act, renderHook } from '@testing-library/react';
import { useWaitForReceiptToBeGenerated } from './useWaitForReceiptToBeGenerated';

// The mock returns the boolean as data, so the hook's own select isn't run here.
jest.mock('@frontend/zweb-internal-handlers', () => ({ useGetPortfolioTransactionsV2: jest.fn() }));
jest.useFakeTimers();

const history = (hasSweep: boolean) =>
  jest.mocked(useGetPortfolioTransactionsV2).mockReturnValue({ data: hasSweep } as never);

// The last column counts successes, then timeouts.
test.each([
  ['found in time', true, true, [1, 0]],
  ['never found', true, false, [0, 1]],
  ['not waited for', false, true, [0, 0]],
])('a receipt that is %s ends the wait in one way at most', (_name, enabled, arrives, calls) => {
  const [onSuccess, onTimeout] = [jest.fn(), jest.fn()];
  history(false);
  const { rerender } = renderHook(() =>
    useWaitForReceiptToBeGenerated({ enabled, timeoutMs: 5000, onSuccess, onTimeout }),
  );
  act(() => jest.advanceTimersByTime(3000));
  history(arrives);
  rerender();
  // 3000 and 2000 ms make up the full 5000, so a timer that is still set fires now.
  act(() => jest.advanceTimersByTime(2000));
  expect([onSuccess.mock.calls.length, onTimeout.mock.calls.length]).toEqual(calls);
});
