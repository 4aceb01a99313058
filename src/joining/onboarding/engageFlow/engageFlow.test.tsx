/*
 * Runs the onboarding screens in the whole app against a sandbox backend and checks where each
 * answer leads. Most tests open a route for a sample customer, press a button by its text and
 * compare the root navigation stack with the one expected. The stored `dueModule` is the second
 * thing they look at, as it decides what the app opens after a restart. Flags, faults and delays
 * are set before the route is rendered or the step that they are to affect.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { kycFlowLoadedSelector } from '@frontend/onboarding-mobile';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { relaunch, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { setHasMadePtlOrder } from '../../../base/preferences';
import {
  type EngageFlowState,
  getNextFeatureScreen,
} from '../../../customer/onboardingFlow/modules';
import { dueModule } from '../../../customer/onboardingFlow/progress';

const backend = runSandbox();
beforeEach(() => backend.reset());
afterEach(clearMockedFlags);

const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const routes = () => navigationRef.current?.getRootState()?.routes ?? [];
/**
 * Waits until the stack is exactly the tabs and these names, in order. Without arguments it
 * demands the tabs alone, so a screen left on top fails the test.
 */
const expectStack = (...above: string[]) =>
  waitFor(() => expect(routes().map(({ name }) => name)).toEqual(['HomeTabs', ...above]));

test('the watch list takes the place of the questions, and leaving it ends this half', async () => {
  const { store } = await renderRoute('OnboardingSalesQuestions', { customer: 'empty' });
  // The progress is the customer's, and is kept only once the app knows who that is.
  await waitFor(() => expect(userHashSelector(store.getState())).toBeDefined());
  await press('Skip');
  await screen.findByText('Pick assets to follow');
  await expectStack('OnboardingWatchList');
  expect(dueModule.get()).toBe('watchList');
  // Going back counts as leaving too: the module is done and the next one becomes due, without any
  // button of the screen.
  act(() => navigationRef.current?.goBack());
  expect(dueModule.get()).toBe('recurringBuy');
});

test('without the watch list, a verified customer ends on the tabs', async () => {
  setMockedFlags({ onboardingWatchList: false });
  await renderRoute('OnboardingSalesQuestions', { customer: 'empty' });
  await press('Skip');
  await expectStack();
});

test('the verification follows even when nobody knows yet whether it is due', async () => {
  setMockedFlags({ onboardingWatchList: false });
  await backend.situations({ 'empty@vorlan.test': ['unverified'] });
  // With the flows unreadable the app can't tell whether a verification is due. It has to ask for
  // another try instead of ending on the tabs.
  await backend.fault({ route: 'GET /kyc/flows', status: 400 });
  await renderRoute('OnboardingSalesQuestions', { customer: 'empty' });
  await press('Skip');
  await screen.findByText('Try again');
  await backend.endFaults();
  await press('Try again');
  await expectStack('Onboarding');
});

test('skipping the first buy ends the flow, even while the portfolio fails', async () => {
  // Without the offers that would follow.
  setMockedFlags({
    enableSubscriptionPlans: false,
    isReferralFlowEnabled: false,
    rewardsSpinToWinExperiment: 'control',
  });
  await backend.fault({ route: 'GET /portfolio/detail', status: 503 });
  await renderRoute('OnboardingPromotedAssetSelection', { customer: 'empty' });
  await screen.findByText('Bitcoin');
  // Stored by hand, so that the empty value at the end shows that skipping has cleared it.
  dueModule.set('recurringBuy');
  await press('Skip');
  await expectStack();
  expect(dueModule.get()).toBe('');
});

// Holding ETH brings up the Auto Earn screen, while with BTC the flow ends on the tabs.
test.each([
  ['BTC', []],
  ['ETH', ['EarnOptInOnboardingPromotion']],
])('who holds %s hears of Auto Earn only if it pays on that', async (asset, next) => {
  setMockedFlags({
    enableSubscriptionPlans: false,
    isReferralFlowEnabled: false,
    rewardsSpinToWinExperiment: 'control',
  });
  // The portfolio answers with this one holding, so that the asset alone decides between the rows.
  const assets = [{ asset, cash_balance: '1', cash_value: '100' }];
  const body = { result: { currency: 'USD', assets }, errors: [] };
  await backend.fault({ route: 'GET /portfolio/detail', body });
  await renderRoute('OnboardingPromotedAssetSelection', { customer: 'empty' });
  await screen.findByText('Bitcoin');
  await press('Skip');
  await expectStack(...next);
});

test('a first buy that is skipped leads to the membership, also before it is known who has one', async () => {
  // Skip is pressed while the preferences may still be on their way, and the membership has to
  // follow all the same.
  await backend.fault({ route: 'GET /preferences', delayMs: 1500 });
  const { store } = await renderRoute('OnboardingPromotedAssetSelection', { customer: 'empty' });
  // The flow leads only those here who are verified.
  await waitFor(() => expect(kycFlowLoadedSelector(store.getState())).toBe(true));
  await press('Skip');
  await expectStack('SubscriptionPlansJoin');
});

test('who comes back from their first buy isn’t asked again what to buy', async () => {
  const { store } = await renderRoute('OnboardingPromotedAssetSelection', { customer: 'empty' });
  await screen.findByText('Choose an asset');
  // The portfolio answers late, which leaves a gap between the purchase and the next screen. The
  // question must be gone during that gap, so the line after the dispatch checks it without
  // waiting.
  await backend.fault({ route: 'GET /portfolio/detail', answerDelayMs: 1500 });
  act(() => void store.dispatch(setHasMadePtlOrder(true)));
  expect(screen.queryByText('Choose an asset')).toBeNull();
  await waitFor(() => expect(routes().at(-1)?.name).not.toBe('OnboardingPromotedAssetSelection'));
});

test('the first buy is offered once the identity is verified, unless it is made by then', async () => {
  const { store } = await relaunch('empty');
  await waitFor(() => expect(userHashSelector(store.getState())).toBeDefined());
  act(() => dueModule.set('recurringBuy'));
  await expectStack('OnboardingPromotedAssetSelection');
  // The second launch starts from a fresh render and differs in one thing, the purchase. `Startup`
  // then clears the due module, which leaves it no route to open.
  cleanup();
  await relaunch('empty');
  act(() => {
    dueModule.set('recurringBuy');
    store.dispatch(setHasMadePtlOrder(true));
  });
  await waitFor(() => expect(dueModule.get()).toBe(''));
  await expectStack();
});

// The last column is the interval that the trade screen is handed; undefined stands for a single
// purchase.
test.each([
  ['OnboardingPromotedAssetSelection', 'Solana', undefined],
  ['OnboardingBuyFlowPromotedAssets', 'Solana', undefined],
  ['OnboardingRecurringBuy', 'Buy once', undefined],
  ['OnboardingRecurringBuy', 'Buy weekly', 'week'],
] as const)('on %s, "%s" starts a buy for 100', async (name, text, interval) => {
  await renderRoute(name, { customer: 'demo', params: { assetCode: 'SOL' } });
  await screen.findByText(/Solana/);
  await press(text);
  await expectStack(name, 'Trade');
  // The trade lies on top of the stack, so its params are those of the last route.
  const { params } = routes().at(-1) as { params: Record<string, unknown> };
  expect(params).toMatchObject({ contextualAsset: 'SOL', amount: { amount: '100', asset: 'USD' } });
  expect(params.preselectRecurringOrderInterval).toBe(interval);
});

// The starting sum depends on the currency: 100 in dollars becomes 10000 in yen, not 100 yen.
test.each([
  ['OnboardingPromotedAssetSelection', 'Solana'],
  ['OnboardingRecurringBuy', 'Buy weekly'],
] as const)('on %s, who pays in yen starts with a usual sum of them', async (name, text) => {
  await renderRoute(name, { customer: 'yen', params: { assetCode: 'SOL' } });
  // The recurring screen also names the sum in its text, which has to agree with the one handed to
  // the trade.
  if (text === 'Buy weekly') await screen.findByText(/^Buying ¥10,000 each week/);
  await screen.findByText(/Solana/);
  await press(text);
  await expectStack(name, 'Trade');
  expect(routes().at(-1)).toMatchObject({ params: { amount: { amount: '10000', asset: 'JPY' } } });
});

const EARN = 'EarnOptInOnboardingPromotion';
const JOIN = 'SubscriptionPlansJoin';
const SPIN = 'SpinToWinInfoViewOnboardingFlow';

test('the game tells of a spin to whoever has made their first trade', async () => {
  await renderRoute(SPIN, { customer: 'demo' });
  await screen.findByText('You have a spin today. It costs nothing.');
});

// A screen is offered only if its route exists and its own condition holds. With Auto Earn and
// Referrals both present, SOL as the asset gives Auto Earn; without an asset that one is passed
// over and Referrals follows.
test.each<[Partial<EngageFlowState>, string | undefined]>([
  [{ routeNames: [EARN, 'Referrals'], assetCode: 'SOL' }, EARN],
  [{ routeNames: [EARN, 'Referrals'] }, 'Referrals'],
  [{ routeNames: [JOIN, 'Referrals'], isMembershipOffered: true }, JOIN],
  [{ routeNames: [JOIN, 'Referrals'] }, 'Referrals'],
  [{ routeNames: [SPIN], isSpinToWinCountry: true }, SPIN],
  [{ routeNames: [SPIN] }, undefined],
])('after the first buy, %j leads to %s alone', (facts, name) => {
  // The facts of a row come last and replace the defaults, so a row without `isSpinToWinCountry`
  // counts as outside those countries.
  const state = { routeNames: [], isSpinToWinCountry: false, ...facts };
  expect(getNextFeatureScreen('recurringBuy', state)?.name).toBe(name);
  // The same facts give nothing after `featuresAutoEarn`, so one offer never leads on to a second.
  expect(getNextFeatureScreen('featuresAutoEarn', state)).toBeUndefined();
});
