/*
 * Follows a minute clock and a day clock side by side across midnight, through a spell in the
 * background and to their unmounting. Render counts show that each comes again only for its own
 * unit, though they share one timer.
 */
import { act, fireEvent, renderHook } from '@testing-library/react';
import { useNow } from '.';

const MINUTE_MS = 60_000;
const MIDNIGHT = new Date(2030, 0, 2).getTime();

// Starts at 23:58:30 local time, so the first tick is due after 30 s, not a full minute.
beforeEach(() => jest.useFakeTimers({ now: MIDNIGHT - 1.5 * MINUTE_MS }));
afterEach(() => jest.useRealTimers());

test('a render has the minute or the day that it is, and comes again with the next one', () => {
  const renders = { minute: 0, day: 0 };
  const follow = (unit: 'minute' | 'day') =>
    renderHook(() => {
      renders[unit] += 1;
      return useNow(unit);
    });
  const [minute, day] = [follow('minute'), follow('day')];
  expect(minute.result.current).toBe(MIDNIGHT - 1.5 * MINUTE_MS);

  act(() => jest.advanceTimersByTime(MINUTE_MS));
  expect([minute.result.current, renders]).toEqual([MIDNIGHT - MINUTE_MS, { minute: 2, day: 1 }]);
  act(() => jest.advanceTimersByTime(MINUTE_MS));
  expect([day.result.current, renders]).toEqual([MIDNIGHT, { minute: 3, day: 2 }]);

  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  fireEvent(document, new Event('visibilitychange'));
  expect(jest.getTimerCount()).toBe(0);
  // 5000 minutes are more than three days, so both units have changed by the return.
  jest.setSystemTime(MIDNIGHT + 5000 * MINUTE_MS);
  visibility.mockReturnValue('visible');
  fireEvent(document, new Event('visibilitychange'));
  expect([minute.result.current, day.result.current]).toEqual(
    Array(2).fill(MIDNIGHT + 5000 * MINUTE_MS),
  );

  minute.unmount();
  day.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
