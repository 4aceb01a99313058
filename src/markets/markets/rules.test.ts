/*
 * Pins down the small rules behind the market screens with worked examples: number formats,
 * symbols, colours, prices, orders, selectors and the lookup of cached shares. The cases call the
 * real functions on plain objects, with `coin` building the assets and `codesOf` reducing a result
 * to its codes in order. Several checks use `toBe` on lists, because callers may rely on getting
 * the very same array back.
 */
import type { SpotV2Ticker } from '@frontend/monorepo-websocket-legacy';
import { findEquitiesCachedSymbolData, normalizeEquityData } from '@frontend/trade-foundation';
import { type AssetInfo, getAllEquitiesCacheKeys } from '@frontend/zweb-internal-handlers';
import { QueryClient } from '@tanstack/react-query';
import { getMaxAssetDecimals } from './assetDecimals';
import { favoriteAssetsSelector, forexSelector } from './assetSelectors';
import { formatSharesAmount, getEquityFallbackValues, parseSymbol } from './equities/equitySymbols';
import { sortAssets } from './filters/sortAssets';
import { ensureHexColor, getContrastedColor } from './icons/contrast';
import { getPriceInfo } from './prices/priceInfo';
import { isPeggedPair } from './prices/usdg';
import { isPtlAssetNotTradable } from './ptlStatus';
import { sortAssetsByMarketCap } from './sortAssetsByMarketCap';

/**
 * Later details win over the defaults, so a case names only what it is about.
 */
const coin = (asset: string, details?: Partial<AssetInfo>) => ({
  asset,
  asset_class: 'currency',
  status: 'enabled',
  decimals: 10,
  display_decimals: 4,
  ...details,
});
const codesOf = (assets: readonly { asset: string }[]) => assets.map(({ asset }) => asset).join();

// A share that can't be split is cut to whole units, so 3.7 reads 3. With limited digits, trailing
// zeros can stay: 0.0999 rounds up to 0.10. Tiny amounts must not turn into exponent notation,
// which JavaScript gives for 0.0000005 by default.
test.each([
  ['3', 3.7, { fractionable: false }],
  ['-2.5', -2.5, {}],
  ['0.123456789', 0.1234567891, {}],
  ['0.0000005', 0.0000005, {}],
  ['4', 4, { limitSignificantDigits: true }],
  ['12.50', 12.5, { limitSignificantDigits: true }],
  ['0.012', 0.012345, { limitSignificantDigits: true }],
  ['0.10', 0.0999, { limitSignificantDigits: true }],
  ['0.0000001', 0.0000001, { limitSignificantDigits: true }],
])('shares read %s', (text, amount, options) => {
  expect(formatSharesAmount({ amount, fractionable: true, ...options })).toBe(text);
});

test('damaged symbols and prices of shares give nothing', () => {
  // Both sides of the slash are required, and a third part is ignored.
  expect(['ABC', '/USD', 'ABC/USD/X'].map(parseSymbol)).toEqual([
    undefined,
    undefined,
    { base: 'ABC', quote: 'USD' },
  ]);
  // The price is no number and is left out, while the change beside it survives.
  const entry = normalizeEquityData({ symbol: 'A', name: 'A', price: 'abc', change_pct: '1.5' });
  expect(getEquityFallbackValues(entry)).toEqual({ fallbackChangePercent: 1.5 });
});

// Negation takes each channel from 255, so 0a (10) becomes F5 (245). The last case shows that the
// steps are limited, even where the result is still a dark blue.
test.each([
  ['a readable colour stays', '#F7931A', '#000', '#F7931A'],
  ['near black on black is negated', '#0a0a0a', '#000', '#F5F5F5'],
  ['the lightness of the ground is negated', '#fffff0', '#fff', '#00000F'],
  ['a pale grey is darkened until it reads', '#cccccc', '#fff', '#B4B4B4'],
  ['a dark blue is lightened fifteen times at most', '#000080', '#000', '#0000E7'],
])('%s', (_title, color, background, expected) => {
  expect(getContrastedColor(color, background)).toBe(expected);
});

// A value that starts with a hash stays as it is, even in its short form. Others become six
// digits, so 16 is padded to 10 in hexadecimal.
test('only colours without a mark are written anew', () => {
  expect(['#abc', 'red', 'rgb(0, 16, 255)'].map(ensureHexColor)).toEqual([
    '#abc',
    '#FF0000',
    '#0010FF',
  ]);
});

test('the range of the day turns round with an inverse market', () => {
  // Inverting swaps the ends of the range: the low of 1.6 gives the high, 1 / 1.6 = 0.625, and the
  // high of 4 gives the low, 0.25. The change is not just negated: a rise of 25 percent becomes 1
  // / 1.25 - 1 = -0.2.
  const tickers = { 'EUR/USD': { last: 2, high: 4, low: 1.6, change_pct: 25 } as SpotV2Ticker };
  expect(getPriceInfo([{ symbol: 'EUR/USD', isInverse: true }], tickers)).toMatchObject({
    price: 0.5,
    high: 0.625,
    low: 0.25,
    change: -0.2,
    percentChangeStyle: 'negative',
  });
});

// An absent change must stay undefined, apart from a real zero, so that a row can tell "unknown"
// from "unchanged". Percent turns into a fraction on the way.
test.each([
  ['not told', {}, undefined],
  ['none', { ask: 0, change_pct: 0 }, 0],
  ['a rise', { ask: 0, change_pct: 5 }, 0.05],
])('a change of the day: %s', (_title, ticker, change) => {
  const tickers = { 'BTC/USD': { last: 2, high: 2, low: 2, ...ticker } as SpotV2Ticker };
  expect(getPriceInfo([{ symbol: 'BTC/USD', isInverse: false }], tickers)?.change).toBe(change);
});

test('pegs and decimals', () => {
  expect(isPeggedPair(coin('USDG'), coin('USD'))).toBe(true);
  // A currency is not pegged to itself, and below, a share that bears the code of a pegged coin
  // doesn't count either.
  expect(isPeggedPair(coin('EUR'), coin('EUR'))).toBe(false);
  expect(isPeggedPair(coin('USDG', { asset_class: 'equity' }), coin('USD'))).toBe(false);
  // Without a mode the display decimals of the coin apply, here 4. In full, ETH keeps its own 10
  // while BTC stops at 8, and an asset wrapped in `data` is read like a bare one.
  expect([
    getMaxAssetDecimals(coin('BTC'), 'all'),
    getMaxAssetDecimals(coin('BTC'), 'full'),
    getMaxAssetDecimals({ asset: 'ETH', data: coin('ETH') }, 'full'),
    getMaxAssetDecimals(coin('ETH')),
    getMaxAssetDecimals(coin('ETH'), 'rate'),
  ]).toEqual([12, 8, 10, 4, 8]);
});

describe('orders', () => {
  // EUR has no statistics, so it shows where assets without figures go: last in the plain orders,
  // and left out where a rise or a fall is needed.
  const assets = [coin('A'), coin('B'), coin('C'), coin('EUR')];
  // A and B tie on market cap and volume but move in opposite directions, which tells apart the
  // orders that look at the change.
  const statistics = {
    A: { market_cap: '5', volume_24h: '1', change_pct_24h: '-1' },
    B: { market_cap: '5', volume_24h: '1', change_pct_24h: '3' },
    C: { market_cap: '40', volume_24h: '0.5', change_pct_24h: '-2', market_cap_rank: 1 },
  };

  test.each([
    ['mostPopular', 'C,A,B,EUR'],
    ['volume', 'B,A,C,EUR'],
    ['new', 'A,B,C,EUR'],
    ['gainers', 'B'],
    ['losers', 'C,A'],
    ['bought', 'B'],
    ['sold', 'A,C'],
  ])('%s', (filter, order) => {
    expect(codesOf(sortAssets(assets, statistics, filter))).toBe(order);
    // Without statistics no filter applies, and the same array comes back.
    expect(sortAssets(assets, undefined, filter)).toBe(assets);
  });

  test('shares are ordered by their own volume, not by that of a coin with their code', () => {
    // By the coins' statistics A, with 1, would come before C, with 0.5, so the expected order can
    // only come from the volumes given here.
    const shares = Object.entries({ C: 90, X: 20, A: 3 }).map(([symbol, volume]) =>
      normalizeEquityData({ symbol, name: symbol, price: 1, change_pct: 0, volume }),
    );
    expect(codesOf(sortAssets(shares, statistics, 'volume'))).toBe('C,X,A');
  });

  test('by rank, fiat leads and the unranked keep their order', () => {
    // Only C has a rank. A and B share the fallback rank, and the stable sort leaves them as they
    // were.
    expect(codesOf(sortAssetsByMarketCap(assets, { C: statistics.C }))).toBe('EUR,C,A,B');
  });
});

describe('selectors', () => {
  const assets = ['USD', 'EUR', 'GBP', 'CHF', 'BTC', 'ETH'].map((code) => coin(code));
  // Holds just the slices that the selectors read. The cast to `never` lets it pass for the full
  // state.
  const stateWith = (favourites: object[]) =>
    ({
      assets: { assets },
      appShared: { quote: 'EUR' },
      app: { favourites },
      ptl: {
        assets: [
          { name: 'USD', status: 'temporarily-disabled' },
          { name: 'GBP', status: 'soon' },
        ],
      },
    }) as never;

  test('forex leaves out the own currency and what is not there yet', () => {
    // EUR is the quote currency and GBP is still marked "soon". USD stays, since a temporary stop
    // doesn't hide a currency.
    expect(codesOf(forexSelector(stateWith([])))).toBe('USD,CHF');
    // An asset that the list of statuses doesn't mention counts as tradable.
    expect(isPtlAssetNotTradable({}, 'CHF')).toBe(false);
  });

  test('favourites are the listed coins, and stay the same list', () => {
    const favourites = [
      coin('ETH'),
      coin('GONE'),
      coin('USD', { asset_class: 'equity' }),
      coin('BTC'),
    ];
    const selected = favoriteAssetsSelector(stateWith(favourites));
    // The order is that of the favourites, not of the listed assets. A coin that is no longer
    // listed and a share with the code of a currency drop out.
    expect(codesOf(selected)).toBe('ETH,BTC');
    // A new state and a new array with the same coins must give the same result, or components
    // that select it would render again for nothing.
    expect(favoriteAssetsSelector(stateWith([...favourites]))).toBe(selected);
  });
});

test('cached lists answer for shares only when they are fresh and hold them all', async () => {
  // An infinite `gcTime` starts no timer for removing unused entries, which could outlive the
  // test.
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  // The index serves as the page, so A and B lie in separate cached answers.
  ['A', 'B'].forEach((symbol, page) => {
    const answer = { data: { result: { data: [{ symbol }], count: 9 } } };
    queryClient.setQueryData(getAllEquitiesCacheKeys({ query: { page, delayed: true } }), answer);
  });
  const find = (marketSymbols: string[], delayed?: boolean) =>
    findEquitiesCachedSymbolData({ queryClient, marketSymbols, delayed })?.data.result;
  // The answer is put together from both pages, in the order asked for rather than that of the
  // cache.
  expect(find(['B', 'A'])).toEqual({
    data: [{ symbol: 'B' }, { symbol: 'A' }],
    count: 9,
    count_tradable: 2,
  });
  // One unknown symbol spoils the whole answer, an empty request has none, and pages stored as
  // delayed don't serve a request for undelayed data.
  expect([find(['A', 'C']), find([]), find(['A'], false)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // Invalidated entries keep their data but count as stale, so they no longer answer.
  await queryClient.invalidateQueries();
  expect(find(['A'])).toBeUndefined();
});
