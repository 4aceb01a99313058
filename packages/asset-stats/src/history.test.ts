import { getAtCloseQueryParams } from './atClose';
import { toAssetChartIntervalKeys } from './intervals';
import { divideSeries } from './series';

test('a rolling day is the same interval as a day', () => {
  expect(toAssetChartIntervalKeys(['24H.ROLLING', '24H', '1W', '1W'])).toEqual(['24H', '1W']);
});

test('a closed market’s chart starts at its last session, or a whole number of days ago', () => {
  const at = (day: number, hour: number, minute: number) =>
    new Date(2026, 0, day, hour, minute).getTime() / 1000;
  const now = (at(8, 14, 7) + 45) * 1000;
  expect(getAtCloseQueryParams({ from: at(5, 9, 30) }, true, now).since).toBe(at(5, 14, 7));
  expect(getAtCloseQueryParams({ from: at(8, 13, 27) }, false, now).count).toBe(3);
  expect(getAtCloseQueryParams(undefined, true, now)).toEqual({ interval: 15, count: 0 });
});

test('a cross rate takes the last price known, and leaves out one over 0', () => {
  const series = (...points: [number, number][]) =>
    points.map(([time, value]) => ({ time, value }));
  expect(
    divideSeries(series([10, 8], [20, 9], [30, 5]), series([11, 2], [19, 3], [30, 0])),
  ).toEqual(series([10, 4], [20, 3]));
});
