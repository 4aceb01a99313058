/*
 * Drives the panels through the rendered app against a sandbox and checks which routes open, what
 * the store holds and what stays in storage. Most tests render a route, tap a row through `press`
 * and compare `openRoutes`. `press` and `longPress` do the waiting, for queries and for the asset
 * list, so that a tap doesn't depend on how fast data arrives.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { persistentStorage } from '@frontend/storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { openRoute } from '../../base/navigation';
import { navigationRef } from '../../base/navigation/navigationRef';
import { favoritesSelector, setFavourites } from '../../base/preferences/preferencesSlice';
import { queryClient } from '../../base/queryClient';
import { ptlPaymentMethodSelector, setPtlPaymentMethod } from '../../trading/trade/ptlSlice';
import { getRecentKey, type RecentInstantTrade } from '../../trading/trade/quickTrade/records';
import { useQuickTradeDraftTracker } from '../../trading/trade/quickTrade/useQuickTradeDraftTracker';
import { MembershipYieldRow } from './MembershipYieldRow';

const sandbox = runSandbox();

const coin = (asset: string) => ({ asset, asset_class: 'currency' });
/**
 * The route at the bottom of the stack is dropped, so an empty list means that no panel or screen
 * lies above it. It is also empty while there is no navigation state.
 */
const openRoutes = () => navigationRef.current?.getRootState()?.routes.slice(1) ?? [];
const settle = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));

/**
 * The button is looked up once and the taps follow one another with no wait between them, so
 * `times` above 1 stands for an impatient customer.
 */
async function press(name: RegExp, times = 1) {
  const button = await screen.findByRole('button', { name });
  await settle();
  for (let tap = 0; tap < times; tap++) fireEvent.click(button);
}

/**
 * The fields given are laid over a blank currency asset, so a test names only what matters to it.
 * The trade state's asset list has to be in the store before a row is pressed.
 */
async function longPress(asset: object, customer = 'demo') {
  const view = await renderRoute('LongPressAssetPanel', {
    customer,
    params: { asset: { ...coin(''), ...asset }, filterCategory: 'TRADING' },
  });
  await waitFor(() => expect(view.store.getState().ptl.assets).toBeDefined());
  return view;
}

test('a visitor who wants to buy is asked to sign in', async () => {
  await renderRoute('ActionPanel');
  await press(/^Buy/);
  await waitFor(() => expect(openRoutes()).toMatchObject([{ name: 'SignInRouter' }]));
});

// The columns are the sandbox customer, the situations to put that customer in, the asset, the row
// to press and the message expected. The refusal depends on the pairing: BTC appears three times,
// each time refused for another reason.
test.each([
  ['demo', [], coin('TIA'), /^BUY/, 'TIA isn’t trading yet'],
  ['demo', [], coin('FIL'), /^BUY/, 'Trading is paused'],
  ['empty', [], coin('BTC'), /^SELL/, 'Nothing to sell'],
  ['history', [], coin('UNI'), /^SELL/, 'None of it is free to sell'],
  ['demo', ['unverified'], coin('BTC'), /^BUY/, 'We’re still loading'],
  ['demo', ['tradingCoolOff'], coin('BTC'), /^BUY/, /cooling-off period/],
  ['demo', ['patternDayTrader'], { asset: 'ALDV', asset_class: 'equity' }, /^SELL/, /day trades$/],
] as const)('%s@ %j is told why %j is refused', async (customer, situations, asset, row, why) => {
  // Set before the panel renders, so that the customer is in the situation from the first request
  // on. The spread turns the readonly tuple into a plain array.
  await sandbox.situations({ [`${customer}@vorlan.test`]: [...situations] });
  if (situations[0] === 'unverified') {
    // With the flows at hand, the verification would open instead.
    await sandbox.fault({ route: 'GET /kyc/flows', status: 503 });
    // The press comes before the account is known, and the trade that it opened makes way.
    await sandbox.fault({ route: 'GET /account/profile', delayMs: 3000, times: 1 });
  }
  await longPress(asset, customer);
  await press(row);
  await screen.findByText(why);
  // Exactly one route may remain above the bottom one; a second would mean that the refused trade
  // was left open as well.
  expect(openRoutes()).toHaveLength(1);
  // The fault on the flows has no limit of its own, so it must end before the retry, or "Try
  // again" would meet the same 503.
  await sandbox.endFaults();
  if (situations[0] !== 'unverified') return;
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(openRoutes()).toMatchObject([{ name: 'Onboarding' }]));
});

test('a sell-only asset shows its delisting in place of a buy', async () => {
  const details = {
    isDelisted: false,
    delistedAt: '2031-01-01',
    supportArticleUrl: 'https://a.test',
  };
  const assets = [{ code: 'SOL', assetClass: 'currency' }];
  // With `isDelisted` false, it is `isSellOnly` alone that turns the buy away.
  setMockedFlags({ assetDelistings: [{ ...details, assets, isSellOnly: true }] });
  await longPress(coin('SOL'));
  await press(/^BUY/);
  await waitFor(() =>
    expect(openRoutes()).toMatchObject([
      { name: 'AssetDelistingPanel', params: { code: 'SOL', ...details } },
    ]),
  );
});

test('the star puts an asset on the watchlist with a burst, and the panel stays', async () => {
  // The asset carries price data here, yet the favourite expected below is the bare code and
  // class, so market data must not find its way into the watchlist.
  const { store } = await longPress({ asset: 'DOT', data: { price: 4 } });
  await press(/Add to watchlist/);
  await screen.findByTestId('StarBurst');
  expect(favoritesSelector(store.getState())).toContainEqual(coin('DOT'));
  // No panel is opened again in between: this press finds its button only because the first one
  // left the panel up.
  await press(/Remove from watchlist/);
  expect(favoritesSelector(store.getState())).not.toContainEqual(coin('DOT'));
});

test('an equity and its tokenized twin share one star', async () => {
  const { store } = await longPress({ asset: 'ALDV', asset_class: 'equity' });
  const twin = { asset: 'ALDVx', asset_class: 'tokenized_asset' };
  // BTC stands beside the twin to show that the equity's star removes its twin and nothing else.
  act(() => void store.dispatch(setFavourites([coin('BTC'), twin])));
  await press(/Remove from watchlist/);
  expect(favoritesSelector(store.getState())).toEqual([coin('BTC')]);
});

test('an order type leads on to the action panel once, however often it is tapped', async () => {
  await renderRoute('OrderTypeSheet', { customer: 'demo' });
  await press(/Price-target order/, 2);
  await screen.findByText('When the rate reaches your target');
  // `toMatchObject` compares array lengths too, so a second panel opened by the second tap would
  // fail here.
  expect(openRoutes()).toMatchObject([{ name: 'ActionPanel', params: { orderType: 'custom' } }]);
});

/**
 * Draws nothing and exists to run the tracker hook, which needs a component to live in. The amount
 * of 25 belongs to the spent side, so it is dollars.
 */
function Define() {
  const sides = { spend: coin('USD'), receive: coin('BTC') };
  useQuickTradeDraftTracker({ ...sides, tradeType: 'buy', amount: '25', amountAsset: 'spend' });
  return null;
}

// Three visits in a row: the demo customer leaves a draft, another customer finds no trace of it,
// and the demo customer gets it back. `store` comes from the first visit and is read again in the
// last, so the test relies on the renders sharing one store.
test('a draft reopens one flow with its payment method, until the customer signs out', async () => {
  const card = { type: 'creditCard', id: 'card-demo' };
  const { store, unmount } = await renderApp(Define, { customer: 'demo' });
  await waitFor(() => expect(store.getState().ptl.assets).toBeDefined());
  act(() => void store.dispatch(setPtlPaymentMethod(card)));
  const findDrafts = () => persistentStorage.getAllKeys().filter((key) => /quickTrade/.test(key));
  await waitFor(() => expect(findDrafts()).toHaveLength(1));
  const [key = ''] = findDrafts();
  // Kept in memory because the next visit wipes the stored copy.
  const draft = persistentStorage.getString(key) ?? '';
  unmount();

  const other = await renderRoute('ActionPanel', { customer: 'empty' });
  await screen.findByText('Convert');
  await settle();
  expect(screen.queryByText('Quick trades')).toBeNull();
  expect(findDrafts()).toEqual([]);
  other.unmount();

  // Each visit begins with a sign-out.
  await renderRoute('OrderTypeSheet', { customer: 'demo' });
  // Written back after the customer's visit has begun and before the panel opens: earlier, the
  // sign-out would remove it, and later, the panel might already have read its records.
  persistentStorage.set(key, draft);
  act(() => openRoute('ActionPanel'));
  await waitFor(() => expect(store.getState().ptl.assets).toBeDefined());
  await press(/Pick up where you left off/, 2);
  // The first open route is the sheet that the visit began on, so it is skipped. What remains must
  // be a single trade, although the row was tapped twice.
  expect(openRoutes().slice(1)).toMatchObject([
    {
      name: 'Trade',
      params: {
        contextualAsset: 'BTC',
        amount: { amount: '25', asset: 'USD' },
        quickTradeOrigin: 'draft',
      },
    },
  ]);
  expect(ptlPaymentMethodSelector(store.getState())).toMatchObject({ ...card, currency: 'USD' });
});

/**
 * `amountAsset` points at the receiving side, so the number to repeat is 5000 yen and not 0.001 of
 * the coin.
 */
const soldForYen = (asset: string): RecentInstantTrade => ({
  tradeType: 'sell',
  amountAsset: 'receive',
  spend: { ...coin(asset), amount: '0.001' },
  receive: { ...coin('JPY'), amount: '5000' },
});

test('a sale for yen is repeated for yen by who now sees dollars, and not once all is sold', async () => {
  const { store } = await renderRoute('OrderTypeSheet', { customer: 'demo' });
  // The records' key is made from the user hash, so the hash has to be known before anything can
  // be stored under it.
  await waitFor(() => expect(userHashSelector(store.getState())).toBeDefined());
  const key = getRecentKey(userHashSelector(store.getState()));
  persistentStorage.set(key, JSON.stringify(['BTC', 'UNI'].map(soldForYen)));
  act(() => openRoute('ActionPanel'));
  await screen.findByText(/^Do it again · ¥5,000/);
  await settle();
  // A record for UNI was stored next to the one for BTC, so its absence comes from the panel's own
  // choice and not from missing data.
  expect(screen.queryByText('Sell UNI')).toBeNull();
  await press(/^Sell BTC/);
  await waitFor(() => expect(screen.getByTestId('TradeAmount').textContent).toBe('¥5,000'));
  await screen.findByText('Paid out in JPY');
});

const Rows = () =>
  ['usdg', 'BTC'].map((asset) => (
    <MembershipYieldRow key={asset} asset={asset} onPress={jest.fn()} />
  ));

test('the membership is offered for an asset whose yield it raises, in any case of its code', async () => {
  await renderApp(Rows, { customer: 'demo' });
  // `findByRole` fails on more than one match, so this also proves that the BTC row offers
  // nothing. The lower-case `usdg` must be matched and then shown as USDG.
  expect((await screen.findByRole('button')).textContent).toContain('Earn up to 4.25% on USDG');
});
