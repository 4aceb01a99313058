/*
 * Opens asset pages in the rendered app against a sandbox backend and checks what the customer
 * gets to read and press. `open` renders the route for the demo customer, and `press` waits for a
 * text before clicking it. Tests bend the backend through faults, situations and holdings, and the
 * app through mocked flags. Checks for something absent mostly follow a wait for something
 * present, since a page still loading would pass them too.
 */
import { setQuote } from '@frontend/app-core';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  getAssetInfoCacheKeys,
  getCorporateActions,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { BUNDLES } from '../../../sandbox/features/bundles/referenceBundles';
import { inTimeZone } from '../../../testing/inTimeZone';
import { profileLoaded, renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { hasLostSession } from '../../base/appLoading/lostSession';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';
import '../../shell/startup/content';
import { TradingHours } from './infoSheets/TradingHours';
import { CorporateActions } from './notices/CorporateActions';

const sandbox = runSandbox();

const customer = 'demo@vorlan.test';

const open = (assetName: string, assetClass = 'currency') =>
  renderRoute('Asset', { customer, params: { assetName, assetClass } });
const press = async (text: string) => fireEvent.click(await screen.findByText(text));

// Flags and faults would otherwise reach into the next test, which shares the same sandbox.
afterEach(async () => {
  clearMockedFlags();
  await sandbox.endFaults();
});

test('a notification’s class "crypto" finds the holding all the same', async () => {
  await open('BTC', 'crypto');
  await screen.findByText('Average buy price');
  await screen.findByText('Sell');
});

test('the customer’s own currency has a balance, and no chart, stats or trade', async () => {
  await open('USD');
  await screen.findByText('You own');
  // Waits, since the price may be on the page until it is known to be hidden. The plain checks
  // after it rely on this wait.
  await waitFor(() => expect(screen.queryByTestId('AssetPrice')).toBeNull());
  expect(screen.queryByText('Stats')).toBeNull();
  expect(screen.queryByText('Buy')).toBeNull();
  expect(screen.queryByText('Sell')).toBeNull();
});

test('a portfolio that cannot be read is no balance of nothing, and stops no purchase', async () => {
  await sandbox.fault({ route: 'GET /portfolio/detail', status: 400 });
  await open('BTC');
  await screen.findByText('We couldn’t load your balance');
  await screen.findByText('Buy');
});

test('a share that is held can be sold while it can’t be read what the customer is offered', async () => {
  // The failing profile leaves unknown what the customer may buy, so the sale has to rest on the
  // holding.
  await sandbox.fault({ route: 'GET /account/profile', status: 503 });
  await open('ALDV', 'equity');
  await screen.findByText('Sell');
});

test('in pesos, which no market lists, the year has its range', async () => {
  await open('BTC');
  await screen.findByText('52-week range');
  act(() => void store.dispatch(setQuote('ARS')));
  fireEvent.click(await screen.findByText('52-week range'));
  await screen.findByText('52-week low');
});

test('a code that nothing has says so, but not before the newest list is in', async () => {
  await open('NOPE');
  await screen.findByText('We don’t know this asset');
  // The half-second delay keeps the refetch open long enough to see the message disappear.
  await sandbox.fault({ route: 'GET /markets/assets', answerDelayMs: 500 });
  // Not awaited, as the message has to be seen gone while the request is still running. Once the
  // answer is in, the same message must return.
  void queryClient.refetchQueries({ queryKey: getAssetInfoCacheKeys() });
  await waitFor(() => expect(screen.queryByText('We don’t know this asset')).toBeNull());
  await screen.findByText('We don’t know this asset');
});

test('who can’t have a stock account is offered no share, but its token', async () => {
  const params = { assetName: 'ALDV', assetClass: 'equity' };
  await renderRoute('Asset', { customer: 'dutch@vorlan.test', params });
  await screen.findByText('You can’t buy ALDV with your account.');
  expect(screen.queryByText('Buy')).toBeNull();
  await press('See the tokenized stock');
  await screen.findByText('Buy');
});

test('at the limit of scheduled orders, a new one leads to the limit', async () => {
  await sandbox.situations({ [customer]: ['scheduledLimitReached'] });
  await open('EMLN', 'equity');
  await press('Orders');
  await screen.findByText('No open orders');
  // Waits for the one request for the limits, so that the press comes after the app has asked for
  // them.
  await waitFor(async () => expect(await sandbox.calls('GET /scheduled-actions/limits')).toBe(1));
  await press('Set up a recurring buy');
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledLimitsReached'));
});

/**
 * The order matters: `offered` filters this list, and the joined result is compared as a string
 * with the last column of the table below.
 */
const USES = ['Buy', 'Sell', 'Deposit', 'Withdraw', 'Set up a recurring buy', 'Set a target price'];

// The last column is the complete list of uses expected across overview and orders. An empty one
// means that none of them may be offered.
test.each([
  ['ALGO', 'demo', 'currency', /will be delisted/, 'Sell Deposit Withdraw Set a target price'],
  ['ALGO', 'lucky', 'currency', /will be delisted/, 'Deposit'],
  ['TRX', 'lucky', 'currency', /can no longer be traded/, 'Withdraw'],
  ['BRKF', 'demo', 'equity', 'BRKF can only be sold.', ''],
])(
  'the page of %s offers %s@ only what is still possible',
  async (asset, name, kind, notice, uses) => {
    const details = { isSellOnly: true, delistedAt: '2026-01-01', supportArticleUrl: '' };
    const of = (code: string) => ({ ...details, assets: [{ code, assetClass: 'currency' }] });
    // ALGO has a delisting ahead and TRX has one behind it. BRKF is in neither entry, so its
    // notice can't come from this flag.
    const assetDelistings = [
      { ...of('ALGO'), isDelisted: false },
      { ...of('TRX'), isDelisted: true },
    ];
    setMockedFlags({ assetDelistings });
    await renderRoute('Asset', {
      customer: `${name}@vorlan.test`,
      params: { assetName: asset, assetClass: kind },
    });
    await screen.findByText(notice);
    // Picks the last transfer to wait for: 'Sell Deposit Withdraw Set a target price' gives
    // 'Withdraw', and 'Deposit' gives itself. An empty string has no match, so there is nothing to
    // wait for.
    const transfer = uses.match(/Deposit|Withdraw/g)?.at(-1);
    if (transfer) await screen.findByText(transfer);
    if (uses.startsWith('Sell')) await screen.findByText('Sell');
    const offered = () => USES.filter((use) => screen.queryByText(use));
    // Taken before the tab changes, because a use may be offered on only one of the two tabs.
    const onOverview = offered();
    await press('Orders');
    await screen.findByText('No open orders');
    // The set drops uses seen on both tabs and keeps the order of first sight, overview first.
    // Comparing the whole string also catches a use that should not be there.
    expect([...new Set([...onOverview, ...offered()])].join(' ')).toBe(uses);
  },
);

test('a coin that can neither be sent nor received is only traded', async () => {
  // EURC is handed to the customer first, so that there is something to sell.
  const holdings = [{ asset: 'EURC', amount: '100' }];
  await sandbox.control('giveHoldings', { email: customer, holdings });
  await open('EURC');
  await screen.findByText('Sell');
  await waitFor(() => expect(screen.queryByText(/^(Deposit|Withdraw)$/)).toBeNull());
});

test('who turns out not to be verified can still deposit a coin: the flow says what is due', async () => {
  // The delay opens a window in which the profile is still unknown. Deposit must be missing there
  // and appear once the profile has loaded.
  await sandbox.fault({ route: 'GET /account/profile', answerDelayMs: 1500 });
  const params = { assetName: 'BTC', assetClass: 'currency' };
  await renderRoute('Asset', { customer: 'unverified@vorlan.test', params });
  await waitFor(() => expect(screen.queryByText('Deposit')).toBeNull());
  await profileLoaded();
  await screen.findByText('Deposit');
});

test('while a customer cools off, the footer only says so', async () => {
  await sandbox.situations({ [customer]: ['tradingCoolOff'] });
  await open('BTC');
  // Accepts both wordings of the notice, one with 'in' and one with 'after'.
  await screen.findByText(/^Available (in|after)/);
  expect(screen.queryByText('Buy')).toBeNull();
});

test('where a stock and its twin are one, the page turns from one to the other', async () => {
  setMockedFlags({ unifiedEquitiesHoldex: true });
  await open('ALDV', 'equity');
  await press('Holdex');
  await screen.findByText(/ALDVx follows the price of ALDV/);
});

test('a bundle shows what is in it, in place of an asset’s page', async () => {
  // The asset comes from the sandbox's own reference list, so the test doesn't fix a bundle's
  // code.
  await open(BUNDLES[0]?.asset ?? '', 'bundle');
  await screen.findByText('What’s in it');
  // Matches a share of '25%' as well as '25.0%'.
  await screen.findByText(/^25(\.0)?%$/);
  await screen.findByText('Buy');
  // `AssetView` gives its screen this test ID, so its absence shows that the bundle's page took
  // its place.
  expect(screen.queryByTestId('AssetScreen')).toBeNull();
});

// Each pattern is anchored at the start, so the description must open with these words.
test.each([
  ['BTC', 'currency', /^Bitcoin is money that no bank/],
  // Of this one the content service has only a makeshift text.
  ['DOGE', 'currency', /^Dogecoin began as a joke in 2013/],
  ['QTRAx', 'tokenized_asset', /^Quantara designs the chips/],
  ['TOP10', 'bundle', /^The ten largest coins/],
])('the page of %s tells what it is', async (asset, assetClass, text) => {
  await open(asset, assetClass);
  await screen.findByText(text);
});

test('whoever has lost their session reads so where their holding was', async () => {
  // Set before rendering, so that the page finds the session lost from the start. No customer is
  // passed to `renderRoute`.
  hasLostSession.set(true);
  await renderRoute('Asset', { params: { assetName: 'BTC', assetClass: 'currency' } });
  await screen.findByText('Your session has ended');
  hasLostSession.reset();
});

// Both instants are 9:30 in New York: 13:30 UTC on the March day, when summer time has begun, and
// 14:30 UTC on the November day, when it has ended.
test.each(['2027-03-14T13:30Z', '2027-11-07T14:30Z'])(
  'New York’s trading hours are right on the day its clocks change (%s)',
  async (opening) => {
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(opening));
    await renderApp(() => <TradingHours />);
    const time = { hour: 'numeric', minute: '2-digit' } as const;
    // Formats the instant in the time zone of the test run, so the hours are expected in local
    // time and not in New York's.
    await screen.findByText(new Date(opening).toLocaleTimeString('en-US', time));
    now.mockRestore();
  },
);

test('a dividend is told to the last digit, and on its own day in America too', async () => {
  const query = { symbol: 'FJDL' };
  // The default only keeps the destructuring from failing: without an event, the date would be 0
  // and the expected day the first of January 1970.
  const [{ date } = { date: 0 }] = selectResult(await getCorporateActions({ query })).events;
  // The date comes in seconds, hence the factor of 1000. It is read in UTC, since midnight UTC is
  // still the evening before in New York and would give the wrong day.
  const day = new Date(date * 1000).toLocaleDateString('en-US', {
    dateStyle: 'medium',
    timeZone: 'UTC',
  });
  await inTimeZone('America/New_York', async () => {
    await renderApp(() => <CorporateActions symbol="FJDL" />);
    await screen.findByText('$0.2575 for each share');
    // Needs no wait, as the dividend's amount is already on the screen.
    screen.getByText(day);
  });
});

test('nobody is offered a target price for a stock', async () => {
  // Earlier tests give this same customer situations and holdings, and `afterEach` ends only flags
  // and faults.
  await sandbox.reset();
  await open('QTRA', 'equity');
  await press('Orders');
  // The text speaks of a schedule alone, with no mention of a target price.
  await screen.findByText('Buy QTRA on a schedule.');
});
