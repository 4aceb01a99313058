import { getAtCloseQueryParams } from './atClose';
import { toAssetChartIntervalKeys } from './intervals';
import { divideSeries } from './series';
import { getPriceRange } from './useAssetPriceRange';

test('a rolling day is the same interval as a day', () => {
  expect(toAssetChartIntervalKeys(['24H.ROLLING', '24H', '1W', '1W'])).toEqual(['24H', '1W']);
});

test('a closed market’s chart holds its whole last session, and starts anew with each candle', () => {
  const at = (day: number, hour: number, minute: number) =>
    new Date(2026, 0, day, hour, minute).getTime() / 1000;
  const read = (opening: number, hasSessionsToday: boolean, now: number) =>
    getAtCloseQueryParams({ from: opening }, hasSessionsToday, now * 1000);
  const opening = at(8, 9, 30);
  for (let minutes = 0; minutes < 3 * 24 * 60; minutes += 7) {
    // The day has sessions from its start, also before they begin; the next day has none.
    const now = at(8, 16, 0) + minutes * 60;
    const { since = 0, count } = read(opening, new Date(now * 1000).getDate() === 8, now);
    expect([since <= opening, since % 900, since + count * 900 >= now]).toEqual([true, 0, true]);
    expect(count).toBeGreaterThan(25);
  }
  // On the next morning it is a day long.
  expect(read(opening, true, at(9, 8, 7) + 45).since).toBe(at(8, 8, 0));
  expect(read(opening, true, at(9, 8, 14)).since).toBe(at(8, 8, 0));
  expect(getAtCloseQueryParams(undefined, true, 0)).toEqual({ interval: 15, count: 0 });
});

test('a cross rate takes the last price known, and leaves out one over 0', () => {
  const series = (...points: [number, number][]) =>
    points.map(([time, value]) => ({ time, value }));
  expect(
    divideSeries(series([10, 8], [20, 9], [30, 5]), series([11, 2], [19, 3], [30, 0])),
  ).toEqual(series([10, 4], [20, 3]));
});

test('a year’s range holds that of its last day', () => {
  const toPoints = (...values: number[]) => values.map((value, time) => ({ time, value }));
  const range = getPriceRange(toPoints(50, 30, 80, 70), toPoints(75, 95, 70));
  expect(range).toEqual({ low: 30, high: 95, open: 50, close: 70 });
});
