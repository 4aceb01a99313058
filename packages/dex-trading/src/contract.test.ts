/** @jest-environment node */
import {
  convertUsdToQuote,
  isDexPortfolioInterval,
  normalizePageSize,
  toDexPriceHistoryQuoteCurrency,
} from './contract';
import { dexTradingQueryKeys } from './queryKeys';

// Fractions are cut before the limits of 1 and 50 apply. The last row passes NaN, which gets the
// default, since clamping would leave it NaN.
test.each([
  [undefined, 20],
  [0, 1],
  [7.9, 7],
  [-3, 1],
  [51, 50],
  [Number('many'), 20],
])('a page of %s holds %d', (asked, size) => expect(normalizePageSize(asked)).toBe(size));

// Keys that differed here would store and fetch the same answer twice.
test('what means the same shares a cache entry', () => {
  const { orders, search } = dexTradingQueryKeys;
  const withStatuses = (...statuses: string[]) => orders({ tokenId: 'a', statuses });
  expect(withStatuses('FAILED', 'COMPLETED')).toEqual(withStatuses('COMPLETED', 'FAILED'));
  expect(withStatuses()).toEqual(orders({ tokenId: 'a' }));
  expect(search('  LuMo ', 'USD')).toEqual(search('lumo', 'USD'));
});

// An unlisted currency falls back to dollars.
test('currencies and intervals that the service lacks', () => {
  expect(['EUR', 'JPY'].map(toDexPriceHistoryQuoteCurrency)).toEqual([
    'QUOTE_CURRENCY_EUR',
    'QUOTE_CURRENCY_USD',
  ]);
  expect(['ALL', '24H'].map(isDexPortfolioInterval)).toEqual([true, false]);
  // Empty text has to give null, although `Number('')` is 0: an unknown sum must not pass for
  // zero.
  expect(['1.5', '', 'much'].map((text) => convertUsdToQuote(text, 2))).toEqual([3, null, null]);
});
