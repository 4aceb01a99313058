/*
 * Tests Home's list, its notices, the header avatar and the product entry points against a sandbox
 * backend. The store, the query client and the price observables are shared by the whole module,
 * so tests change them directly, and only the sandbox is reset before each one. Most tests of the
 * list go through openHome, then press a text and check the route or what is on the screen. Ticker
 * subscriptions are replaced by a list of the symbols being followed.
 */
import { appReady } from '@frontend/app-core';
import { configureContentSdk } from '@frontend/content-sdk';
import { setAccountBaselRisk } from '@frontend/monorepo-user-account-legacy';
import { setFuturesInstruments, tickersStore$ } from '@frontend/monorepo-websocket-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Profiler } from 'react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { setLastPrices } from '../../../testing/setLastPrices';
import { navigationRef } from '../../base/navigation/navigationRef';
import { setHasViewedLaunchpad } from '../../base/preferences/preferencesSlice';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';
import { allPricesReadAt$ } from '../../markets/markets/prices/allPricesRead';
import { ProductEntryPoints } from '../discoverCards/entryPoints/ProductEntryPoints';
import { HeaderLeftUserAvatar } from '../header/HeaderLeftUserAvatar';
import { useHomeList } from './list/useHomeList';
import { HomeGlobalNotifications } from './notices/HomeGlobalNotifications';
import { useHomeSections } from './useHomeSections';

/**
 * Jest hoists the mock factory above this line and lets it refer to outer variables only if their
 * names begin with mock.
 */
const mockFollowed: string[] = [];
jest.mock('@frontend/monorepo-websocket-legacy', () => ({
  ...jest.requireActual('@frontend/monorepo-websocket-legacy'),
  subscribeToTickerSymbol: (symbol: string) => mockFollowed.push(symbol),
  // Takes out one entry, so a symbol followed twice stays until both are gone. It relies on an
  // earlier subscription to the same symbol: indexOf would otherwise give -1, and splice would
  // remove the last entry.
  unsubscribeFromTickerSymbol: (symbol: string) =>
    mockFollowed.splice(mockFollowed.indexOf(symbol), 1),
}));

const sandbox = runSandbox();
const customer = 'demo';
const Blank = () => null;
/**
 * Collects the key of a list item each time the Profiler around it reports a render, which shows
 * the items that a change has touched.
 */
const rendered = jest.fn();

beforeAll(() => {
  configureContentSdk({ baseUrl: window.location.origin });
  // Some flags are read once and then held.
});
beforeEach(() => sandbox.reset());

/** Every item of the list, which under Jest has no height to lay them out in. */
function Home() {
  const { data, keyExtractor, renderItem } = useHomeList(useHomeSections());
  return data.map((item, index) => {
    const key = keyExtractor(item, index);
    return (
      <Profiler key={key} id={key} onRender={() => rendered(key)}>
        {renderItem({ item, index })}
      </Profiler>
    );
  });
}

async function openHome(routes = {}) {
  await renderApp(Home, { customer, routes });
  act(() => void store.dispatch(appReady()));
  // Bitcoin is a row of the list, so finding it means that the assets have loaded.
  await screen.findByText('Bitcoin');
}

const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const expectRoute = (route: object) =>
  waitFor(() => expect(navigationRef.current?.getCurrentRoute()).toMatchObject(route));

test('a tick renders only the figures that it changes, and a hidden Home follows no price', async () => {
  await openHome({ Other: Blank });
  // An answer still on its way could render items later and blur the count below.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // At 100,000,000 dollars a bitcoin, a holding of 0.01 is already worth 1,000,000, enough digits
  // for the pattern below.
  act(() => setLastPrices({ 'BTC/USD': 1e8 }));
  // Millions: by now, the total follows prices too.
  await waitFor(() =>
    expect(screen.getByTestId('TotalValue').textContent).toMatch(/\d,\d{3},\d{3}/),
  );
  // Drops the renders of loading and of the first price, so that only the next tick is counted.
  rendered.mockClear();
  act(() => setLastPrices({ 'BTC/USD': 1234.5 }));
  expect(screen.getByTestId('Price-BTC').textContent).toBe('$1,234.50');
  // The Set removes repeats: an item may render twice, but a third item fails the test. The total
  // has to come first, as the array keeps the order of first renders.
  expect([...new Set(rendered.mock.calls.flat())]).toEqual([
    'total:block',
    expect.stringMatching(/^explore:.*BTC/),
  ]);

  expect(mockFollowed).toContain('BTC/USD');
  act(() => navigationRef.current?.navigate('Other' as never));
  // An empty list means that each subscription was undone, not just the one to Bitcoin.
  await waitFor(() => expect(mockFollowed).toEqual([]));
});

test('on-chain tokens and contracts have rows of their own', async () => {
  // The row reads Ethereum, but the route below gets the contract's symbol, PF_ETHUSD.
  setFuturesInstruments([{ symbol: 'PF_ETHUSD', base: 'ETH', type: 'flexible_futures' }]);
  await openHome({ DexAsset: Blank, FuturesContractSelect: Blank, FuturesPositionSheet: Blank });

  await press('On-chain');
  await press('Lumo');
  await expectRoute({ name: 'DexAsset', params: { tokenId: 'token-lumo' } });
  act(() => navigationRef.current?.goBack());

  await press('Futures');
  await press('Ethereum');
  await expectRoute({ name: 'FuturesPositionSheet', params: { ticker: 'PF_ETHUSD' } });
  act(() => navigationRef.current?.goBack());
  // Leaves the list on Crypto, as openHome looks for Bitcoin there and module state outlives a
  // test.
  await press('Crypto');
});

test('bundles open at those that fell, on a day on which none has risen', async () => {
  await openHome();
  // The tickers are copied next, and before the first full read of prices the copy could be
  // incomplete.
  await waitFor(() => expect(allPricesReadAt$.peek()).toBeGreaterThan(0));
  const { tickers } = tickersStore$;
  const fallen = Object.entries(tickers.peek()).map(([symbol, ticker]) => [
    symbol,
    { ...ticker, change_pct: -1 },
  ]);
  // Replaces all tickers at once, each with a change of -1, so no bundle has risen: Bundles must
  // still open with something listed, while Gainers must be empty.
  act(() => tickers.set(Object.fromEntries(fallen)));
  await press('New');
  await press('Bundles');
  await screen.findByText('Open finance');
  await press('Gainers');
  await screen.findByText('Nothing is listed here right now.');
  expect(screen.queryByText('Open finance')).toBeNull();
  await press('Crypto');
});

test('a customer is told when their location is not served', async () => {
  await openHome();
  // Waits for the account's own risk first, as an answer that came later could replace the one
  // dispatched below. The check that no banner shows also means little before then.
  await waitFor(() => expect(store.getState().userAccount.baselRisk).toBeDefined());
  expect(screen.queryByText('We don’t serve your location')).toBeNull();
  act(() => void store.dispatch(setAccountBaselRisk({ code: 'red', restricted: true })));
  await screen.findByText('We don’t serve your location');
});

test('a funding message knows where the customer lives', async () => {
  const text = 'Transfers in {{ countryCode }} are slow';
  const structure = [{ _key: 'text', _type: 'contentText', text }];
  const content = [{ key: 'funding-home', name: 'Delay', tags: [], structure }];
  // With status 200, this isn't a failure but a prepared answer. Its entry has the key
  // funding-home, the one that HomeGlobalNotifications asks for, and it must be in place before
  // the render.
  await sandbox.fault({ route: 'GET /api/cms/data', status: 200, body: { content } });
  await renderApp(HomeGlobalNotifications, { customer });
  await screen.findByText('Transfers in US are slow');
});

test('the avatar has a dot until the launchpad has been seen', async () => {
  await renderApp(HeaderLeftUserAvatar, { customer: 'empty', routes: { Account: Blank } });
  await screen.findByTestId('DotBadge');
  act(() => void store.dispatch(setHasViewedLaunchpad()));
  expect(screen.queryByTestId('DotBadge')).toBeNull();
});

test('the entry points are those of the products that the customer may have', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['cardHolder'] });
  const routes = { LoanCentre: Blank, VorlanCardHub: Blank, VorlanCardOnboarding: Blank };
  const { unmount } = await renderApp(ProductEntryPoints, { customer, routes });
  await screen.findByText('Your card');
  unmount();
  // Empties the query cache, so the second start can't take the card from there.
  queryClient.clear();
  // From the second start on, no row joins late.
  await sandbox.fault({ route: 'GET /qard/cards', status: 500, times: 1 });
  await renderApp(ProductEntryPoints, { customer, routes });
  await screen.findByText('Your card');
  // The first request for cards has failed in this start, and still the customer must see their
  // own card and not the offer of one.
  expect(screen.queryByText('Get the Vorlan card')).toBeNull();
  await press('Borrow');
  await expectRoute({ name: 'LoanCentre' });
});
