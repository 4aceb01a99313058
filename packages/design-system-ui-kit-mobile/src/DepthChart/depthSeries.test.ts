/** @jest-environment node */
import { depthSeries, spreadOf } from './depthSeries';

const levels = (...rows: [string, string][]) => rows.map(([price, amount]) => ({ price, amount }));

it('adds each side up from its best price, exactly and in whatever order the levels come', () => {
  const series = depthSeries(
    levels(['9.8', '0.2'], ['10.1', '0.1'], ['9.9', '0']),
    levels(['11', '5'], ['10.3', '1'], ['', '1'], ['12', 'none']),
  );
  expect(series.entries.map(({ side, price, total }) => `${side} ${price} ${total}`)).toEqual([
    'bid 9.8 0.3',
    'bid 10.1 0.1',
    'ask 10.3 1',
    'ask 11 6',
  ]);
  expect(spreadOf(series)).toBe('0.2');
  expect(spreadOf(depthSeries(levels(['1', '1']), []))).toBeUndefined();
});
