/*
 * Runs the hook on fake timers to check that rows come to rest together, and that each arrival
 * starts the wait again for them all.
 */
import { act, renderHook } from '@testing-library/react';
import { REST_MS, useIsAtRest } from './useIsAtRest';

describe('rows that ask for more once their list is at rest', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const pass = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  const showRow = (asset: string) => renderHook(useIsAtRest, { initialProps: asset });

  test('those of a screen that opens are at rest together, a moment later', () => {
    const rows = ['BTC', 'ETH'].map(showRow);
    pass(REST_MS);
    expect(rows.map(({ result }) => result.current)).toEqual([true, true]);
  });

  test('no row is while others arrive, whether new or used again for another asset', () => {
    const first = showRow('BTC');
    const asked = new Set<boolean>();
    // Each step stops one millisecond short of the rest time, so two steps last far longer than it
    // without a gap that is long enough.
    for (const asset of ['ETH', 'SOL', 'ADA', 'DOT']) {
      pass(REST_MS - 1);
      const other = showRow(asset);
      pass(REST_MS - 1);
      // A changed key counts as an arrival, just as a new row does.
      first.rerender(`${asset}x`);
      asked.add(first.result.current).add(other.result.current);
      other.unmount();
    }
    expect([...asked]).toEqual([false]);
    pass(REST_MS);
    expect(first.result.current).toBe(true);
    first.unmount();
    expect(jest.getTimerCount()).toBe(0);
  });
});
