/*
 * Pins down the small rules of the editor that need no screen: how typed and dragged prices are
 * cut, when confirming is allowed, how a held button repeats, how a history is thinned and how the
 * chart shifts. Most are tables of input and expected result on plain functions; the held button
 * runs on fake timers.
 */
import { limitSignificantDigits } from '@frontend/formatting-core';
import { act, renderHook } from '@testing-library/react';
import { type ConfirmState, canConfirm } from './canConfirm';
import { keyboardOffsetAt, pivotAt } from './chart/chartTransforms';
import { findExtremes, samplePoints } from './chart/usePriceChartData';
import { useLongPress } from './input/useLongPress';
import { sanitizePrice } from './input/usePriceTargetInput';
import { createPriceScale } from './line/priceScale';
import { precisionOf, roundPrice, toFixedRounded } from './precision';

// Surplus decimals are cut, not rounded, so 1.239 leaves 1.23. A second dot is dropped while the
// digits after it stay, and whole digits end at ten.
test.each([
  ['', '0'],
  ['07', '7'],
  ['00', '0'],
  ['0.', '0.'],
  ['.', '0.'],
  ['1,5', '1.5'],
  ['1.50', '1.50'],
  ['1.5.', '1.5'],
  ['1.2.3', '1.23'],
  ['1..25', '1.25'],
  ['1.239', '1.23'],
  ['a 1b2', '12'],
  ['12345678901234567890', '1234567890'],
])('typing "%s" leaves "%s"', (typed, left) => {
  expect(sanitizePrice(typed, { minDecimals: 2, maxDecimals: 2 })).toBe(left);
});

// 1.005 is stored slightly below its half, so it goes down to 1.00, while 0.125 is exact and goes
// up.
test.each([
  [2.5, 0, '3'],
  [0.125, 2, '0.13'],
  [1.2, 3, '1.200'],
  [1.005, 2, '1.00'],
])('%d to %d places is %s', (value, decimals, text) => {
  expect(toFixedRounded(value, decimals)).toBe(text);
});

test.each([68_261.237, 12.345_678, 0.123_456, 0.000_012_345_6])(
  'the line’s price %d has the digits that a typed one would',
  (price) => {
    // A tenth of the price often allows one place more than the price itself needs, so roundPrice
    // has to do the cutting: 12.345678 may have 4 places here, but keeps 3 and becomes 12.346.
    const precision = precisionOf(price / 10);
    const rounded = toFixedRounded(price, precision.maxDecimals);
    expect(roundPrice(price, precision)).toBe(limitSignificantDigits(rounded, 2));
  },
);

// At a price of 500 there are 2 places, so 0.001 would read 0.00, which counts as no target.
test.each([0, -1, 0.001, Number.NaN])('%d is no target', (price) => {
  expect(roundPrice(price, precisionOf(500))).toBe('');
});

test.each<[Partial<ConfirmState>, boolean]>([
  [{}, true],
  [{ isInitialPosition: true }, false],
  [{ isInitialPosition: true, requirePriceChange: false }, true],
  [{ isHistoryLoading: true }, false],
  [{ hasTarget: false }, false],
  [{ isInputFocused: true }, false],
  [{ isInputFocused: true, inputValue: '0.' }, false],
  [{ isInputFocused: true, inputValue: '5.' }, true],
])('with %j, confirming is allowed: %s', (state, isAllowed) => {
  // These defaults allow confirming, and each row is spread last to change only what it names.
  const moved = { hasTarget: true, isInitialPosition: false, requirePriceChange: true };
  const idle = { isHistoryLoading: false, isInputFocused: false, inputValue: '' };
  expect(canConfirm({ ...moved, ...idle, ...state })).toBe(isAllowed);
});

test('a held button repeats ever faster, starts over, and ends with its screen', () => {
  jest.useFakeTimers();
  const action = jest.fn();
  const { result, unmount } = renderHook(() => useLongPress(action));
  const [start, stop] = result.current;
  // Clears the calls first, so each count covers its own stretch of time.
  const callsWithin = (durationMs: number) => {
    action.mockClear();
    act(() => jest.advanceTimersByTime(durationMs));
    return action.mock.calls.length;
  };
  start();
  // Nothing happens until 400 ms; the stretches after that shrink by a fifth, from 400 to 320 to
  // 256.
  expect([399, 1, 320, 256].map(callsWithin)).toEqual([0, 1, 1, 1]);
  // Lets the pace settle, after which ten calls in 500 ms make one about every 50 ms.
  callsWithin(2000);
  expect(callsWithin(500)).toBe(10);
  stop();
  expect(callsWithin(1000)).toBe(0);
  start();
  expect([399, 1].map(callsWithin)).toEqual([0, 1]);
  // The button is still held here, so the unmount itself has to end the repeats.
  unmount();
  expect(callsWithin(1000)).toBe(0);
  jest.useRealTimers();
});

test('a history is thinned by at most three, and its extremes are the first of their value', () => {
  const toPoints = (values: number[]) => values.map((value, time) => ({ time, value }));
  const kept = (count: number) => samplePoints(toPoints(Array(count).fill(1))).length;
  // Up to every third point is kept: 250 points become 125, and 900 become 300.
  expect([50, 250, 900].map(kept)).toEqual([50, 125, 300]);
  // The value 1 stands at index 1 and 3, and the earlier one is taken.
  expect(findExtremes(toPoints([3, 1, 5, 1]), String).low).toEqual({
    value: 1,
    index: 1,
    text: '1',
  });
  // A value of 0 gives no low.
  expect(findExtremes(toPoints([0, 2]), String).low).toBeUndefined();
  expect(findExtremes([], String)).toEqual({});
});

test('the chart gives way to a line beyond its edges, which never reaches a price of 0', () => {
  const scale = createPriceScale({ low: 10, high: 100, height: 200, maxDecimals: 2 });
  // The shift stays within 25 either way however far out the line is, and is 0 inside the plot.
  expect([-800, 100, 1000].map((y) => keyboardOffsetAt(y, scale))).toEqual([-25, 0, 25]);
  // One point outside is enough for the whole pivot, half the height of 200.
  expect([-1, 100, 201].map((y) => pivotAt(y, scale))).toEqual([100, 0, -100]);
  expect(scale.scaleControls.position2Price(scale.limits.bottom)).toBeGreaterThan(0);
});
