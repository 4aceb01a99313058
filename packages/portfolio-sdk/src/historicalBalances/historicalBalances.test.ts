/** @jest-environment node */
import {
  type AssetCategory,
  getBalanceReturn,
  getPnlTypesFromAssetCategories,
  getStartDateForHistoricalTimescale,
  parseHistoricalBalancesData,
  replaceStartNullBalanceValues,
} from '..';

const historicalBalances = {
  dates: [10, 20, 30, 40],
  categories: {
    spot: [null, '0.1', null, '5'],
    equity: [null, '0.2', null, null],
    'sm-unrealized-pnl': [null, '7', null, '7'],
  },
  pnl_types: { 'sm-unrealized-pnl': [null, '7', null, '7'] },
  transfers: ['0', '0', '0', '0'],
};

const parse = (assetCategories: AssetCategory[], currentBalance?: number) =>
  parseHistoricalBalancesData({
    historicalBalances,
    assetCategories,
    pnlTypes: getPnlTypesFromAssetCategories(assetCategories),
    currentBalance,
    quote: 'USD',
  });

test.each<[string, AssetCategory[], number | undefined, (number | null)[]]>([
  ['categories add up without binary noise', ['spot', 'equity'], undefined, [0, 0.3, null, 5]],
  ['a profit counts once', ['spot', 'sm-unrealized-pnl'], undefined, [0, 7.1, null, 12]],
  ['a category that was not asked for is left out', ['equity'], undefined, [0, 0.2, null, null]],
  ['the current value takes the last place', ['spot'], 6, [0, 0.1, null, 6]],
  ['a customer who sold everything ends at 0', ['spot'], 0, [0, 0.1, null, 0]],
  ['without categories nothing was ever there', [], undefined, [0, 0, 0, 0]],
])('%s', (_name, categories, current, values) => {
  const { chartData } = parse(categories, current);
  expect(chartData).toEqual(values.map((value, index) => ({ time: (index + 1) * 10, value })));
});

test('a change is measured from the first value that is not 0', () => {
  expect(parse(['spot']).firstNonZeroDataPoint).toEqual({ time: 20, value: 0.1 });
  expect(parse([]).firstNonZeroDataPoint).toBeUndefined();
});

test('nothing was there before the first known balance', () => {
  expect(replaceStartNullBalanceValues([null, '5', null, '7'])).toEqual(['0', '5', null, '7']);
  expect(replaceStartNullBalanceValues([null, null])).toEqual(['0', '0']);
});

test('ranges start in seconds, and all time has no start', () => {
  expect(getStartDateForHistoricalTimescale('24H', 86_401_500)).toBe('1.5');
  expect(getStartDateForHistoricalTimescale('1W', 7 * 86_400_000 + 2000)).toBe('2');
  expect(getStartDateForHistoricalTimescale('ALL', 1)).toBeNull();
});

test('a backend that tells no transfers gets its history drawn, and the change of the balance told', () => {
  const history = parseHistoricalBalancesData({
    historicalBalances: { dates: [10, 20], categories: { spot: ['4', '5'] }, pnl_types: {} },
    assetCategories: ['spot'],
    pnlTypes: [],
    currentBalance: 6,
    quote: 'USD',
  });
  expect(history.chartData.map(({ value }) => value)).toEqual([4, 6]);
  expect(getBalanceReturn(history, 6)).toEqual({ amount: 2, fraction: 0.5 });
});
