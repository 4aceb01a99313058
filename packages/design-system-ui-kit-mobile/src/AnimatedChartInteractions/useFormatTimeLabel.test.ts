/*
 * Runs the label hook against a fixed clock with one table of moments, options and expected
 * labels.
 */
import { renderHook } from '@testing-library/react';
import { type TimeLabelOptions, useFormatTimeLabel } from './useFormatTimeLabel';

/**
 * Month 4 is May, as months count from zero; the hook takes seconds and multiplies them by 1000
 * itself.
 */
const seconds = (day: number, hour: number, minute = 0) =>
  new Date(2025, 4, day, hour, minute).getTime() / 1000;

// Noon on 20 May makes the 19th yesterday, and 18 May at 23:00 already an older day.
beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 4, 20, 12) }));
afterEach(() => jest.useRealTimers());

it.each<[number | undefined, TimeLabelOptions, string]>([
  [seconds(20, 0), {}, '12:00 AM'],
  [seconds(21, 9), {}, '9:00 AM'],
  [seconds(19, 23, 59), { yesterdayText: 'Yesterday' }, 'Yesterday'],
  [seconds(19, 23, 59), { yesterdayText: 'Yesterday', timeStyle: 'short' }, 'Yesterday 11:59 PM'],
  [seconds(19, 0), { timeStyle: 'short' }, '12:00 AM'],
  [seconds(18, 23), { timeStyle: 'short' }, 'May 18, 2025'],
  [seconds(18, 23), { timeStyle: 'long' }, 'May 18, 2025 11:00 PM'],
  [0, {}, ''],
  [undefined, {}, ''],
])('labels %s with %j as "%s"', (x, options, label) => {
  const { result } = renderHook(() => useFormatTimeLabel(options));
  // Some locale data puts a narrow no-break space before AM or PM.
  expect(result.current({ x }).replace(/\s/g, ' ')).toBe(label);
});
