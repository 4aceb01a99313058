/*
 * Tests the chart's hooks and keyboard steps inside a real `AnimatedChartInteractions`, mostly
 * through `renderHook`. The helpers build a series and the wrapper that supplies the shared
 * context; gesture handlers are called directly instead of through touches.
 */
import { ColorThemeProvider } from '@frontend/design-system-core';
import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { type ChartEntry, useChartComponentColor } from '../SvgChart';
import { AnimatedChartInteractions } from './AnimatedChartInteractions';
import { useChartInteractions } from './chartInteractionsContext';
import { useCoordsByEntry, useYByEntryY } from './entryCoordinates';
import { useBarChartCorrection } from './useBarChartCorrection';
import { useTapAndPanGestureHandlers } from './useTapAndPanGestureHandlers';

/**
 * Each value's index serves as its `x`.
 */
const series = (...values: number[]): ChartEntry[] => values.map((y, x) => ({ x, y }));

const around = (data: ChartEntry[], props: { color?: string } = {}) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <AnimatedChartInteractions data={data} {...props}>
      {children}
    </AnimatedChartInteractions>
  ),
});

it('places entries and values by the series, zero balances too', () => {
  const data = series(0, 10, 0, 5);
  const coords = (entry: ChartEntry | undefined, all = data) =>
    renderHook(() => useCoordsByEntry(entry), around(all)).result.current;
  // Index 2 of 4 stands at 2/3. The entry at 0 has the same value, so `x` must count in the match.
  expect(coords({ x: 2, y: 0 })).toEqual({ x: 2 / 3, y: 1 });
  // An entry outside the series is found at index -1, hence -1/3; its height still follows from
  // its value.
  expect(coords({ x: 9, y: 5 })).toEqual({ x: -1 / 3, y: 0.5 });
  // A single entry stands in the middle both ways.
  expect(coords({ x: 0, y: 7 }, series(7))).toEqual({ x: 0.5, y: 0.5 });
  expect([coords(undefined), coords({ x: 0, y: 0 }, [])]).toEqual([undefined, undefined]);
  const fraction = (y: number | undefined) =>
    renderHook(() => useYByEntryY(y), around(data)).result.current;
  // Heights count from the top: the greatest value gives 0, the least 1, and a missing one 0.
  expect([fraction(0), fraction(10), fraction(undefined)]).toEqual([1, 0, 0]);
});

it('lets bars leave room only when they are as wide as they may be', () => {
  const correction = (dataLength: number, chartWidth: number, enableBarChartCorrection = true) =>
    renderHook(() => useBarChartCorrection({ dataLength, chartWidth, enableBarChartCorrection }))
      .result.current;
  // Ten bars on 300 points leave 100 empty, so they take 20 each. On 150 points each has a share
  // of only 15, and nothing is left over.
  expect([correction(10, 300), correction(10, 150), correction(10, 300, false)]).toEqual([
    100, 0, 0,
  ]);
});

it('selects only on charts with entries, and clears all flags together', () => {
  const onActive = jest.fn();
  // Both hooks run in one component, so the handlers change the same shared values that the test
  // reads.
  const scrub = (data: ChartEntry[]) =>
    renderHook(
      () => ({ chart: useChartInteractions(), touch: useTapAndPanGestureHandlers(onActive) }),
      around(data),
    ).result.current;
  // `isLongPressActivated` is a boolean; as a number it compares with the other two flags.
  const flags = ({ chart }: ReturnType<typeof scrub>) =>
    [chart.active, chart.isPressedDown, chart.isLongPressActivated].map((flag) =>
      Number(flag.get()),
    );

  const filled = scrub(series(1, 2, 3));
  filled.touch.onPanStart();
  // A pan's start only marks the press; `active` is still 0.
  expect(flags(filled)).toEqual([0, 1, 0]);
  filled.touch.onLongPressStart({ x: 30, y: 40 });
  expect([...flags(filled), filled.chart.xMark.get(), filled.chart.yMark.get()]).toEqual([
    1, 1, 1, 30, 40,
  ]);
  // One end clears the pan's flag too, though `onPanEnd` was never called.
  filled.touch.onLongPressEnd();
  expect(flags(filled)).toEqual([0, 0, 0]);

  const empty = scrub([]);
  empty.touch.onPanStart();
  empty.touch.onPanUpdate({ x: 30, y: 40 });
  // Neither a start nor an update may set a flag where there is nothing to select.
  expect(flags(empty)).toEqual([0, 0, 0]);
});

it('tells the series to screen readers and steps through it by keyboard', () => {
  render(
    <AnimatedChartInteractions data={series(10, 40, 20)} formatEntry={({ y }) => `$${y}`}>
      <AnimatedChartInteractions.ScrubberChartV2 />
    </AnimatedChartInteractions>,
  );
  // The change runs from the first to the last value, 10 to 20, and not to the highest.
  const chart = screen.getByRole('slider', {
    name: 'Chart from $10 to $20, +100%. Lowest: $10. Highest: $40.',
  });
  // Without an earlier step, the start is the newest entry, index 2, so this reaches index 1.
  fireEvent.keyDown(chart, { key: 'ArrowLeft' });
  expect(chart.getAttribute('aria-valuetext')).toBe('$40');
  fireEvent.keyDown(chart, { key: 'Home' });
  expect(chart.getAttribute('aria-valuetext')).toBe('$10');
});

it('takes the piece’s own colour, then the chart’s, and keeps it legible in the dark', () => {
  const colorOf = (color: string | undefined, contextColor?: string) =>
    renderHook(() => useChartComponentColor({ color }), around([], { color: contextColor })).result
      .current;
  // The last colour is the default, used when neither the piece nor the chart names one.
  expect([
    colorOf('#111111', '#222222'),
    colorOf(undefined, '#222222'),
    colorOf(undefined),
  ]).toEqual(['#111111', '#222222', '#4537E0']);
  // No chart stands around the hook here, only the theme.
  const dark = renderHook(() => useChartComponentColor({ color: '#111111' }), {
    wrapper: ({ children }) => (
      <ColorThemeProvider theme="trade-dark">{children}</ColorThemeProvider>
    ),
  });
  // Only a change is required; the exact shade is left open.
  expect(dark.result.current).not.toBe('#111111');
});
