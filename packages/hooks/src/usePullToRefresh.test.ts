/*
 * Holds each read open by hand to check the spinner during a pull, while fetching pauses, and
 * after success or failure.
 */
import { act, renderHook } from '@testing-library/react';
import { usePullToRefresh } from './usePullToRefresh';

test('shows the spinner from the pull until the read ends, however it ends', async () => {
  const ends: ((error?: Error) => void)[] = [];
  const refetch = () =>
    new Promise<void>((resolve, reject) => {
      ends.push((error) => (error ? reject(error) : resolve()));
    });
  const { result, rerender } = renderHook((isFetching?: boolean) =>
    usePullToRefresh(refetch, isFetching),
  );
  expect(result.current.refreshing).toBe(false);

  for (const error of [undefined, new Error('offline')]) {
    let pull = Promise.resolve();
    act(() => {
      // The hook passes a failed read on to its caller, so the rejection is caught here.
      pull = result.current.onRefresh().catch(() => undefined);
    });
    expect(result.current.refreshing).toBe(true);
    rerender(false);
    expect(result.current.refreshing).toBe(false);
    rerender(true);
    // Waits for the pull itself, so that the state set at its end is applied before the check.
    await act(async () => {
      ends.at(-1)?.(error);
      await pull;
    });
    expect(result.current.refreshing).toBe(false);
  }
});
