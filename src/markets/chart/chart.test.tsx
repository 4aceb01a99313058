/*
 * Checks the chart's parts: how many points are drawn, which price belongs to a height, what is
 * said when there is no line, and the colour of an unmoved share. The first two call plain
 * functions; the others render in the app.
 */
import { Foundation } from '@frontend/design-system-core';
import { screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { priceAtHeight } from './ChartPriceTargetLabelCore';
import { ChartWithIntervals } from './ChartWithIntervals';
import { prepareChartData } from './prepareChartData';
import { useChartColor } from './useChartColor';

runSandbox();

const pointsOf = (length: number) =>
  Array.from({ length }, (_unused, time) => ({ time, value: 1 }));

// 501 is what every second of 1001 points makes with both ends, and 601 what every fifth of 3001
// makes.
test.each([
  [500, 500],
  [1000, 750],
  [1001, 501],
  [2001, 501],
  [3001, 601],
  [5001, 501],
])('of %d points, %d are drawn', (count, drawn) => {
  expect(prepareChartData(pointsOf(count))).toHaveLength(drawn);
});

test('the label’s price goes on beyond the insets, but not below 0', () => {
  // The insets leave 100 for a range of 100, so one step in height is 1 in price. Height 148 would
  // give -14 and is held at 0.
  const plot = { height: 148, min: 10, max: 110 };
  expect([0, 24, 124, 148].map((y) => priceAtHeight(y, plot))).toEqual([134, 110, 10, 0]);
});

// A single point is too few in each case, so only the flags decide.
test.each([
  [{ hasError: true }, 'Load the chart again'],
  [{ hasError: true, isLoading: true }, undefined],
  [{}, 'There is no history for this time span yet.'],
  [{ isUpdating: true }, undefined],
])('a chart without a line and with %j says: %s', async (state, message) => {
  await renderApp(() => (
    <ChartWithIntervals
      {...{ isLoading: false, hasError: false, ...state }}
      formatValue={String}
      intervalKey="1W"
      intervals={['1W']}
      points={pointsOf(1)}
      onChangeInterval={jest.fn()}
      onRefresh={jest.fn()}
    />
  ));
  // Waits for the page, or a missing message would prove nothing.
  await screen.findByText('1W');
  expect(screen.queryByText(/chart again|no history/)?.textContent).toBe(message);
});

test('a share that has not moved is green', async () => {
  await renderApp(
    () => useChartColor({ assetName: 'A', assetClass: 'equity', percentChange: 0 })[0],
  );
  await screen.findByText(Foundation.color.green[300], { exact: false });
});
