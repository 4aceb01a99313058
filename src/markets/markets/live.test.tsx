/*
 * Renders hooks and rows inside the app, on a sandbox backend, and checks the figures they give as
 * prices, customers and settings change. `renderHook` hands back an object whose `current` follows
 * the latest render, and `tick` writes a price into the ticker store that the hooks read. What
 * comes from the backend is awaited with `waitFor` before anything that relies on it is checked.
 * The Redux store and the ticker store belong to their modules, so values set by one test are not
 * reset by the code here.
 */
import { setQuote } from '@frontend/app-core';
import { useIsLoadingMarket, useMarket, useMarketsSearch } from '@frontend/markets-search';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { accountPreferencesSelector } from '@frontend/monorepo-user-account-legacy';
import {
  equityTickersStore$,
  isTickerFollowed,
  type SpotV2Ticker,
  tickersStore$,
} from '@frontend/monorepo-websocket-legacy';
import {
  equitiesTraderOnboardingFlowSelector,
  loadKycAndProfileInfo,
} from '@frontend/onboarding-mobile';
import { submitKycFlow } from '@frontend/zweb-internal-handlers';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Profiler } from 'react';
import { useSelector } from 'react-redux';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { loadAssets } from '../../base/appLoading/appLoadingSlice';
import { store } from '../../base/store/store';
import { useIsEquitiesEnabled } from './equities/equitiesConfig';
import { useUnifiedSearchTickerInfo } from './equities/holdex';
import { useFilteredAssetsAndEquities } from './filters/useFilteredAssetsAndEquities';
import { AssetPercentage } from './holdings/AssetPercentage';
import { usePortfolioAssetCashBalance, usePortfolioAssetDetail } from './holdings/portfolioDetail';
import type { Prices } from './prices/conversionPath';
import { useAssetPriceInfo } from './prices/useAssetPriceInfo';
import { useFormattedPrice } from './prices/useFormattedPrice';
import { useLiveFigure } from './prices/useLiveFigure';
import { useUSDGAutoConvert } from './prices/useUSDGAutoConvert';
import { AssetRow } from './rows/AssetRow';
import { RowChange } from './rows/RowFigures';
import { useBundleAllocationObservable, useBundlePerformanceByType } from './useBundlePerformance';

/**
 * One backend serves all tests here; they bend it with `situations`, by customer, and with
 * `fault`, by route.
 */
const backend = runSandbox();

/**
 * Runs the hook in a component that shows nothing. Callers must read `result.current` anew in each
 * check, since a value taken out of it stays that of an older render.
 */
async function renderHook<Result>(useHook: () => Result, customer?: string) {
  // The cast is needed because `current` is missing until the component first renders.
  const result = {} as { current: Result };
  await renderApp(
    () => {
      result.current = useHook();
      return null;
    },
    { customer },
  );
  return result;
}

const Share = () => <AssetPercentage asset="BTC" />;

/**
 * Other pairs keep their tickers, as the map is copied and one entry replaced, which also works
 * for a pair that had none. `act` flushes the renders that follow, so a check may come right after
 * a tick.
 */
const tick = (symbol: string, last: number) =>
  act(() => {
    // The cast lets the ticker do without its remaining fields, such as bid and ask.
    const ticker = { symbol, last, high: last, low: last, change_pct: 1 } as SpotV2Ticker;
    tickersStore$.tickers.set({ ...tickersStore$.tickers.peek(), [symbol]: ticker });
  });

test('rows name every class of asset, and a tick renders only the row whose price moved', async () => {
  // Gets the id of a row for each commit that the row's `Profiler` reports; the timings are
  // dropped, so that calls can be compared exactly.
  const renders = jest.fn();
  const assets = [
    { asset: 'BTC' },
    { asset: 'LTC' },
    { asset: 'ALDV', asset_class: 'equity' },
    { asset: 'ALDVx', asset_class: 'tokenized_asset' },
    { asset: 'DELISTED', asset_class: 'equity' },
  ];
  await renderApp(() =>
    assets.map((asset) => (
      <Profiler key={asset.asset} id={asset.asset} onRender={(id) => renders(id)}>
        <AssetRow asset={asset} />
      </Profiler>
    )),
  );
  await screen.findByText('Bitcoin');
  // The pattern minds case: it finds the names of the share and of its tokenized twin, but not the
  // code ALDV.
  await waitFor(() => expect(screen.getAllByText(/^Ald[a-z]/)).toHaveLength(2));
  expect(screen.getAllByTestId('HoldexMark')).toHaveLength(1);
  // A visitor has no live ticker of a share, and gets the price of the list.
  await waitFor(() => expect(screen.getByTestId('Price-ALDV').textContent).toMatch(/^\$\d/));
  // Without any price the row shows a dash, not a zero.
  await waitFor(() => expect(screen.getByTestId('Price-DELISTED').textContent).toBe('–'));

  // The first tick puts a ticker in place before counting starts, so that the counted one is a
  // plain move from 1 to 1,234.5.
  tick('BTC/USD', 1);
  renders.mockClear();
  tick('BTC/USD', 1234.5);
  expect(screen.getByTestId('Price-BTC').textContent).toBe('$1,234.50');
  // One call in all: the BTC row rendered once, and the other four not at all.
  expect(renders.mock.calls).toEqual([['BTC']]);

  // Takes the coin's ticker as a template for the share's. Shares have a store of their own, so
  // this leaves BTC as it is, and the live 77 replaces the price of the list.
  const live = { ...tickersStore$.tickers.peek()['BTC/USD'], last: 77, is_extended_hours: false };
  act(() => equityTickersStore$.tickers['ALDV/USD']?.set(live as never));
  expect(screen.getByTestId('Price-ALDV').textContent).toBe('$77.00');
});

// The reader is wrapped in a mock to count how often the figure is worked out.
test('a figure rests while nobody sees it, and is right as it is shown again', async () => {
  const read = jest.fn((prices: Prices) => prices.tickers['BTC/USD']?.last);
  const result = await renderHook(() => useLiveFigure(read));
  const show = (visibilityState: DocumentVisibilityState) => {
    // The getter is mocked before the event is fired, since a listener looks at the state when it
    // hears the event. Mocking alone would notify nobody.
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibilityState);
    fireEvent(document, new Event('visibilitychange'));
  };
  tick('BTC/USD', 1);
  expect(result.current).toBe(1);
  show('hidden');
  // Cleared only once the page is hidden, so that reads for the first tick don't count.
  read.mockClear();
  tick('BTC/USD', 2);
  expect(read).not.toHaveBeenCalled();
  show('visible');
  // No further tick is needed: becoming visible is enough to catch up from 1 to 2.
  expect(result.current).toBe(2);
});

test('a bundle of shares and coins moves with both', async () => {
  const parts = [
    { asset: 'ALDV', asset_class: 'equity' },
    { asset: 'LTC', asset_class: 'currency' },
  ];
  const allocations = parts.map((asset) => ({ asset, weight: 50 }));
  // The cast allows a bundle that has nothing but its allocations.
  const bundle = { data: { allocations } } as never;
  await renderHook(() => useBundlePerformanceByType(bundle), 'demo@vorlan.test');
  // Using the hook is enough to have the ticker of the coin followed; nothing else here asks for
  // LTC/USD.
  await waitFor(() => expect(isTickerFollowed('LTC/USD')).toBe(true));
});

test('a change has an arrow in place of its sign, which only screen readers are told', async () => {
  await renderApp(() =>
    [0.0123, -0.5, 0].map((change) => <RowChange key={change} change={change} />),
  );
  // Looked up by accessible name, which keeps the sign: -0.5 is found as "-50.00%", though its
  // text reads "50.00%". A missing name makes the lookup throw.
  const shown = ['+1.23%', '-50.00%', '0.00%'].map((name) => screen.getByRole('img', { name }));
  expect(shown.map(({ textContent }) => textContent)).toEqual(['1.23%', '50.00%', '0.00%']);
  // Zero has neither a sign nor an arrow.
  expect(shown.map((change) => change.querySelectorAll('svg').length)).toEqual([1, 1, 0]);
});

test('USDG is one dollar, is written as dollars, and is offered for the proceeds of a sale', async () => {
  setMockedFlags({ autoConvertInSell: true });
  const result = await renderHook(
    () => ({
      info: useAssetPriceInfo('USDG'),
      price: useFormattedPrice({ assetName: 'USDG', price: 110, comparablePrice: 100 }),
      ...useUSDGAutoConvert(),
    }),
    'demo',
  );
  // Reads `current` on each call, so that a retry by `waitFor` asks the newest function and not
  // the one of the first render.
  const showsRow = (spendAssetCode: string) =>
    result.current.getShouldShowReceiveRow({
      tradeType: 'sell',
      spendAssetCode,
      receiveAssetCode: 'USD',
    });
  // Waiting for the row with BTC first makes the next check mean something: before the flag and
  // the data are in, the answer might be false for any asset.
  await waitFor(() => expect(showsRow('BTC')).toBe(true));
  expect(showsRow('USDG')).toBe(false);
  expect(result.current.info).toMatchObject({ price: 1, change: 0 });
  // From 100 to 110 is (110 - 100) / 100 = 0.1, which is written as +10.00%.
  expect(result.current.price).toEqual({
    formattedPrice: '$110.00',
    percentChange: '+10.00%',
    percentChangeValue: 0.1,
  });
});

test.each([
  ['demo', 'WBRD · WBRDx'],
  ['totp', 'WBRDx'],
])('%s, who may or may not see funds, reads a tokenized one as %s', async (customer, fund) => {
  setMockedFlags({
    unifiedEquitiesHoldex: true,
  });
  // Who can't even apply for a stock account is shown no stocks at all.
  await backend.situations({ 'totp@vorlan.test': ['noStockAccount'] });
  const assetClass = 'tokenized_asset';
  const result = await renderHook(
    () => [
      useUnifiedSearchTickerInfo({ assetName: 'WBRDx', assetClass }).tickerText,
      useUnifiedSearchTickerInfo({ assetName: 'ALDVx', assetClass }).tickerText,
    ],
    customer,
  );
  // ALDVx is paired with its share for both customers, so a fund without its pair is due to the
  // fund and not to pairing as such.
  await waitFor(() => expect(result.current).toEqual([fund, 'ALDV · ALDVx']));
});

test('where nothing trades against the customer’s currency, its rate gives the prices', async () => {
  const asset = { asset: 'BTC', asset_class: 'currency' };
  const bundle = [{ asset, weight: '1' }];
  const info = await renderHook(() => {
    useBundleAllocationObservable(bundle);
    return useAssetPriceInfo('BTC');
  }, 'demo');
  // The account's own currency comes with its preferences.
  await waitFor(() => expect(accountPreferencesSelector(store.getState())).toBeDefined());
  // Set after the preferences have come, as they could otherwise replace it. `void` keeps `act`
  // from being handed the result of the dispatch, which it would treat as asynchronous if it were
  // a promise.
  act(() => void store.dispatch(setQuote('ARS')));
  tick('BTC/USD', 50_000);
  // About 47.5 million pesos. A precision of -6 allows a difference of up to 500,000, roughly 1%,
  // so the rate needn't match to the last digit.
  await waitFor(() => expect(info.current?.price).toBeCloseTo(50_000 / 0.001052, -6));
  await waitFor(() => expect(isTickerFollowed('BTC/USD')).toBe(true));
  // Only the coin's ticker is followed; the rate of the peso doesn't come from a ticker of its
  // own.
  expect(isTickerFollowed('ARS/USD')).toBe(false);
  act(() => void store.dispatch(setQuote('USD')));
  // Against the dollar the last price is taken as it is, hence the exact comparison.
  await waitFor(() => expect(info.current?.price).toBe(50_000));
});

test('stocks stay on offer while the broker still opens the account that was applied for', async () => {
  await backend.situations({ 'demo@vorlan.test': ['noStockAccount'] });
  const result = await renderHook(
    () => ({
      hasFlow: useSelector(equitiesTraderOnboardingFlowSelector) !== undefined,
      equities: useIsEquitiesEnabled(),
    }),
    'demo',
  );
  await waitFor(() => expect(result.current.hasFlow).toBe(true));
  // From here on the account comes back empty, as it does while it is still being opened.
  await backend.fault({ route: 'GET /equities/account', body: { error: [], result: {} } });
  const terms = { alpaca_terms_approval: true, alpaca_electronic_signature_consent: true };
  // Sent one after another, as each step of the flow has to be answered before the next.
  for (const payload of [{}, { self_reported_pep: false }, terms])
    await submitKycFlow({ path: { id: 'equities_onboarding' }, payload });
  // The store learns that the flow is over only by loading it again.
  act(() => void store.dispatch(loadKycAndProfileInfo()));
  await waitFor(() => expect(result.current.hasFlow).toBe(false));
  await waitFor(() =>
    expect(result.current.equities).toMatchObject({ enabled: true, isFetching: false }),
  );
});

test('what is not held has no balance, and the next customer has no share of the last one', async () => {
  const result = await renderHook(
    () => ({
      held: usePortfolioAssetDetail({ asset: 'BTC', assetClass: 'currency' }).data,
      namesake: usePortfolioAssetDetail({ asset: 'BTC', assetClass: 'equity' }).data,
      other: usePortfolioAssetCashBalance({ asset: 'FEE' }).data,
    }),
    'demo',
  );
  // The held coin is awaited first, because data that hasn't loaded is undefined too. After that,
  // undefined for the equity of the same code and for FEE means not held.
  await waitFor(() => expect(result.current.held?.total_cash_balance).toBeGreaterThan(0));
  expect(result.current).toMatchObject({ namesake: undefined, other: undefined });

  cleanup();
  const { unmount } = await renderApp(Share, { customer: 'demo' });
  await screen.findByText(/%$/);
  unmount();
  await renderApp(Share, { customer: 'empty' });
  // Checked without waiting, so a share left over from the previous customer would be caught.
  expect(screen.queryByText(/%$/)).toBeNull();
});

test('coins and shares stand in one order', async () => {
  const result = await renderHook(() => ({
    popular: useFilteredAssetsAndEquities('mostPopular', 'all').assets,
    stablecoins: useFilteredAssetsAndEquities('stablecoins', 'all').assets,
    fiat: useFilteredAssetsAndEquities('mostPopular', 'forex'),
  }));
  act(() => void store.dispatch(loadAssets()));
  await waitFor(() => {
    expect(result.current.popular.map(({ asset }) => asset)).toEqual(
      expect.arrayContaining(['BTC', 'ALDV']),
    );
  });
  // Both lists are taken from one render, after coins and shares have arrived.
  const { popular, stablecoins } = result.current;
  expect(popular.some(({ subclass }) => subclass === 'stable_coin')).toBe(false);
  expect(stablecoins.every(({ subclass }) => subclass === 'stable_coin')).toBe(true);
  // A currency shows once it has a price, under the name that customers know.
  const euro = expect.objectContaining({
    asset: 'EUR',
    data: expect.objectContaining({ name: 'Euro' }),
  });
  await waitFor(() =>
    expect(result.current.fiat).toMatchObject({
      assets: expect.arrayContaining([euro]),
      isFetching: false,
    }),
  );
});

test('a market is fetched into the cache, and a search ends with its last page', async () => {
  const filters = { symbol: ['BTC/USD', 'BTC/EUR', 'ETH/BTC', 'ETH/USD'] };
  // `unasked` is disabled and so stays undefined, while the search asks for four symbols in pages
  // of two.
  const result = await renderHook(() => ({
    market: useMarket('forex', 'BTC/EUR'),
    unasked: useMarket('forex', 'ETH/EUR', { enabled: false }),
    isLoading: useIsLoadingMarket('forex', 'BTC/EUR'),
    search: { ...useMarketsSearch({ filters, perPage: 2 }) },
  }));
  await waitFor(() =>
    expect(result.current).toMatchObject({
      market: { quote_asset_name: 'EUR' },
      unasked: undefined,
      isLoading: false,
      search: { hasNextPage: true },
    }),
  );
  await act(() => result.current.search.fetchNextPage());
  // The pages are joined into one list: 2 + 2 = 4 markets, after which no page is left.
  await waitFor(() => expect(result.current.search.data).toHaveLength(4));
  expect(result.current.search.hasNextPage).toBe(false);
});
