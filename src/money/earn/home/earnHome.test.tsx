/*
 * Renders whole earn routes against a sandbox whose answers can be failed, delayed or replaced,
 * and checks above all what a customer is told while something can't be read. A typical test sets
 * a fault, renders a route, waits for a text, ends the fault and then retries or renders again.
 * The sandbox, the feature flags, the query client and the online manager are shared between
 * tests. The hooks after each test reset the first two, while a test that goes offline has to come
 * back online itself.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import {
  accountPreferencesLoadedSelector,
  acknowledgementsSelector,
  updateAccountPreferences,
} from '@frontend/monorepo-user-account-legacy';
import { setAutoAllocate } from '@frontend/zweb-internal-handlers';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { loadAssets } from '../../../base/appLoading/appLoadingSlice';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';

/**
 * The search waits for the text to appear and rejects if more than one element has it, so a text
 * that is shown twice needs another query.
 */
const press = async (text: string) => fireEvent.click(await screen.findByText(text));

afterEach(() => clearMockedFlags());
// Some tests end with their faults or situations still set and count on this reset, which also
// runs after a failed test.
afterEach(() => sandbox.reset());

test('the notice of the European rules goes at once, and leaves other consents alone', async () => {
  setMockedFlags({ micaMuvtRegulatoryNoticeEnabled: true });
  const { store } = await renderRoute('EarnView', { customer });
  // The consent below is added only once the preferences are there, so that a load still under way
  // can't interfere with it.
  await waitFor(() => expect(accountPreferencesLoadedSelector(store.getState())).toBe(true));
  const hybrid_eu = { dt: '2026-01-01' };
  store.dispatch(updateAccountPreferences({ 'global.terms_acknowledgement': { hybrid_eu } }));
  const consents = () => acknowledgementsSelector(store.getState());
  // The state before the press has to be exactly this one consent; otherwise the last check
  // couldn't show that the new one was added beside it.
  await waitFor(() => expect(consents()).toEqual({ hybrid_eu }));

  await press('I understand');
  await waitFor(() => expect(screen.queryByText('I understand')).toBeNull());
  // The first ten characters of the ISO string are the day in UTC, such as 2026-01-01, whatever
  // the time zone of the machine.
  const today = new Date().toISOString().slice(0, 10);
  await waitFor(() => expect(consents()).toEqual({ hybrid_eu, 'mica-notice': { dt: today } }));
});

test('strategies that can’t be loaded are no reason to say that earn is closed', async () => {
  // Only the first request fails, so the retry gets through without the fault being ended.
  await sandbox.fault({ route: 'GET /earn/strategies', status: 400, times: 1 });
  await renderRoute('EarnAllocateByAssetDeepLink', { customer, params: { asset: 'SOL' } });
  await press('Try again');
  await waitFor(() => expect(getCurrentRoute()).toBe('EarnAmountInput'));
});

test('a link to a vault leads back to it where it is open already', async () => {
  await renderRoute('VaultIntroScreen', { customer, params: { asset: 'USDC' } });
  act(() => openRoute('EarnDeFiDeepLink', { asset: 'USDC' }));
  const routes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
  // A second copy of the vault's screen would add a third name here. The names are read through a
  // function, because each attempt of the wait has to see the current state.
  await waitFor(() => expect(routes()).toEqual(['HomeTabs', 'VaultIntroScreen']));
});

test('whoever’s balances can’t be loaded is not told that there is nothing to put to earn', async () => {
  // Without a number of times the fault holds until it is ended, so it has to end before the retry
  // is pressed.
  await sandbox.fault({ route: 'GET /portfolio/detail', status: 400 });
  await renderRoute('EarnView', { customer, params: { initialTab: 'bondedEarn' } });
  await screen.findByText('Try again');
  await sandbox.endFaults();
  await press('Try again');
  await screen.findAllByTestId('EarnListItem-allocate');
});

test('while the strategies can’t be loaded, it isn’t said that there is nothing to buy', async () => {
  await sandbox.fault({ route: 'GET /earn/strategies', status: 400 });
  await renderRoute('EarnView', { customer, params: { initialTab: 'bondedEarn' } });
  await press('All assets');
  await screen.findByText('We couldn’t load this.');
  await sandbox.endFaults();
  // More than one part of the screen may offer a retry, and the last in document order is the one
  // wanted. The query throws when it finds none, so the cast only satisfies the type of `at`.
  fireEvent.click(screen.getAllByText('Try again').at(-1) as HTMLElement);
  await screen.findByText('Buy and earn');
});

test('offline, it isn’t said that nothing can earn', async () => {
  await renderRoute('EarnBalancePanel', { customer });
  // The order matters: the network goes first, then the stored answers, and only then does the
  // route open, so it finds neither data nor a way to load it.
  act(() => {
    onlineManager.setOnline(false);
    queryClient.clear();
    openRoute('AllocateToEarn');
  });
  await screen.findByText('Try again');
  // Nobody presses the retry here: the screen has to recover by itself once the network is back.
  // This also restores the shared manager for the tests that follow.
  act(() => onlineManager.setOnline(true));
  await screen.findByText('Ready to allocate');
});

test('the sum of all rewards is told also to whoever asks for it before it is there', async () => {
  // The answer comes a second late, which leaves time to open the panel before the sum is known.
  await sandbox.fault({ route: 'GET /earn/allocations', delayMs: 1000, times: 1 });
  await renderRoute('EarnView', { customer });
  await press('Lifetime rewards');
  const panel = await screen.findByRole('dialog');
  // The panel found before the answer came has to fill in by itself. The pattern wants the amount
  // directly after the title, so a placeholder in between would not match.
  await waitFor(() => expect(panel.textContent).toMatch(/^Lifetime rewards\$\d/));
});

test('while the portfolio fails, no share of it is told', async () => {
  await sandbox.fault({ route: 'GET /portfolio/detail', status: 400 });
  await renderRoute('EarnAssetEarningScreen', { customer, params: { asset: 'ETH' } });
  await screen.findByText('Allocated');
  // An absent text proves something only once the page has been drawn, hence the wait for another
  // text first. The pattern covers both wordings, the one beginning with "of your" and the one
  // with a per cent sign before "staked".
  expect(screen.queryByText(/^of your|%.* staked/)).toBeNull();
  await sandbox.endFaults();
  await renderRoute('EarnAssetEarningScreen', { customer, params: { asset: 'ETH' } });
  await screen.findByText(/^of your 3\.\d+/);
});

test('what earns by itself is never said to need Auto Earn while that can’t be read', async () => {
  // The page is rendered twice, first with the setting unreadable and then with it readable, so
  // the second pass shows that the page does speak of earning by itself for this customer.
  const open = () =>
    renderRoute('EarnAssetEarningScreen', {
      customer: 'totp@vorlan.test',
      params: { asset: 'ETH' },
    });
  await sandbox.fault({ route: 'GET /earn/auto/set', status: 400 });
  await open();
  await screen.findByText('Earned so far');
  expect(screen.queryByText('Your free balance could earn by itself')).toBeNull();
  await sandbox.endFaults();
  await open();
  await screen.findByText('Your free balance earns by itself');
});

test('what an asset has earned counts at its value when it was paid, as in the total', async () => {
  // The two worths differ on purpose. One ETH counts as 3000 now, so the 0.01 earned is worth 30
  // today, while it was worth 21.5 when paid; the page has to show the latter.
  const item = {
    strategy_id: 'bonded-ETH',
    native_asset: 'ETH',
    amount_allocated: { total: { native: '1', converted: '3000' } },
    total_rewarded: { native: '0.01', converted: '30' },
    total_rewarded_usd: { converted: '21.5' },
  };
  const body = { result: { items: [item], converted_asset: 'USD' }, errors: [] };
  await sandbox.fault({ route: 'GET /earn/allocations', body });
  await renderRoute('EarnAssetEarningScreen', { customer, params: { asset: 'ETH' } });
  await screen.findByText('$21.50');
});

test('once a vault’s move has ended, what is there is read anew', async () => {
  const operations = { 'vault-balanced': { operation: 'allocate', status: 'pending' } };
  // A fault can also replace the body of an answer; this one keeps the vault's move pending for as
  // long as it is set.
  await sandbox.fault({
    route: 'GET /earn/hybrid/operations/{network}',
    body: { result: { operations }, errors: [] },
  });
  await renderRoute('EarnAssetEarningScreen', { customer, params: { asset: 'USDC' } });
  await screen.findByText('A move is under way');
  // The reads are counted while the move is still pending, so that the count can be compared after
  // its end. Ending the fault first could let the new read slip into the starting number.
  const reads = await sandbox.calls('GET /earn/allocations');
  await sandbox.endFaults();
  await waitFor(async () =>
    expect(await sandbox.calls('GET /earn/allocations')).toBeGreaterThan(reads),
  );
});

test('while a rate is unknown, no worth is told', async () => {
  await sandbox.fault({ route: 'GET /markets/assets/rates', status: 400 });
  const params = { mode: EarnMode.allocate, asset: 'SOL', strategyId: 'bonded-SOL' };
  await renderRoute('EarnAmountInputFlow', { customer, params });
  // With an amount entered there is something to put a worth on, so the missing ≈ is due to the
  // missing rate and not to an empty field.
  fireEvent.click(await screen.findByText('2'));
  await screen.findByTestId('EarnAmount');
  expect(screen.queryByText(/≈/)).toBeNull();
  await sandbox.endFaults();
});

test('whoever earns on allocations alone finds them first', async () => {
  await renderRoute('EarnView', { customer });
  await screen.findByText('Your allocations');
  expect(screen.queryByText('Nothing earns by itself yet')).toBeNull();
  // Changing the tab brings up the text that was absent before, which shows that it was the choice
  // of the first tab that kept it away.
  fireEvent.click(screen.getByRole('radio', { name: 'Auto Earn' }));
  await screen.findByText('Nothing earns by itself yet');
});

test('whose coins could earn isn’t told to buy others, also with another source on', async () => {
  await renderRoute('EarnView', { customer, params: { initialTab: 'autoEarn' } });
  // The setting is changed behind the screen's back, so the open queries must be invalidated
  // before the screen can show it.
  await setAutoAllocate({ payload: { opt_in_rewards: true } });
  await act(() => queryClient.invalidateQueries());
  await screen.findByText('Could earn by itself');
  await screen.findByText('See how it works');
  await sandbox.reset();
});

// Each row holds the route that fails, the total expected and a text of the tab that should open.
// Without the strategies the total is still told, as the allocations give it; without the
// allocations it is a dash and not zero.
test.each([
  ['GET /earn/strategies', /Earn\$5,\d/, 'Your allocations'],
  ['GET /earn/allocations', /Earn-/, 'What you could earn'],
])('while %s fails, what earns is not told as nothing', async (route, total, shown) => {
  await sandbox.fault({ route, status: 400 });
  await renderRoute('EarnView', { customer });
  await waitFor(() => expect(screen.getByTestId('EarnTotal').textContent).toMatch(total));
  // Not the tab that has nothing to show then.
  await screen.findByText(shown);
  await sandbox.endFaults();
});

test('what earns is not told as a sum while a part of it can’t be read', async () => {
  const allocationOf = (asset: string, converted: string) => ({
    strategy_id: `bonded-${asset}`,
    native_asset: asset,
    amount_allocated: { total: { native: '1', converted } },
  });
  // One amount is readable and the other is not a number. Showing 3000 would pass a part off as
  // the whole, so a dash is expected together with the message that something is missing.
  const items = [allocationOf('ETH', '3000'), allocationOf('SOL', 'much')];
  const body = { result: { items, converted_asset: 'USD' }, errors: [] };
  await sandbox.fault({ route: 'GET /earn/allocations', body });
  await renderRoute('EarnView', { customer, params: { initialTab: 'bondedEarn' } });
  await screen.findByTestId('IncompleteMessage');
  expect(screen.getByTestId('EarnTotal').textContent).toMatch(/Earn-/);
  await sandbox.endFaults();
});

test('a link to an allocation takes the place of another that is open', async () => {
  const params = { mode: EarnMode.allocate, asset: 'SOL', strategyId: 'bonded-SOL' };
  await renderRoute('EarnAmountInputFlow', { customer, params });
  await screen.findByText('Stake SOL');
  // The link has its ticker in lower case, and the screen still has to come up for ETH.
  openRoute('EarnAllocateByAssetDeepLink', { asset: 'eth' });
  await screen.findByText('Stake ETH');
  // The earlier screen has to be gone from the tree, not merely covered by the new one.
  expect(screen.queryByText('Stake SOL')).toBeNull();
});

test('the wallets of the vaults are found while Auto Earn is off', async () => {
  await renderRoute('EarnView', { customer, params: { initialTab: 'bondedEarn' } });
  await press('Vault wallets');
  await waitFor(() => expect(getCurrentRoute()).toBe('HybridWallets'));
});

test('the best rate is one that the list below it has', async () => {
  const assets = [{ code: 'ATOM', assetClass: 'currency' }];
  const delisting = { assets, isSellOnly: true, isDelisted: false };
  setMockedFlags({ assetDelistings: [{ ...delisting, delistedAt: '', supportArticleUrl: '' }] });
  const params = { initialTab: 'bondedEarn' } as const;
  const { store } = await renderRoute('EarnView', { customer, params });
  act(() => void store.dispatch(loadAssets()));
  // The headline has to follow the list below it: 11.6 % at first, 14 % once all assets are
  // listed, and no rate at all when earn is closed to the customer.
  await screen.findByText('Up to 11.6%');
  await press('All assets');
  await screen.findByText('Up to 14%');
  await sandbox.situations({ [customer]: ['earnClosed'] });
  // The situation changes only what the sandbox answers, so the screen has to be made to read
  // again.
  await act(() => queryClient.invalidateQueries());
  await waitFor(() => expect(screen.queryByText(/^Up to/)).toBeNull());
});

test('a country without staking and vaults has what else can be allocated', async () => {
  await renderRoute('EarnView', { customer: 'yen@vorlan.test' });
  await press('Allocations');
  await screen.findByText('Buy and earn');
  expect(screen.queryByText('Staking and vaults')).toBeNull();
});

test('what earns by itself is not called unavailable before it is known', async () => {
  await sandbox.fault({ route: 'GET /earn/auto/set', status: 400 });
  await renderRoute('EarnView', { customer: 'yen@vorlan.test' });
  await screen.findByText('Try again');
  await sandbox.endFaults();
  await press('Try again');
  await screen.findByText(/earns by itself/);
});

test('what earns by itself keeps its place beside the rest while it can’t be loaded', async () => {
  await sandbox.fault({ route: 'GET /earn/auto/set', status: 400 });
  await renderRoute('EarnView', { customer, params: { initialTab: 'autoEarn' } });
  await screen.findByText('Staking and vaults');
  // This retry still meets the fault, so the offer to try again has to survive a failed attempt;
  // only the next press, after the fault has ended, succeeds.
  await press('Try again');
  await sandbox.endFaults();
  await press('Try again');
  await screen.findByText('Nothing earns by itself yet');
});

test('somebody who can earn in one way only reads the payouts here', async () => {
  // With this as the sole strategy, of type flex, there is neither staking nor a vault to choose,
  // which is the case in which the payouts are listed on this screen.
  const strategy = {
    id: 'flex-ETH',
    asset: 'ETH',
    apr_estimate: { low: '2', high: '3' },
    lock_type: { type: 'flex' },
    yield_source: { type: 'base_rewards' },
  };
  const answerWith = (route: string, result: object) =>
    sandbox.fault({ route, body: { result, errors: [] } });
  await answerWith('GET /earn/strategies', { items: [strategy] });
  await answerWith('GET /earn/auto/set', { base_rewards: true });
  await renderRoute('EarnView', { customer: 'totp@vorlan.test' });
  await screen.findByText('Under way');
  // More than one line is wanted, so a single payout in the list isn't enough to pass.
  expect((await screen.findAllByText(/^Since /)).length).toBeGreaterThan(1);
});

test('a link to an asset that nothing is offered on says so', async () => {
  await renderRoute('EarnAssetEarningScreen', { customer, params: { asset: 'NOPE' } });
  await screen.findByText('You can’t earn on NOPE');
});
