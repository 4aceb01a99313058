/*
 * Drives the countdown hook with fake timers and checks the published seconds as well as the
 * pending frames. A count of 0 timers proves that the loop has ended.
 */
import { act, renderHook } from '@testing-library/react';
import { useCountdownTimer } from './useCountdownTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function startHook() {
  const { result } = renderHook(() => useCountdownTimer());
  return {
    read: () => result.current.secondsRemaining,
    start: (seconds: number) => act(() => result.current.startTimer(seconds)),
    stop: () => act(() => result.current.stopTimer()),
    pass: (ms: number) => act(() => jest.advanceTimersByTime(ms)),
  };
}

// The first value is the raw start, read before any frame. After 100 ms, 2.5 has become 3, because
// about 2.4 seconds are left and rounded up; -1 ends at the first frame.
test.each([
  [3, [3, 3, 2, 1, 0]],
  [2.5, [2.5, 3, 2, 1, 0]],
  [-1, [-1, 0, 0, 0, 0]],
])('%d seconds run down as %j', (seconds, expected) => {
  const { read, start, pass } = startHook();
  start(seconds);
  const seen = [read()];
  for (const ms of [100, 1000, 1000, 1000]) {
    pass(ms);
    seen.push(read());
  }
  expect(seen).toEqual(expected);
  expect(jest.getTimerCount()).toBe(0);
});

test('a new start replaces the old one, in the same loop, and a stop ends it', () => {
  const { read, start, stop, pass } = startHook();
  start(10);
  pass(2000);
  stop();
  start(5);
  expect([read(), jest.getTimerCount()]).toEqual([5, 1]);
  pass(1100);
  expect(read()).toBe(4);
  stop();
  expect(read()).toBe(4);
  pass(50);
  expect([read(), jest.getTimerCount()]).toEqual([0, 0]);
});
