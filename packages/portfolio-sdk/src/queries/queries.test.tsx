/*
 * Runs the package's hooks against a stubbed fetch that answers from a fixed table and records
 * what was sent. Each test builds its own app with createApp, renders hooks inside it, and then
 * checks both the data that screens receive and the requests that went out. The record and the
 * stub are set up anew before each test.
 */
import { decodeQuery, setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  type AssetCategory,
  createGetPortfolioDetailQueryOptions,
  type PortfolioSdkSettings,
  PortfolioSdkSettingsProvider,
  useAllAssetsEverOwned,
  useAssetAllocations,
  useAssetLockedFundsFromPortfolioDetail,
  useHistoricalBalancesDataPointsForAssetCategories,
  useHistoricalBalanceValuesChartData,
  usePortfolioDetail,
  usePortfolioDetailMap,
  usePortfolioSummary,
  useStartTimestampForHistoricalTimescale,
  useUsdQuoteRate,
} from '..';

interface SentRequest {
  route: string;
  query: Record<string, unknown>;
  initiator: string | null;
}

/**
 * The detail answer lists this asset twice, with balances 2 and 9, which tells its readers apart.
 * Locked funds takes the first entry, where 2 held and 1 tradable give 1 locked; the map keeps the
 * last, with 9.
 */
const BTC = { asset: 'BTC', cash_balance: '2', cash_value: '10', avail_trade: '1' };

/**
 * Kept outside the hook callback so that the array stays the same object from one render to the
 * next.
 */
const CATEGORIES: AssetCategory[] = ['spot'];

/**
 * Keyed by path without the internal prefix. The rates hold the reverse pair first, which a lookup
 * for the dollar has to pass over, and the wanted rate in exponent form.
 */
const answers: Record<string, unknown> = {
  '/portfolio/summary': { portfolio_value: '10' },
  '/portfolio/detail': { currency: 'EUR', assets: [BTC, { ...BTC, cash_balance: '9' }] },
  '/portfolio/history': {
    dates: [5, 6],
    categories: { spot: ['1', '2'] },
    pnl_types: {},
    transfers: ['1', '1'],
  },
  '/account/balance': [{ asset: 'BTC', class: 'currency' }],
  '/markets/assets/rates': [
    { base: 'EUR', quote: 'USD', rate: '3' },
    { base: 'USD', quote: 'EUR', rate: '9e-1' },
  ],
};

let requests: SentRequest[] = [];

/**
 * A new query client for each call keeps cached answers from leaking between tests, and without
 * retries a failure shows at once. The given settings are spread last and override the defaults;
 * polling stays off unless an interval is passed.
 */
function createApp(settings: Partial<PortfolioSdkSettings> = {}, pollEvery?: number) {
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <PortfolioSdkSettingsProvider
        isAuthenticated
        quoteCurrency="EUR"
        sdkConfig={{ platform: 'consumer-mobile' }}
        periodicBalanceInvalidationEnabled={pollEvery !== undefined}
        balanceInvalidationInterval={pollEvery}
        {...settings}
      >
        {children}
      </PortfolioSdkSettingsProvider>
    </QueryClientProvider>
  );
  return { queryClient, wrapper };
}

beforeEach(() => {
  requests = [];
  setZwebRequestConfig({ domain: 'https://backend.test', getCsrfAuthToken: () => 'token' });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    // The URL constructor takes only absolute addresses when it has no base, hence the domain in
    // the configuration above.
    const { pathname, search } = new URL(String(input));
    const route = pathname.replace('/api/internal', '');
    const initiator = new Headers(init?.headers).get('x-initiated-through');
    requests.push({ route, query: decodeQuery(search), initiator });
    // For a path that the table lacks, JSON.stringify drops the undefined result and the body
    // holds only the empty error list.
    return new Response(JSON.stringify({ result: answers[route], errors: [] }));
  });
});
afterEach(() => jest.restoreAllMocks());

test('screens share the answer that the start of the app has fetched', async () => {
  const { queryClient, wrapper } = createApp();
  await queryClient.fetchQuery({
    ...createGetPortfolioDetailQueryOptions({
      params: {
        query: { preferred_asset_name: 'new', quote: { asset: 'EUR', class: 'currency' } },
      },
    }),
    staleTime: 5000,
  });
  // There is no waiting here: the data must be present on the first render, which needs the hook's
  // query key to equal the one built by hand above. The hook also sends an initiator header that
  // the first call lacks, so headers must stay out of the key.
  const { result } = renderHook(() => usePortfolioDetail(), { wrapper });
  expect(result.current.data?.currency).toBe('EUR');
});

test('the account and the initiator come from the caller, else from the settings', async () => {
  const { wrapper } = createApp({ defaultAccountId: 'main' });
  renderHook(
    () => {
      // The two summaries differ in account and the third hook asks for the detail, so no two of
      // them share a cached query and three requests go out.
      usePortfolioSummary();
      usePortfolioSummary({ params: { accountId: 'other' } });
      // Names an initiator twice, in the request's headers and in the hook's option; the expected
      // 'own' shows that the header wins over 'trade'.
      useAssetLockedFundsFromPortfolioDetail({
        params: { asset: 'BTC', options: { headers: { 'x-initiated-through': 'own' } } },
        options: { xInitiatedThrough: 'trade' },
      });
    },
    { wrapper },
  );
  await waitFor(() => expect(requests).toHaveLength(3));
  expect(requests.map(({ query, initiator }) => [query.account_id, initiator])).toEqual([
    ['main', '@frontend/portfolio-sdk'],
    ['other', '@frontend/portfolio-sdk'],
    ['main', 'own'],
  ]);
  expect(requests[0]?.query.quote).toEqual({ asset: 'EUR', class: 'currency' });
});

test('what screens read of the holdings', async () => {
  const { wrapper, queryClient } = createApp();
  // Four of these five hooks read the same detail answer, each through its own selection; only the
  // list of assets ever owned asks for the account balance.
  const { result } = renderHook(
    () => ({
      map: usePortfolioDetailMap(),
      allocations: useAssetAllocations({ options: { select: Object.keys } }),
      locked: useAssetLockedFundsFromPortfolioDetail({ params: { asset: 'BTC' } }),
      unknown: useAssetLockedFundsFromPortfolioDetail({ params: { asset: 'ETH' } }),
      everOwned: useAllAssetsEverOwned({ enabled: true }),
    }),
    { wrapper },
  );
  const { map } = result.current;
  // Before the first answer the map's data is an empty object, not undefined, so lists can read
  // from it without a check.
  expect([map.data, map.isLoading]).toEqual([{}, true]);

  await waitFor(() => expect(result.current.everOwned.assets).toHaveLength(1));
  expect(result.current.map.data).toEqual({
    portfolioDetailMap: { BTC: { ...BTC, cash_balance: '9' } },
    portfolioDetailMapQuote: 'EUR',
  });
  expect(result.current.allocations.data).toEqual(['BTC']);
  expect(result.current.locked.data).toEqual({ lockedBalance: '1' });
  // The selection throws for an asset that is not held. The error reaches only the hook that
  // selected it, while the others keep their data from the same answer.
  expect(result.current.unknown.error?.message).toBe('Asset not found in getPortfolioDetail');

  const loaded = result.current.map;
  await act(() => queryClient.invalidateQueries());
  // Compares identity, not content: the refetch brings an equal answer, the cache keeps the
  // selected object, and so the memoised record is not rebuilt.
  expect(result.current.map).toBe(loaded);
});

test('signed out, nothing is asked for', () => {
  const { wrapper } = createApp({ isAuthenticated: false });
  // The second hook asks to be enabled explicitly, and being signed out still overrules it.
  renderHook(() => [usePortfolioSummary(), usePortfolioDetail({ options: { enabled: true } })], {
    wrapper,
  });
  expect(requests).toEqual([]);
});

test('the rate of the dollar is plain text, and that to itself needs no request', async () => {
  const { wrapper } = createApp();
  const { result, rerender } = renderHook(({ currency }) => useUsdQuoteRate(currency), {
    wrapper,
    initialProps: { currency: 'USD' },
  });
  expect(result.current).toMatchObject({ data: '1', isLoading: false });
  expect(requests).toEqual([]);
  rerender({ currency: 'EUR' });
  // The table's '9e-1' has to arrive as '0.9'.
  await waitFor(() => expect(result.current.data).toBe('0.9'));
  expect(requests[0]?.query).toEqual({
    base: [{ class: 'currency', name: 'USD' }],
    quote: [{ class: 'currency', name: 'EUR' }],
  });
  rerender({ currency: 'GBP' });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // The stub gives the same two rates whatever is asked, and neither leads from USD to GBP. A
  // missing pair is no error, just undefined data.
  expect(result.current).toMatchObject({ data: undefined, error: null });
});

test('a new balance draws the history anew without asking for it', async () => {
  const { wrapper } = createApp();
  const initialProps: { current: number; startTime?: number } = { current: 3 };
  const { result, rerender } = renderHook(
    ({ current, startTime }: typeof initialProps) => ({
      points: useHistoricalBalancesDataPointsForAssetCategories({
        assetCategories: CATEGORIES,
        quote: 'EUR',
        current,
        startTime,
      }),
      chart: useHistoricalBalanceValuesChartData({
        params: { timescale: 'ALL', currentValue: current },
        options: { select: ({ data }) => data.result.map(({ value }) => value) },
      }),
    }),
    { wrapper, initialProps },
  );
  // The history holds 1 and 2, and the current value 3 takes the place of the last point.
  await waitFor(() => expect(result.current.chart.data).toEqual([1, 3]));
  // Without a start time the data points are not being fetched, though the chart beside them has
  // loaded.
  expect(result.current.points.isFetching).toBe(false);

  rerender({ current: 3, startTime: 1500 });
  await waitFor(() => expect(result.current.points.data?.chartData.at(-1)?.value).toBe(3));
  // The start time goes in as milliseconds and is sent in seconds, 1500 becoming '1.5'.
  expect(requests.at(-1)?.query).toMatchObject({
    start_date: '1.5',
    resolution: '100',
    selected_asset_categories: ['spot'],
  });
  const { length } = requests;
  rerender({ current: 4, startTime: 1500 });
  // Read straight after the render, without waiting: the current value is worked into the cached
  // answer and must not be part of the query key, or the change from 3 to 4 would cause a request.
  expect(result.current.points.data?.chartData.at(-1)?.value).toBe(4);
  expect(requests).toHaveLength(length);
});

test('only the start of all time is asked for', async () => {
  const { wrapper } = createApp();
  const { result, rerender } = renderHook(
    ({ timescale }: { timescale: '24H' | 'ALL' }) =>
      useStartTimestampForHistoricalTimescale(timescale, { endTime: 86_400_001 }),
    { wrapper, initialProps: { timescale: '24H' } },
  );
  // One day is 86,400,000 ms, so an end time of 86,400,001 gives 1 by arithmetic alone, with no
  // loading state.
  expect(result.current).toEqual({ data: 1, isLoading: false, error: null });
  expect(requests).toEqual([]);
  rerender({ timescale: 'ALL' });
  // The first date in the history answer is 5 seconds, which is 5000 in milliseconds.
  await waitFor(() => expect(result.current.data).toBe(5000));
});

test('balances can be asked for anew in an interval', async () => {
  const { wrapper } = createApp({}, 20);
  const { unmount } = renderHook(() => usePortfolioSummary(), { wrapper });
  // More than two means the first load and at least two further fetches, 20 ms being the interval.
  await waitFor(() => expect(requests.length).toBeGreaterThan(2));
  unmount();
});
