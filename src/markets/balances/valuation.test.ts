/*
 * Checks how holdings are priced, summed, compared with their cost and laid out in rows. Most
 * tests turn backend entries into holdings with toHoldings and value them against one fixed set of
 * prices; the last one feeds the live stores instead and counts how often a balance is read. The
 * entries' reported value of 5 differs from the live prices, so a result shows which of the two
 * was used.
 */
import '../../shell/startup/modules';
import { equityTickersStore$, tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import type { PortfolioDetailAsset } from '@frontend/portfolio-sdk';
import { act, renderHook } from '@testing-library/react';
import { keyOfListItem, toListItems, toSections } from '../../tabs/portfolio/balances/listItems';
import type { Prices } from '../markets/prices/conversionPath';
import { useLiveFigure } from '../markets/prices/useLiveFigure';
import { toHoldings } from './holdings';
import {
  getCostBasis,
  getDailyChange,
  getReturn,
  getTotalValue,
  getUpnl,
  getValue,
} from './valuation';

const NOW = Date.parse('2026-01-01T12:00:00Z');

/**
 * The odd thousandths show where rounding happens: 100.004 is shown as 100, but a profit keeps the
 * 0.004.
 */
const tickers = {
  'BTC/USD': { last: 100.004, change_pct: 10 },
  'ETH/USD': { last: 10.004, change_pct: -0.01 },
  'EUR/USD': { last: 2, change_pct: 10 },
};
/**
 * BTC is here both as a share at 7 and as a coin at 100.004, so a mix-up of the two classes
 * changes the result.
 */
const prices: Prices = {
  tickers,
  shareTickers: { 'BTC/USD': { last: 7, change_pct: 1 }, 'ABC/USD': { last: 8 } },
  tickersUpdated: true,
  lastUpdate: new Date(NOW).toISOString(),
};

const entry = (asset: string, fields?: Partial<PortfolioDetailAsset>): PortfolioDetailAsset => ({
  asset,
  cash_balance: '1',
  cash_value: '5',
  parachain_value: '0',
  ...fields,
});

const hold = (assets: PortfolioDetailAsset[], currency = 'USD') =>
  toHoldings({ currency, assets }, NOW, {
    assets: { USDC: { asset: 'USDC', subclass: 'stable_coin', decimals: 8, display_decimals: 2 } },
    // Only the pairs in tickers are markets, so nothing leads to PLN, and EUR is reached through
    // the dollar.
    isMarket: (base, quote) => `${base}/${quote}` in tickers,
  });

// BTC in EUR is 100.004 / 2 = 50.002, shown as 50, and its day is 1.1 / 1.1 - 1 = 0. The dollar in
// EUR moves by 1 / 1.1 - 1 = -0.0909. Without a price path, XYZ is worth its reported 5 plus 1 on
// the parachain, yet BTC in PLN still has the day's change of its dollar market.
test.each<[string, PortfolioDetailAsset, string, string, number | undefined]>([
  ['its own market', entry('ETH', { parachain_value: '1' }), 'USD', '11', -0.0001],
  ['two markets through the dollar', entry('BTC'), 'EUR', '50', 0],
  ['a market the other way round', entry('USD'), 'EUR', '0.5', -0.0909],
  ['a share with the name of a coin', entry('BTC', { class: 'equity' }), 'USD', '7', 0.01],
  ['a share whose day is not told', entry('ABC', { class: 'equity' }), 'USD', '8', undefined],
  ['the currency itself', entry('USD', { cash_balance: '3' }), 'USD', '3', undefined],
  ['no market', entry('XYZ', { parachain_value: '1' }), 'USD', '6', undefined],
  ['no market against the currency', entry('BTC'), 'PLN', '5', 0.1],
])('a holding is priced by %s', (_name, held, currency, value, change) => {
  expect(
    hold([held], currency).map((one) => [getValue(one, prices), getDailyChange(one, prices)]),
  ).toEqual([[value, change]]);
});

// The holdings were reported at NOW and the allowed lag is 30 seconds, so an update 31 seconds
// older no longer counts.
test.each<[string, Partial<Prices>]>([
  ['from before the app started or slept', { tickersUpdated: false }],
  ['of a socket that was cut', { lastUpdate: new Date(NOW - 31_000).toISOString() }],
])('prices %s give way to the value that the backend told', (_name, fields) => {
  expect(getTotalValue(hold([entry('BTC')]), { ...prices, ...fields })).toBe('5');
});

test('a total is the sum of its rows as they are shown', () => {
  // Unrounded, 100.004 and 10.004 would make 110.01.
  expect(getTotalValue(hold([entry('BTC'), entry('ETH')]), prices)).toBe('110');
});

// ETH has no entry price, so it adds neither to the profit, 100.004 - 80, nor to the cost.
test('the return counts only what has a known cost', () => {
  const holdings = hold([entry('BTC', { avg_entry_price: '80' }), entry('ETH')]);
  expect([getUpnl(holdings, prices), getCostBasis(holdings)]).toEqual([20.004, 80]);
  expect(getUpnl(hold([entry('ETH')]), prices)).toBeUndefined();
});

test('rows stand in their sections, the most valuable first, and fold away', () => {
  const entries = [
    entry('USD'),
    entry('XYZ', { cash_value: '' }),
    entry('FEE'),
    entry('ETH'),
    entry('USDC'),
    entry('BTC'),
    entry('SOL', { cash_value: '40' }),
    entry('BTC', { class: 'equity' }),
  ];
  // No prices are passed in, so the order rests on reported values: SOL with 40 leads, ETH and BTC
  // tie at 5 and keep their order, and XYZ with an empty value comes last. The folded stablecoin
  // section keeps its heading but not its row.
  const sections = toSections(hold(entries), []);
  expect(toListItems(sections, { stablecoin: true }).map(keyOfListItem)).toEqual([
    ...['crypto', 'currency:SOL', 'currency:ETH', 'currency:BTC', 'currency:XYZ'],
    ...['equities', 'equity:BTC', 'stablecoin', 'fiat', 'currency:USD'],
  ]);
  // Sorting must leave the caller's array as it was.
  expect(entries[0]?.asset).toBe('USD');
});

// 10.004 / 8 - 1 = 0.2505, whatever the amount. Had the tiny holding been rounded first, its value
// would be 0 and its return -1. A cost of zero or none gives no return, as there is nothing to
// divide by.
test.each([
  ['8', '1', 0.2505],
  // Worth less than half a cent.
  ['8', '0.0004', 0.2505],
  ['0', '1', undefined],
  [undefined, '1', undefined],
])(
  'a coin at 10.004 that cost %p, and %p of it, has returned %p',
  (avg_entry_price, cash_balance, change) => {
    const held = hold([entry('ETH', { avg_entry_price, cash_balance })]);
    expect(held.map((holding) => getReturn(holding, prices))).toEqual([change]);
  },
);

test('a delivery of prices values anew what it tells of, once for all figures that show it', () => {
  const valued: string[] = [];
  const codes = Array.from({ length: 100 }, (_unused, index) => `S${index}`);
  const holdings = hold(
    codes.map((code) => entry(code, { class: 'equity', avg_entry_price: '1' })),
  ).map((holding) => ({
    ...holding,
    // Each read of the balance is noted, which makes it a count of valuations.
    get balance() {
      valued.push(holding.asset.asset);
      return holding.balance;
    },
  }));
  // The slice is a new array on each call, so the memo of the total cannot help there; only the
  // value kept for each holding and price can.
  const { result } = renderHook(() => [
    useLiveFigure((now) => getTotalValue(holdings, now)),
    useLiveFigure((now) => getTotalValue(holdings.slice(0, 50), now)),
    useLiveFigure((now) => getUpnl(holdings, now)),
    useLiveFigure((now) => holdings[0] && getValue(holdings[0], now)),
  ]);
  // Marks the prices as current; otherwise the reported values would be used and no balance read.
  act(() => tickersStore$.set({ ...prices, tickers: {} }));
  const deliver = (told: readonly string[], last: number) => {
    valued.length = 0;
    const news = told.map((code) => [`${code}/USD`, { symbol: `${code}/USD`, last }]);
    act(() => equityTickersStore$.tickers.assign(Object.fromEntries(news)));
    expect(valued).toEqual(told);
    return result.current[0];
  };
  // 100 shares at 1 make 100. Then 25 of them go to 2 while the other 75 keep their price: 50 + 75
  // = 125.
  expect(deliver(codes, 1)).toBe('100');
  expect(deliver(codes.slice(0, 25), 2)).toBe('125');
});
