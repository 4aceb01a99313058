/*
 * Tests how markets are named, priced, searched and matched, with the app's store but with `fetch`
 * answered from the tables here. A request for equities goes to `answerEquities`, which filters
 * and pages `EQUITIES` and logs the query in `equityQueries`; other known routes are answered from
 * `RESULTS`. Tests can thus check what was asked as well as what came back. The log and
 * `liveStatus` start afresh for each test, and after it the hooks are unmounted before the
 * customer is signed out.
 */
import { setAuthenticated, setCsrfAuthToken } from '@frontend/monorepo-auth-native-legacy';
import { setAccountProfile } from '@frontend/monorepo-user-account-legacy';
import { tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import {
  type AssetEntry,
  normalizeBundleData,
  normalizeEquityData,
  normalizePtlAssetData,
} from '@frontend/trade-foundation';
import type { Equity } from '@frontend/zweb-internal-handlers';
import { decodeQuery } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import '../../shell/startup/request';
import { store } from '../../base/store/store';
import { enhanceAssetForDisplay, getAssetName, translateCurrency } from './assetNames';
import {
  calculateBundlePerformance,
  isBundleTradable,
  useBundlePerformanceCalculation,
} from './bundles';
import { useIsEquitiesEnabled } from './equities/equitiesConfig';
import {
  composeEquitiesSearchPages,
  useEquitiesSearch,
  usePrefetchEquities,
} from './equities/equitiesSearch';
import { getAllEquitiesWithPolicy } from './equities/getAllEquitiesWithPolicy';
import { canUseEquityAsUnifiedCounterpart } from './equities/unifiedCounterpart';
import { useFilteredEquities } from './filters/stockLists';
import { useAssetsWithData } from './useAssetsWithData';

/**
 * The two names differ so that a test can tell which one was used. There is no `type` unless the
 * details give one.
 */
const equity = (symbol: string, details: Partial<Equity> = {}): Equity => ({
  symbol,
  name: 'Long',
  short_name: 'Short',
  price: 1,
  change_pct: 0,
  ...details,
});
/**
 * Sizes come as text and as numbers, and must be compared as numbers: 90, 10, 9 puts FUND before
 * SMALL, whereas as text "9" would rank above "10".
 */
const EQUITIES = [
  equity('BIG', { type: 'stock', market_cap: '90' }),
  equity('SMALL', { type: 'stock', market_cap: 9 }),
  equity('FUND', { type: 'etf', market_cap: '10' }),
];
const ptlAsset = (name: string, status = 'tradable') => ({ name, status, decimals: 2 });
/**
 * Builds a bundle from tuples; a part without a weight weighs 1, and no parts give an empty
 * bundle.
 */
const bundle = (...parts: [asset: string, asset_class: string, weight?: number][]) =>
  normalizeBundleData({
    asset: 'TOP',
    status: 'tradable',
    allocations: parts.map(([asset, asset_class, weight = 1]) => ({
      asset: { asset, asset_class },
      weight,
    })),
  });
const codesOf = (entries: readonly { asset: string }[]) => entries.map(({ asset }) => asset);

/**
 * Keyed by path without the `/api/internal` prefix. BIGx is the only twin listed among the
 * markets, and NEWx is known only from the second list; tests below rely on both.
 */
const RESULTS: Record<string, unknown> = {
  '/meta/health': {},
  '/markets/assets': [
    { asset: 'BTC', name: 'Bitcoin' },
    { asset: 'BIGx', asset_class: 'tokenized_asset' },
  ].map((asset) => ({ decimals: 8, display_decimals: 5, ...asset })),
  '/trades/ptl/assets/list': [ptlAsset('NEWx')],
  '/referenceBundles': [],
  '/equities/account': { alpaca_account_number: '1' },
};

let equityQueries: Record<string, unknown>[];
/**
 * The status for requests that don't ask for delayed prices.
 */
let liveStatus: number;

function answerEquities(query: Record<string, unknown>) {
  // Logged before the answer is made, so requests that are refused count too.
  equityQueries.push(query);
  const found = EQUITIES.filter(({ type }) => !query.subclass || type === query.subclass);
  const size = Number(query.page_size);
  // Pages count from 1: with a size of 1, page 2 skips one entry and gives the second. A query
  // without a page gets all that was found.
  const data = query.page ? found.slice((Number(query.page) - 1) * size).slice(0, size) : found;
  // Delayed prices are answered even when live ones are refused.
  const status = query.delayed ? 200 : liveStatus;
  // `count` covers everything found, not just the page, so a caller can tell whether more is left.
  return Response.json({ result: { data, count: found.length } }, { status });
}

// In place before the app first probes its backend: a probe without an answer takes the app
// offline after 15 seconds, which pauses every query of a slow run.
globalThis.fetch = async (input) => {
  const { pathname, search } = new URL(String(input));
  const route = pathname.replace('/api/internal', '');
  if (route === '/markets/all/equities') return answerEquities(decodeQuery(search.slice(1)));
  // A route that isn't listed gets a promise that never settles, so whoever asked keeps waiting
  // and sees no error.
  return route in RESULTS ? Response.json({ result: RESULTS[route] }) : new Promise(() => {});
};

beforeEach(() => {
  equityQueries = [];
  liveStatus = 200;
});

afterEach(() => {
  // Unmounted first, so that no hook reacts to the sign-out.
  cleanup();
  store.dispatch(setAuthenticated(false));
});

/**
 * Without a country no profile is loaded, which leaves the customer signed in but unknown. An
 * empty country counts as none here; a test that wants one calls `loadProfile` itself.
 */
function signIn(country?: string) {
  store.dispatch(setAuthenticated(true));
  store.dispatch(setCsrfAuthToken('csrf'));
  if (country) loadProfile(country);
}
const loadProfile = (country: string) =>
  void store.dispatch(setAccountProfile({ country, created_time: 1, tier: 1, tier_bucket: 'x' }));

/**
 * Each render gets an empty query cache unless a client is passed; passing the same one lets
 * renders share what was fetched. The Redux store is shared either way. The comma in `<Result,>`
 * keeps TSX from reading it as a tag.
 */
const render = <Result,>(hook: () => Result, client = new QueryClient()) =>
  renderHook(hook, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      </Provider>
    ),
  }).result;

describe('names', () => {
  const named = (details: Partial<Equity>) => normalizeEquityData(equity('A', details));

  // A currency with a translation gets its name, another its code. Shares use the short name by
  // default and funds the long one. An empty short name is kept by default, but gives way to the
  // long one when `short` is asked for. Bundle symbols are matched by exact case, so "top" doesn't
  // name TOP.
  test.each<[string, AssetEntry, Parameters<typeof getAssetName>[1]]>([
    ['Euro', normalizePtlAssetData(ptlAsset('EUR')), {}],
    ['MXN', normalizePtlAssetData(ptlAsset('MXN')), {}],
    ['Short', named({}), {}],
    ['Long', named({}), { length: 'long' }],
    ['Long', named({ type: 'etf' }), {}],
    ['', named({ short_name: '' }), {}],
    ['Long', named({ short_name: '' }), { length: 'short' }],
    ['Top 10', bundle(), { cmsBundles: [{ symbol: 'TOP', name: 'Top 10' }] }],
    ['TOP', bundle(), { cmsBundles: [{ symbol: 'top', name: 'Top 10' }] }],
  ])('%p is the name in case %#', (name, entry, options) => {
    expect(getAssetName(entry, options)).toBe(name);
  });

  // The backend's name stays for English and for what isn't a currency, such as SOL.
  test.each([
    ['ARS', 'Argentine Peso', 'fr', 'Peso argentin'],
    ['ARS', 'Argentine Peso', 'en', 'Argentine Peso'],
    ['SOL', 'Solana', 'fr', 'Solana'],
  ])('%s, which the backend calls %s, is in "%s" the %s', (asset, name, language, expected) => {
    expect(translateCurrency({ asset, name }, language)).toBe(expected);
  });
});

test('a bundle trades when all its coins do, or when it holds an equity', () => {
  const ptlAssets = { BTC: ptlAsset('BTC'), NEW: ptlAsset('NEW', 'soon') };
  // In order: no parts, a tradable coin, a coin that is not tradable yet beside one that is, and
  // the same untradable coin beside an equity, which is enough to let the bundle trade.
  const bundles = [
    bundle(),
    bundle(['BTC', 'currency']),
    bundle(['BTC', 'currency'], ['NEW', 'currency']),
    bundle(['NEW', 'currency'], ['BIG', 'equity']),
  ];
  expect(bundles.map((one) => isBundleTradable(one, ptlAssets))).toEqual([
    false,
    true,
    false,
    true,
  ]);
});

test("a bundle's performance weighs its parts at their current prices", () => {
  const book = { bid: 1, bid_qty: 1, ask: 1, ask_qty: 1 };
  const day = { last: 1, high: 1, low: 1, volume: 1, vwap: 1, change: 0 };
  // Changes are set in percent, while the performance comes out as a fraction.
  const setChange = (symbol: string, change_pct: number) =>
    tickersStore$.tickers[symbol]?.set({ symbol, ...book, ...day, change_pct });
  const both = bundle(['BTC', 'currency', 0.75], ['ETH', 'currency', 0.25]);
  setChange('BTC/USD', 4);
  // ETH has no price yet, so the result is 0 and not the part that BTC alone would give.
  expect(calculateBundlePerformance(both)).toBe(0);
  setChange('ETH/USD', -8);
  // 0.75 × 4 - 0.25 × 8 = 1 percent, or 0.01.
  expect(calculateBundlePerformance(both)).toBeCloseTo(0.01, 6);
  // A share may have the code of a coin.
  expect(calculateBundlePerformance(bundle(['ETH', 'equity', 1]))).toBe(0);

  // Bundles are sorted anew by each further price, but not by its ticks.
  const calculation = render(useBundlePerformanceCalculation);
  // Compared by identity: a first price for BIGx gives a new calculation, and its next tick keeps
  // the same one.
  const first = calculation.current;
  act(() => setChange('BIGx/USD', 3));
  const second = calculation.current;
  expect(second).not.toBe(first);
  act(() => setChange('BIGx/USD', 4));
  expect(calculation.current).toBe(second);
});

test('references are resolved in their order, each among its own class', async () => {
  signIn('US');
  // BTC exists, but as a coin and not as an equity; no bundle is known at all.
  const missing = [
    { asset: 'BTC', asset_class: 'equity' },
    { asset: 'TOP', asset_class: 'bundle' },
  ];
  const result = render(() =>
    useAssetsWithData([
      { asset: 'BIGx', asset_class: 'tokenized_asset' },
      { asset: 'NEWx', asset_class: 'tokenized_asset' },
      ...missing,
      { asset: 'BIG', asset_class: 'equity' },
      { asset: 'BTC', asset_class: 'currency' },
    ]),
  );
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  // The order is that of the request, with the missing ones left out. NEWx has no equity to take a
  // name from, so it goes by its own code, yet its ticker still drops the x.
  expect(result.current.assets.map((entry) => enhanceAssetForDisplay(entry))).toMatchObject([
    { key: 'tokenized_asset:BIGx', ticker: 'BIG', name: 'Short' },
    { key: 'tokenized_asset:NEWx', ticker: 'NEW', name: 'NEWx' },
    { key: 'equity:BIG', ticker: 'BIG', name: 'Short' },
    { key: 'currency:BTC', ticker: 'BTC', name: 'Bitcoin' },
  ]);
  // One request covers the equities and the shares behind the tokenized assets: BIGx adds BIG,
  // which is asked for once, and NEWx adds NEW.
  expect(equityQueries).toMatchObject([{ symbols: ['BIG', 'BTC', 'NEW'] }]);
  expect(result.current.errorAssets).toEqual(missing);
});

// Visitors ask for delayed prices straight away. Signed-in customers ask for live ones, even
// though the query says delayed, and fall back after a 400 but not after a 500, nor when the retry
// is turned off.
test.each([
  [{ isAuthenticated: false }, 200, ['true'], true],
  [{ isAuthenticated: true }, 200, [undefined], true],
  [{ isAuthenticated: true }, 400, [undefined, 'true'], true],
  [{ isAuthenticated: true }, 500, [undefined], false],
  [{ isAuthenticated: true, retryOnAuthFailure: false }, 400, [undefined], false],
])('%j, answered %i for live prices, asks with delayed %j', async (who, status, delayed, gets) => {
  liveStatus = status;
  // A rejection is one of the expected outcomes, so it is collected here and not thrown.
  const [outcome] = await Promise.allSettled([
    getAllEquitiesWithPolicy({ query: { delayed: true }, ...who }),
  ]);
  expect(outcome.status === 'fulfilled').toBe(gets);
  expect(equityQueries.map((query) => query.delayed)).toEqual(delayed);
});

test('a search merges stocks and funds by size, page by page, unless it has a term', async () => {
  const result = render(() => useEquitiesSearch({ pageSize: 1 }));
  // One stock and one fund are asked for, a page each, and merged by size: 90 before 10.
  await waitFor(() => expect(codesOf(result.current.flattenedPages)).toEqual(['BIG', 'FUND']));
  act(() => result.current.fetchMore());
  await waitFor(() =>
    expect(codesOf(result.current.flattenedPages)).toEqual(['BIG', 'FUND', 'SMALL']),
  );
  // Two requests for the first pages and one for the second page of stocks; the funds had no more
  // to fetch.
  expect(equityQueries).toHaveLength(3);

  const entries = EQUITIES.map((one) => normalizeEquityData(one));
  const pages = { stockPages: entries.slice(0, 2), etfPages: entries.slice(2) };
  // By best match the order of the pages stands, stocks and then funds, so SMALL with 9 stays
  // ahead of FUND with 10.
  expect(composeEquitiesSearchPages({ ...pages, sortBy: 'best_match' })).toEqual(entries);
});

test('a search for tokenized assets gives the twins that exist, under their own codes', async () => {
  const result = render(() => useEquitiesSearch({ asset_class: 'tokenized_asset' }));
  // SMALL and FUND are equities too, but no SMALLx or FUNDx is listed.
  await waitFor(() => expect(codesOf(result.current.flattenedPages)).toEqual(['BIGx']));
});

test('a profile that names no country yet ends the wait for the equities', async () => {
  signIn();
  // The profile is there although its country is empty, and that is what ends the loading.
  loadProfile('');
  const config = render(useIsEquitiesEnabled);
  await waitFor(() => expect(config.current).toMatchObject({ enabled: true, isLoading: false }));
});

test('a customer in the EEA finds the stocks prefetched, and is never shown a fund', async () => {
  // Entries stay fresh for a minute, so the search and the lists can use what was prefetched
  // without asking again.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: 60_000 } } });
  signIn();
  const config = render(() => {
    usePrefetchEquities({ isAppLoaded: true });
    return useIsEquitiesEnabled();
  }, client);
  // Until the profile is there, nothing is offered and funds count as hidden.
  expect(config.current).toMatchObject({ enabled: false, canSeeETFs: false, isLoading: true });

  act(() => loadProfile('DE'));
  await waitFor(() => expect(config.current).toMatchObject({ canTrade: true, canSeeETFs: false }));
  const search = render(() => useEquitiesSearch(), client);
  await waitFor(() => expect(codesOf(search.current.flattenedPages)).toEqual(['BIG', 'SMALL']));
  const list = (tab: string) => render(() => useFilteredEquities('mostPopular', tab), client);
  const [all, funds] = [list('all'), list('etf')];
  // Once the full list has come, the empty list of funds is a result and not a list still loading.
  await waitFor(() => expect(codesOf(all.current.data)).toEqual(['BIG', 'SMALL']));
  expect(funds.current.data).toEqual([]);
  // Holds for the prefetch as well: funds are never requested, not merely filtered out afterwards.
  expect(equityQueries.every(({ subclass }) => subclass === 'stock')).toBe(true);
});

// A fund pairs with its twin only where funds are shown. BIG and BIGx pair without being in the
// map, BIG doesn't pair with the currency COINx, and without an equity there is no pair.
test.each([
  ['BIG', 'BIGx', false, true],
  ['FUND', 'FUNDx', false, false],
  ['FUND', 'FUNDx', true, true],
  ['BIG', 'COINx', true, false],
  [undefined, 'BIGx', true, false],
])('%s and %s, with funds shown %p, are one asset: %p', (equitySymbol, twin, canSeeETFs, isOne) => {
  const assetsMap = { FUND: { type: 'etf' }, COINx: { asset_class: 'currency' } };
  const pair = { equitySymbol, tokenizedAssetSymbol: twin };
  expect(canUseEquityAsUnifiedCounterpart({ ...pair, canSeeETFs, assetsMap })).toBe(isOne);
});
