/*
 * Runs joining, managing and cancelling through the real screens against a sandbox backend, with
 * only the store's module mocked. The mocked purchase and management report to the sandbox through
 * `visitStore`, so the screens learn of the change by their own reads, as they would from the
 * backend. Tests choose a customer's situation and may have a route answer with a fault;
 * `beforeEach` clears both, along with the mocks. The last two tests check plain functions without
 * a screen.
 */
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { setE2eExperimentOverrides } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import {
  createListUserSubscriptionsQueryOptions,
  listUserSubscriptions,
} from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../base/navigation/navigationRef';
import { openRoute } from '../../base/navigation/openRoute';
import { queryClient } from '../../base/queryClient';
import { ScreenQueries } from '../../base/router';
import { store } from '../../base/store/store';
import { useUserHasSubscription } from '../../customer/membershipStatus';
import { sumReceived } from './manage/useMemberRewards';
import { findMaxRate } from './perks/stablecoins';
import { openSubscriptionManagement, purchaseSubscription } from './store/store';
import { VorlanPlusSubscriptionTracking } from './VorlanPlusSubscriptionTracking';

// Jest lifts this call above the imports, so the screens and this test share the same mocks.
// `storeName` has a value here, which the join screen needs to offer its button.
jest.mock('./store/store', () => ({
  storeName: 'google_play',
  purchaseSubscription: jest.fn(),
  openSubscriptionManagement: jest.fn(),
}));

const backend = runSandbox();
const customer = 'demo@vorlan.test';
const purchase = jest.mocked(purchaseSubscription);
const manage = jest.mocked(openSubscriptionManagement);

/** The store's page, without the page. */
const visitStore = async (query: object) => {
  // `query` is spread last and could replace the default account, which is the hash of the
  // customer used throughout.
  const search = new URLSearchParams({ account: 'hash-demo', ...query });
  await fetch(`${window.location.origin}/sandbox/store?${search}`);
};

// The reset is awaited first, so that no membership or fault of an earlier test is left when the
// next one renders.
beforeEach(async () => {
  await backend.reset();
  // The sandbox hears of the purchase before the promise resolves, so a status read afterwards
  // already finds the membership.
  purchase.mockReset().mockImplementation(async ({ product }) => {
    await visitStore({ product, answer: 'buy' });
    return true;
  });
  // Opening the management counts as cancelling there at once. `mockReset` also drops recorded
  // calls, on which `not.toHaveBeenCalled` relies.
  manage.mockReset().mockImplementation(() => visitStore({ answer: 'cancel' }));
  setMockedFlags({ enableSubscriptionPlans: true });
});

/**
 * Waits until the button is no longer busy, so that a press isn't spent on one still occupied with
 * the last.
 */
const press = async (name: string | RegExp) =>
  fireEvent.click(await screen.findByRole('button', { name, busy: false }));
const expectRoute = (name: string) => waitFor(() => expect(getCurrentRoute()).toBe(name));

// A former member is led to the old membership and not straight to joining, even though it is
// offered. Only somebody without one goes home when nothing is offered.
test.each([
  [[], true, 'SubscriptionPlansJoin'],
  [['member'], false, 'SubscriptionPlansManage'],
  [['formerMember'], true, 'SubscriptionPlansManage'],
  [[], false, 'HomeTabs'],
] as const)(
  'with %j, and offered: %s, the link leads to %s',
  async (situations, isOffered, route) => {
    // The table is `as const`, so its tuples are readonly; the spread makes a plain array.
    await backend.situations({ [customer]: [...situations] });
    setMockedFlags({ enableSubscriptionPlans: isOffered });
    await renderRoute('SubscriptionPlans', { customer });
    await expectRoute(route);
  },
);

test('a link to the membership that is open already leads back to it', async () => {
  await renderRoute('SubscriptionPlansJoin', { customer });
  await screen.findByRole('radio', { name: /^Monthly/ });
  act(() => openRoute('SubscriptionPlans'));
  // Without this step the next check would pass at once, on the join screen that was open before
  // the link.
  await expectRoute('SubscriptionPlans');
  await expectRoute('SubscriptionPlansJoin');
  const routes = navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
  // The exact list shows that the redirecting route is gone and that no second join screen lies on
  // top of the first.
  expect(routes).toEqual(['HomeTabs', 'SubscriptionPlansJoin']);
});

test('a status that cannot be read is asked for again, and never taken for a new customer', async () => {
  await backend.situations({ [customer]: ['member'] });
  await backend.fault({ route: 'GET /preferences', status: 400 });
  await renderRoute('SubscriptionPlans', { customer });
  await screen.findByRole('button', { name: 'Try again' });
  // The failed read must leave the customer on the redirecting route; going on to either screen
  // would mean that an error was taken for an answer.
  expect(getCurrentRoute()).toBe('SubscriptionPlans');
  await backend.endFaults();
  await press('Try again');
  await expectRoute('SubscriptionPlansManage');
});

test('a customer of whom the backend keeps no facts yet may join', async () => {
  // Unlike the failure above, this is a successful answer that is merely empty, and so it counts
  // as "no membership".
  await backend.fault({ route: 'GET /preferences', body: { error: [], result: {} } });
  await renderRoute('SubscriptionPlans', { customer });
  await expectRoute('SubscriptionPlansJoin');
});

test('the address of a membership that nobody offers says that there is none', async () => {
  setMockedFlags({ enableSubscriptionPlans: false });
  await renderRoute('SubscriptionPlansManage', { customer });
  await screen.findByText('No membership');
  // The button needs the offer as well as a known lack of membership, and here the flag is off.
  expect(screen.queryByRole('button', { name: 'Join Vorlan+' })).toBeNull();
});

test('a double tap buys once, and the new member is welcomed', async () => {
  await renderRoute('SubscriptionPlansJoin', { customer });
  // As other screens have read it before.
  await queryClient.fetchQuery(createListUserSubscriptionsQueryOptions());
  fireEvent.click(await screen.findByRole('radio', { name: /^Monthly/ }));
  const join = await screen.findByRole('button', { name: 'Join Vorlan+' });
  // The cached list from before the purchase says "none". The delay keeps the fresh one away long
  // enough for a screen that started from the cache to show it.
  await backend.fault({ route: 'GET /subscriptions', answerDelayMs: 500 });
  fireEvent.click(join);
  fireEvent.click(join);
  // The pattern accepts either text, so whichever comes first is caught, and a brief "No
  // membership" fails the next line.
  const told = await screen.findByText(/^(No membership|Welcome! Your membership begins today\.)$/);
  expect(told.textContent).toMatch(/^Welcome/);
  expect(purchase).toHaveBeenCalledTimes(1);
  expect(purchase).toHaveBeenCalledWith({ account: 'hash-demo', product: 'vorlan_plus_monthly' });
});

test('a browser’s release, which has no store, sends to the phone in place of the button', async () => {
  // Changes the property on the mocked module itself, which the screens share.
  const noStore = jest.replaceProperty(jest.requireMock('./store/store'), 'storeName', undefined);
  await renderRoute('SubscriptionPlansJoin', { customer });
  await screen.findByRole('radio', { name: /^Monthly/ });
  screen.getByText('You can’t join from here');
  expect(screen.queryByRole('button', { name: 'Join Vorlan+' })).toBeNull();
  // Gives the store its name back for the tests that follow.
  noStore.restore();
});

test('whoever has joined on another phone meanwhile is not charged again', async () => {
  await renderRoute('SubscriptionPlansJoin', { customer });
  await screen.findByRole('radio', { name: /^Monthly/ });
  // The membership begins only after the screen has loaded without one, so just the read that
  // `useJoin` makes before buying can discover it.
  await backend.situations({ [customer]: ['member'] });
  await press('Join Vorlan+');
  await expectRoute('SubscriptionPlansManage');
  expect(purchase).not.toHaveBeenCalled();
});

/**
 * Shows the standing and nothing else, so a change of text can only come from a new answer to that
 * question.
 */
const Standing = () =>
  useUserHasSubscription().hasActiveSubscriptionPlan ? 'Member' : 'No member';
const StandingScreen = () => (
  <ScreenQueries>
    <Standing />
  </ScreenQueries>
);

test('a membership that has lapsed while the app was away is over on its return', async () => {
  await backend.situations({ [customer]: ['member'] });
  await renderApp(StandingScreen, { customer });
  await screen.findByText('Member');
  await backend.situations({ [customer]: ['formerMember'] });
  // Moves the clock 600,000 ms, or ten minutes, ahead and stops it there. The spy still passes
  // through to the real clock while the argument is worked out.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000);
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  // Listeners get the event but read the state from the document, so both are supplied, first for
  // leaving and then for returning.
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    fireEvent(document, new Event('visibilitychange'));
  }
  await screen.findByText('No member');
  // Gives back the real clock and visibility, which would otherwise stay fixed for later tests.
  jest.restoreAllMocks();
});

test('a closed store is no failure, and one that cannot be opened says so', async () => {
  // The first press meets a closed store: `useJoin` reads the status once more, finds no
  // membership and ends with `NotBoughtError`. The second meets an error from the store, which is
  // the one that has to be shown.
  purchase.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('No store'));
  await renderRoute('SubscriptionPlansJoin', { customer });
  await screen.findByRole('radio', { name: /^Monthly/ });
  await press('Join Vorlan+');
  await waitFor(() => expect(purchase).toHaveBeenCalledTimes(1));
  await press('Join Vorlan+');
  await screen.findByText('We couldn’t open the store');
  expect(getCurrentRoute()).toBe('SubscriptionPlansJoin');
});

test('a member is told what they would lose, cancels in the store and is asked why', async () => {
  setE2eExperimentOverrides({ vorlan_plus_fees_saved_v1: 'A' });
  await backend.situations({ [customer]: ['member'] });
  await renderRoute('SubscriptionPlansManage', { customer });
  await press('Cancel membership');
  await screen.findByRole('heading', { name: 'Vorlan+ has saved you $25.00 in fees' });
  // A copy that lags still tells of the membership as it was.
  const { result } = (await listUserSubscriptions({})).data;
  // Taken before the cancellation, so this body still describes a membership that renews.
  const body = { error: [], result };
  // With `times: 1` only the next read is out of date and a later one tells the truth. The survey
  // must still appear, though the first refresh showed no change.
  await backend.fault({ route: 'GET /subscriptions', body, times: 1 });
  await press('Cancel anyway');
  await expectRoute('SubscriptionFeedbackFullSheet');
  await screen.findByText('You have cancelled your membership');
  act(() => navigationRef.current?.goBack());
  // One step back reaches the membership, so the cancelling screen is no longer between it and the
  // survey.
  expect(getCurrentRoute()).toBe('SubscriptionPlansManage');
});

test('a membership can be cancelled without a date of renewal, and in its free month', async () => {
  const readPlan = async () => (await listUserSubscriptions({})).data.result.subscriptions[0];
  await renderRoute('SubscriptionPlansManage', { customer });
  await visitStore({ product: 'vorlan_plus_annual', answer: 'buy' });
  // Destructuring leaves `next_renewal_date` out of `undated` and keeps every other field.
  const { next_renewal_date, ...undated } = (await readPlan()) ?? {};
  const body = { error: [], result: { subscriptions: [undated] } };
  // No `times` is given, so the answer stays in force until `endFaults`.
  await backend.fault({ route: 'GET /subscriptions', body });
  await renderRoute('SubscriptionPlansManage', { customer });
  await screen.findByRole('button', { name: 'Cancel membership' });
  await backend.endFaults();
  await visitStore({ answer: 'cancel' });
  const cancelled = await readPlan();
  // Cancelled at once, the membership still runs for its free 30 days: 30 × 86,400 = 2,592,000
  // seconds, even for the annual product.
  expect(Number(cancelled?.end_date) - Number(cancelled?.start_date)).toBe(30 * 86_400);
  await renderRoute('SubscriptionPlansManage', { customer });
  await screen.findByText('You have cancelled your membership');
  await screen.findByText(/^Member since/);
  // It began today, but its end date rules the greeting out.
  expect(screen.queryByText(/^Welcome!/)).toBeNull();
});

test('a member by whatever word the list has stays one, and reads no interval that nobody told', async () => {
  await backend.situations({ [customer]: ['member'] });
  await renderRoute('SubscriptionPlansManage', { customer });
  const [plan] = (await listUserSubscriptions({})).data.result.subscriptions;
  // The list says 'canceled' while the standing still says member, so `useMembership` puts
  // 'active' in its place. The `group_id` names no interval, and the price must therefore stand
  // alone as $4.99.
  const body = {
    error: [],
    result: { subscriptions: [{ ...plan, status: 'canceled', group_id: 'vorlan_plus' }] },
  };
  await backend.fault({ route: 'GET /subscriptions', body });
  await renderRoute('SubscriptionPlansManage', { customer });
  await screen.findByText('$4.99');
  await screen.findByText(/^Member since/);
  expect(screen.queryByRole('button', { name: 'Join again' })).toBeNull();
});

test('a membership of which nobody tells the beginning has brought an unknown sum, and not none', async () => {
  await backend.situations({ [customer]: ['member'] });
  await renderRoute('SubscriptionPlansManage', { customer });
  const [plan] = (await listUserSubscriptions({})).data.result.subscriptions;
  // JSON leaves out a field that is `undefined`, so the screen receives a membership without a
  // start.
  const body = { error: [], result: { subscriptions: [{ ...plan, start_date: undefined }] } };
  await backend.fault({ route: 'GET /subscriptions', body });
  const { container } = await renderRoute('SubscriptionPlansManage', { customer });
  // The dash must follow the label directly; a sum of zero would put a digit or a currency sign
  // there and fail.
  await waitFor(() => expect(container.textContent).toMatch(/USDG rewards[–—-]/));
  expect(screen.queryByText(/^Member since/)).toBeNull();
});

test('a free month is promised to nobody who may have had it', async () => {
  await renderRoute('SubscriptionPlansJoin', { customer });
  // One for each of the two plans, monthly and annual.
  expect(await screen.findAllByText('First month free')).toHaveLength(2);
  await backend.fault({ route: 'GET /preferences', status: 400 });
  await renderRoute('SubscriptionPlansJoin', { customer });
  // The plans must be on screen before the absence is checked, or an empty page would pass as
  // well.
  await screen.findByRole('radio', { name: /^Monthly/ });
  expect(screen.queryByText('First month free')).toBeNull();
});

test('another platform’s membership is left to its store', async () => {
  await backend.situations({ [customer]: ['memberElsewhere'] });
  await renderRoute('SubscriptionPlansManage', { customer });
  await press('Cancel membership');
  await press('Cancel anyway');
  await expectRoute('SubscriptionPlansManageOnOtherPlatform');
  // The mocked management would have cancelled in this platform's store, which doesn't bill this
  // membership.
  expect(manage).not.toHaveBeenCalled();
});

test('analytics hears of a membership that is known, once for each sign-in', async () => {
  const identify = jest.spyOn(trackingPlan, 'identify');
  // Leaves out calls of `identify` that carry other facts about the user.
  const reports = () =>
    identify.mock.calls.filter(([user]) => 'hasActiveVorlanPlusSubscription' in user);
  await backend.situations({ [customer]: ['member'] });
  await backend.fault({ route: 'GET /preferences', status: 400 });
  const view = await renderApp(VorlanPlusSubscriptionTracking, { customer });
  // Waits until the failing read has been tried; before that, an empty list of reports would prove
  // nothing.
  await waitFor(async () => expect(await backend.calls('GET /preferences')).toBeGreaterThan(0));
  expect(reports()).toEqual([]);
  view.unmount();
  await backend.endFaults();
  const firstRun = await renderApp(VorlanPlusSubscriptionTracking, { customer });
  const report = { userId: 'hash-demo', hasActiveVorlanPlusSubscription: true };
  await waitFor(() => expect(reports()).toEqual([[report]]));

  firstRun.unmount();
  await renderApp(VorlanPlusSubscriptionTracking, { customer });
  // Waits for the signed-in user and then for all queries to settle, so that a second report would
  // have had its chance before the count is checked.
  await waitFor(() => expect(userHashSelector(store.getState())).toBe('hash-demo'));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(reports()).toEqual([[report]]);
  // Signing out must clear the remembered report from storage, or the next sign-in would count as
  // already reported.
  act(() => void store.dispatch(logout()));
  await waitFor(() =>
    expect(persistentStorage.getAllKeys().join()).not.toContain('prevTrackedHasActive'),
  );
});

test('of equal rates the first is the best, and one that cannot be read never is', () => {
  const rate = (asset_name: string, high: string) => ({ asset_name, apr_estimate: { high } });
  const find = (...rates: ReturnType<typeof rate>[]) => findMaxRate(rates)?.asset_name;
  // B and C tie at 4 and the earlier one wins; D has a rate that is no number and is passed over.
  expect(find(rate('A', '3'), rate('B', '4'), rate('C', '4'), rate('D', '?'))).toBe('B');
  expect(find()).toBeUndefined();
});

test('the rewards have no sum where one doesn’t tell its worth', () => {
  // The 9 is the quantity received and not its worth, so it must never enter a sum.
  const amount = { asset: 'USDG', class: 'currency', amount: '9' };
  // The first counts 2, its total, and not 8; the second has only an amount of 3. Together they
  // make the '5' expected below.
  const told = [
    { receive: { amount, quoted_total: { amount: '2' }, quoted_amount: { amount: '8' } } },
    { receive: { amount, quoted_amount: { amount: '3' } } },
  ];
  expect([sumReceived([]), sumReceived(told)]).toEqual(['0', '5']);
  // Three transactions yield just two values, so the sum is withheld where 5 would be too low.
  expect(sumReceived([...told, { receive: { amount } }])).toBeUndefined();
});
