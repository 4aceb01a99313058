/*
 * Drives the search through the rendered app against a sandboxed backend, by typing and pressing
 * as a customer would. Faults on single routes delay, fail or lose an answer, and are mostly
 * lifted again to see the screen recover. The store and the query client are shared by the whole
 * file, so each test first waits for the asset list, and the test that fills the cache with sparse
 * answers has to stay last.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  clearFuturesInstruments,
  setFuturesInstruments,
} from '@frontend/monorepo-websocket-legacy';
import { getUserAssetBlacklist } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { askAsTest } from '../../../testing/browserFetch';
import { profileLoaded, renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { loadAccountData, loadAssets } from '../../base/appLoading/appLoadingSlice';
import { assetsLoadedSelector } from '../../base/appLoading/assetsSlice';
import { toCallbackParam } from '../../base/navigation/callbackParam';
import { navigationRef } from '../../base/navigation/navigationRef';
import { setFavourites } from '../../base/preferences';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';
import { PerpsSearchList } from '../../trading/futures/contracts/PerpsSearchList';

import type { AppSearchParams } from './params';

// The real list draws nothing where nothing has a size.
jest.mock('@shopify/flash-list', () => {
  // Jest lifts a mock above the imports, so the factory has to require what it uses by itself.
  const { createElement } = jest.requireActual('react');
  const { FlatList } = jest.requireActual('react-native-web');
  return {
    // Up to 40 rows are drawn at first without any measuring, and a test may not find a row
    // further down.
    FlashList: (props: object) => createElement(FlatList, { ...props, initialNumToRender: 40 }),
  };
});

const sandbox = runSandbox();
/**
 * The spy has no replacement, so it records the calls and still lets them through.
 */
const tracked = jest.spyOn(trackingPlan, 'searchExecuted');

// The app's start asks for the list of assets, and these tests have no start.
beforeEach(async () => {
  // The spy lives as long as the file, and calls from earlier tests would count here too.
  tracked.mockClear();
  store.dispatch(loadAssets());
  await waitFor(() => expect(assetsLoadedSelector(store.getState())).toBe(true));
});

// With tokenized stocks, a search finds most stocks twice.
beforeEach(() => setMockedFlags({ tokenizedAssetsEnabled: false }));
// Some tests set flags of their own, which must not reach the next one.
afterEach(clearMockedFlags);

const open = (variant: AppSearchParams['variant']) =>
  renderRoute('Search', { customer: 'demo', params: { variant } });
/**
 * Here the search is nested in the `Trade` route, so its params go one level down. The cast turns
 * off their type check: the compiler won't notice a misspelt one.
 */
const openTrade = (params: object, customer = 'demo') =>
  renderRoute('Trade', { customer, params: { screen: 'Search', params } as never });
/**
 * Sets the whole value in one event, so a test that needs the steps of typing has to fire them
 * itself.
 */
const type = async (value: string) =>
  fireEvent.change(await screen.findByRole('searchbox'), { target: { value } });
const press = async (text: string) => fireEvent.click(await screen.findByText(text));

test('a term is searched and tracked once the typing pauses, and a stock despite an error', async () => {
  await open('explore');
  await screen.findByText('Bitcoin');
  const field = await screen.findByRole('searchbox');
  // Three changes without a pause, of which just the last may be tracked: one call, with
  // “quantera”.
  for (const value of ['q', 'quan', 'quantera']) fireEvent.change(field, { target: { value } });
  await waitFor(() => expect(tracked).toHaveBeenCalled());
  expect(tracked.mock.calls).toEqual([
    [{ searchKeywords: 'quantera', resultsReturnedCount: 1, isEquitiesEnabled: true }],
  ]);
  // The term has an “e” where the name has an “a”, so this takes a search that forgives a wrong
  // letter.
  expect(screen.getByText('Quantara')).toBeTruthy();
});

test('the own currency is found too', async () => {
  await open('explore');
  await type('dollar');
  await screen.findByText('US Dollar');
});

test('with the catalogue, a buy lists what other tabs hold, or suggests assets of its own', async () => {
  setMockedFlags({ tradeSearchApiAssetSelectors: true });
  await openTrade({ variant: 'buy', tab: 'stock' });
  await type('bitcoin');
  // Bitcoin is a coin and the open tab is for stocks, so the tab itself has nothing and the coins
  // follow from elsewhere.
  await screen.findByText('No results under Stocks');
  await screen.findByText('Bitcoin Cash');

  await type('zzzz');
  await screen.findByText(/Check the spelling of “zzzz”/);
  // The name has nothing in common with “zzzz”, so this button can't be a match and must be a
  // suggestion.
  expect(screen.getByRole('button', { name: 'Quantara' })).toBeTruthy();
});

test('a buy lists no currency that nothing trades against', async () => {
  await openTrade({ variant: 'buy', tab: 'forex' });
  await screen.findByText('Euro');
  // All are listed until it is known what can be traded, and a press waits for that.
  await waitFor(() => expect(screen.queryByText('MXN')).toBeNull());
  // Looked up again after the list has shrunk, since an emptied list would also be without the
  // peso.
  screen.getByText('Euro');
});

test.each([
  [{}, true],
  [{ defineParams: { tradeType: 'buy', preselectRecurringOrderInterval: 'week' } }, true],
  [{ preselectCustomOrder: true }, false],
])('a buy with %j offers bundles: %s', async (params, isOffered) => {
  await openTrade({ variant: 'buy', ...params });
  // The tabs and the list are awaited first: a missing tab proves nothing while the screen is
  // still being drawn.
  await screen.findByRole('tab', { name: 'Stocks' });
  await screen.findByText('Bitcoin');
  expect(screen.queryByRole('tab', { name: 'Bundles' }) !== null).toBe(isOffered);
});

test('a first recurring buy offers to link a bank, once, and keeps its interval', async () => {
  await openTrade({ variant: 'buy', preselectRecurringOrderInterval: 'month' }, 'empty');
  // The offer waits for the country and the banks, and whoever picks sooner gets it the next time.
  await profileLoaded();
  // Once no query is fetching, the banks have been answered for too, and the first pick can bring
  // the offer.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await press('Bitcoin');
  await press('Not now');
  await screen.findByRole('button', { name: /month/i });
  act(() => navigationRef.current?.goBack());
  // The second pick must lead straight to the order. Were the offer shown again, the button with
  // the interval would not be found, as nothing dismisses it here.
  await press('Ethereum');
  await screen.findByRole('button', { name: /month/i });
});

test('a conversion does not offer its other side, and hands the pick back', async () => {
  const onSelect = jest.fn();
  const conversionOtherAsset = { asset: 'BTC', asset_class: 'currency' };
  // The callback travels in the params of the route, for which it is wrapped first.
  await openTrade({
    variant: 'convertToExtended',
    conversionOtherAsset,
    onSelect: toCallbackParam(onSelect),
  });
  await screen.findByText('Ethereum');
  // Means something only after Ethereum has appeared, as before that no coin might be listed at
  // all.
  expect(screen.queryByText('Bitcoin')).toBeNull();
  await press('Ethereum');
  expect(onSelect.mock.calls).toMatchObject([[{ asset: 'ETH', asset_class: 'currency' }]]);
});

test('a conversion can bring the own currency, which a purchase has no use for', async () => {
  const onSelect = jest.fn();
  await openTrade({ variant: 'convertToExtended', onSelect: toCallbackParam(onSelect) });
  await type('dollar');
  await press('US Dollar');
  await waitFor(() => expect(onSelect).toHaveBeenCalled());
  await openTrade({ variant: 'buy' });
  await screen.findByText('Bitcoin');
  const starred = ['USD', 'JPY'].map((asset) => ({ asset, asset_class: 'currency' }));
  // Both currencies are starred, so the arrival of the yen shows that the favourites have been
  // applied. Only then does the absence of the dollar tell that a purchase leaves it out.
  act(() => void store.dispatch(setFavourites(starred)));
  await screen.findByText('Japanese Yen');
  expect(screen.queryByText('US Dollar')).toBeNull();
});

test('holdings that cannot be loaded are not taken for none', async () => {
  // This customer holds nothing, so a failure mistaken for an empty portfolio would bring the
  // offer to buy at once. The failure message has to come first, and the offer only after a retry
  // that succeeds.
  await sandbox.fault({ route: 'GET /portfolio/detail', status: 503 });
  await openTrade({ variant: 'sell' }, 'empty');
  await screen.findByTestId('FailureMessage');
  await sandbox.endFaults();
  await press('Try again');
  await press('Buy an asset');
  await screen.findByText('Bitcoin');
});

test('shares that are held are listed while it can’t be read what the customer is offered', async () => {
  await sandbox.fault({ route: 'GET /account/profile', status: 503 });
  await openTrade({ variant: 'sell' });
  await screen.findByText('Alder');
  await sandbox.endFaults();
});

test('a deposit leads with the own currency, and a search finds those held back', async () => {
  await renderRoute('Search', { customer: 'dutch', params: { variant: 'deposit' } });
  await screen.findByText('More currencies');
  // The text of the screen is read as one string, so the pattern checks the order too: the own
  // currency, the dollar, the button for the rest, and then the coins.
  expect(screen.getByTestId('SearchScreen').textContent).toMatch(
    /Cash.*EUR.*USD.*More currencies.*Crypto.*Bitcoin/,
  );
  expect(screen.queryByText('Japanese Yen')).toBeNull();
  await press('More currencies');
  await screen.findByText('Japanese Yen');

  // Misspelt on purpose, with an “e” left out, so the yen has to be found by a near match.
  await type('japanse');
  await waitFor(() => expect(screen.queryByText('Bitcoin')).toBeNull());
  await press('Japanese Yen');
  await screen.findByText('Deposit JPY');
});

test('a code is found also with the space that a keyboard adds', async () => {
  await open('priceAlerts');
  await screen.findByText('Bitcoin');
  await type('eth ');
  // Waits for the list to narrow, since Ethereum is there before the search as well and would
  // prove nothing.
  await waitFor(() => expect(screen.queryByText('Bitcoin')).toBeNull());
  await screen.findByText('Ethereum');
});

test('quick exclusions from bundles are all saved, and one that fails is taken back', async () => {
  await sandbox.beUnkind();
  await open('bundleAssetsBlacklist');
  const switchOf = (name: string) => screen.findByRole('switch', { name });
  const isOn = async (name: string) => (await switchOf(name)).getAttribute('aria-checked');
  // Holds back one save for three seconds, so that the second switch is pressed while the first
  // save is still under way.
  await sandbox.fault({ route: 'PUT /bundles/blacklist', answerDelayMs: 3000, times: 1 });
  fireEvent.click(await switchOf('Bitcoin'));
  // Leaving takes the switches off the screen, and the save that is under way has to outlive them.
  act(() => navigationRef.current?.goBack());
  await waitFor(() => expect(screen.queryByRole('switch')).toBeNull());
  act(() => navigationRef.current?.navigate('Search', { variant: 'bundleAssetsBlacklist' }));
  fireEvent.click(await switchOf('Solana'));
  const saved = async () => (await askAsTest(getUserAssetBlacklist)).data.result.assets;
  // Asks the backend and not the screen. Both codes must be there, which fails if the second save
  // writes a list that doesn't know of the first.
  await waitFor(async () => expect(await saved()).toEqual(['BTC', 'SOL']));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));

  // Now the answer gets lost, which leaves the app unable to tell from it whether the change was
  // saved.
  await sandbox.fault({ route: 'PUT /bundles/blacklist', loseAnswer: true, times: 1 });
  fireEvent.click(await switchOf('Solana'));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await sandbox.fault({ route: 'PUT /bundles/blacklist', status: 503 });
  fireEvent.click(await switchOf('Ethereum'));
  await screen.findByText(/couldn’t save that change/);
  // A switch that is on means excluded. Bitcoin keeps its exclusion, Solana stays switched off
  // although the answer was lost, and Ethereum goes back to off after its save failed.
  expect(await Promise.all(['Bitcoin', 'Solana', 'Ethereum'].map(isOn))).toEqual([
    'true',
    'false',
    'false',
  ]);
});

test('a simple list shows only what suits its tab', async () => {
  const assetNames = [
    { asset: 'ALDV', asset_class: 'equity' },
    { asset: 'SOL', asset_class: 'currency' },
  ];
  await renderRoute('SimpleExternalAssetList', {
    params: { assetNames, assetTab: 'crypto', title: 'Picks' },
  });
  await screen.findByText('Solana');
  // The stock was passed in beside the coin, and the crypto tab has to leave it out.
  expect(screen.queryByText('ALDV')).toBeNull();
});

test('a search says that stocks are missing while it can’t be read whether they are offered', async () => {
  // Fails one read of the profile only, so a later read succeeds and the stocks turn up at the end
  // without a press.
  await sandbox.fault({ route: 'GET /account/profile', status: 503, times: 1 });
  await open('explore');
  await screen.findByText('Bitcoin');
  await screen.findByText(/couldn’t be loaded and are missing/);
  await screen.findByText('Quantara');
});

test('a search takes a profile that is slow to come for no failure', async () => {
  await sandbox.fault({ route: 'GET /account/profile', answerDelayMs: 3000, times: 1 });
  await open('explore');
  await screen.findByText('Bitcoin');
  // As it is looked after every few seconds.
  act(() => void store.dispatch(loadAccountData(true)));
  // The profile is still on its way here, even after a second request for it, and waiting must not
  // be reported as missing stocks.
  expect(screen.queryByText(/couldn’t be loaded and are missing/)).toBeNull();
  await screen.findByText('Quantara');
});

test('stocks that cannot be loaded are owned up to under the coins that could', async () => {
  // Only the route of the stocks fails, so the coins must be listed all the same, with the message
  // beside them and not in their place.
  await sandbox.fault({ route: 'GET /markets/all/equities', status: 503 });
  await openTrade({ variant: 'buy' });
  await screen.findByText('Bitcoin');
  await screen.findByText(/couldn’t be loaded and are missing/);
  await sandbox.endFaults();
  await press('Try again');
  await screen.findByText('Quantara');
});

test('tokenized stocks that cannot be loaded are not taken for none, nor offered to a visitor', async () => {
  setMockedFlags({ tokenizedAssetsEnabled: true });
  await sandbox.fault({ route: 'GET /trades/ptl/assets/list', status: 503 });
  const { unmount } = await openTrade({ variant: 'buy', tab: 'tokenized_assets' });
  await screen.findByTestId('FailureMessage');
  await sandbox.endFaults();
  await press('Try again');
  await screen.findByText('Quantara');
  // The first app has to be gone before the next is rendered, or `screen` would search both.
  unmount();

  // No customer is named, so this is a visitor. The tab for stocks is awaited to be sure that the
  // tabs are drawn before one is missed.
  await renderRoute('Search', { params: { variant: 'explore' } });
  await screen.findByRole('tab', { name: 'Stocks' });
  expect(screen.queryByRole('tab', { name: 'Tokenized stocks' })).toBeNull();
});

test('a stock that is one with its twin is listed once, under both codes', async () => {
  setMockedFlags({ tokenizedAssetsEnabled: true, unifiedEquitiesHoldex: true });
  await open('explore');
  await type('quantara');
  // Tracking comes once the search has settled, so the count below isn't taken from a list that is
  // still changing.
  await waitFor(() => expect(tracked).toHaveBeenCalled());
  expect(screen.getAllByText('Quantara')).toHaveLength(1);
  await screen.findByText('QTRA · QTRAx');
});

test('a price alert is offered for coins alone, and keeps where its making ends', async () => {
  const params = { variant: 'priceAlerts', navigateOnClose: 'HomeTabs' } as const;
  await renderRoute('Search', { customer: 'demo', params });
  await screen.findByText('Solana');
  // Checked once a coin is listed, so the euro is left out and not merely late.
  expect(screen.queryByText('Euro')).toBeNull();
  await press('Solana');
  await waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
      name: 'PriceAlertCreation',
      params: { asset: 'SOL', quote: 'USD', navigateOnClose: 'HomeTabs' },
    }),
  );
});

test.each(['eT', 'ethereum'])(
  'perpetuals are found by %s, and not taken for none',
  async (term) => {
    await renderApp(() => <PerpsSearchList searchTerm={term} />);
    // Before any contracts have arrived, an empty list means that nothing is known yet.
    expect(screen.queryByText(/No results/)).toBeNull();
    // A contract carries codes alone, as in `PF_ETHUSD`, so “ethereum” has to be matched by the
    // name of the asset, and “eT” by part of a code in mixed case.
    const contractOf = (base: string) => ({ base, symbol: `PF_${base}USD`, type: 'perpetual' });
    // Solana matches neither term, so now that contracts are known, the message is right.
    act(() => setFuturesInstruments([contractOf('SOL')]));
    await screen.findByText(/No results/);
    act(() => setFuturesInstruments(['SOL', 'ETH'].map(contractOf)));
    await screen.findByText('Ethereum');
    expect(screen.queryByText('Solana')).toBeNull();
    // The contracts were set outside the rendered app, so they are cleared for the next case.
    act(clearFuturesInstruments);
  },
);

// The last, since its answers stay in the cache.
test('a stock that doesn’t say its kind is listed with those it was asked for with', async () => {
  await sandbox.answerSparsely();
  await openTrade({ variant: 'buy' });
  await screen.findByRole('heading', { name: 'Stocks' });
});
