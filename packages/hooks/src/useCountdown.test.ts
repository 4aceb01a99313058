/*
 * Runs the countdown on a faked clock from 1.5 s down to zero, then gives it a later end and one
 * that is no number.
 */
import { act, renderHook } from '@testing-library/react';
import { useCountdown } from '.';

test('counts down to the very end, stops there, and starts anew with a new end', () => {
  jest.useFakeTimers({ now: 0 });
  const { result, rerender } = renderHook(useCountdown, { initialProps: 1500 });
  expect(result.current.totalSeconds).toBe(2);
  act(() => jest.advanceTimersByTime(1499));
  expect(result.current.totalSeconds).toBe(1);
  act(() => jest.advanceTimersByTime(1));
  expect([result.current.totalSeconds, jest.getTimerCount()]).toEqual([0, 0]);
  rerender(1500 + 90_061_000);
  // 90,061 s is 86,400 + 3,600 + 60 + 1, so each unit shows one.
  expect(result.current).toMatchObject({ days: 1, hours: 1, minutes: 1, seconds: 1 });
  rerender(Number.NaN);
  expect(result.current.totalSeconds).toBe(0);
});
