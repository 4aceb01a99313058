/*
 * Checks on a faked clock that the hook flips exactly at its time, leaves no timer behind, and
 * goes back to false for a later time or none.
 */
import { act, fireEvent, renderHook } from '@testing-library/react';
import { useHasPassed } from '.';

const DAY_MS = 86_400_000;

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('a time passes at its moment, however far ahead, and a later one is ahead again', () => {
  const { result, rerender } = renderHook(useHasPassed, { initialProps: 30 * DAY_MS });
  // Thirty days exceed the hook's longest single wait of one day, so this runs through a chain of
  // timers.
  act(() => jest.advanceTimersByTime(30 * DAY_MS - 1));
  expect(result.current).toBe(false);
  act(() => jest.advanceTimersByTime(1));
  expect([result.current, jest.getTimerCount()]).toEqual([true, 0]);
  rerender(31 * DAY_MS);
  expect(result.current).toBe(false);
  rerender(Number.NaN);
  expect([result.current, jest.getTimerCount()]).toEqual([false, 0]);
});

test('what passes while the phone sleeps has passed on the return to the app', () => {
  const { result } = renderHook(useHasPassed, { initialProps: DAY_MS });
  // Moves the clock without firing timers, so only the event below can make the hook look again.
  jest.setSystemTime(DAY_MS);
  fireEvent(document, new Event('visibilitychange'));
  expect(result.current).toBe(true);
});
