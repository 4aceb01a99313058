/*
 * Runs the lookup hooks of the discover cards and a few related gates against a sandbox backend,
 * in a rendered app. Each test picks a customer, sets situations, faults or the clock, and then
 * waits for the text on the screen. Most render the hook's result as JSON, so one text query can
 * check a whole result. The later tests tell an outage, which must not change what was known, from
 * a refusal, which is an answer.
 */
import { quoteSelector, setQuote } from '@frontend/app-core';
import { configureContentSdk } from '@frontend/content-sdk';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { useUserIncentiveList } from '@frontend/rewards-mobile';
import { act, screen, waitFor } from '@testing-library/react';
import { useSyncExternalStore } from 'react';
import { airdrops } from '../../../sandbox/content/seeds/airdrops';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { queryClient } from '../../base/queryClient';
import { useOpenSubscriptionPlan } from '../../customer/membershipStatus';
import { useIsFuturesEnabled } from '../../markets/futures';
import { useIsEarnBottomTabAvailable } from '../../money/earn/gates/useIsEarnBottomTabAvailable';
import { useVorlanCardEntrypoint } from '../../money/vorlanCard/useVorlanCardEntrypoint';
import { AirdropCard } from './airdrop/AirdropCard';
import { useAirdropStatusDetails } from './airdrop/useAirdropTaskData';
import { VorlanPlus } from './cards/VorlanPlus';
import { createDiscoverCard } from './createDiscoverCard';
import { useBorrowDiscoveryVisibility } from './entryPoints/useBorrowDiscoveryVisibility';
import * as earn from './rules/earnRules';
import * as membership from './rules/membershipRules';
import * as products from './rules/productRules';
import * as rewards from './rules/rewardRules';

// As if every card's route were there.
jest.mock('./rules/useMayShow', () => ({ useMayShow: () => true }));
// Only useExperiment is replaced; everything else in the module stays real.
jest.mock('@frontend/statsig', () => ({
  ...jest.requireActual('@frontend/statsig'),
  // Variant A puts each customer in the fee savings experiment with its card enabled.
  useExperiment: () => ({ variant: 'A', isLoading: false, startExperimentTracking() {} }),
}));

const sandbox = runSandbox();
beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
// The tests change the one shared sandbox through situations, faults and the clock, so each begins
// with a reset.
beforeEach(() => sandbox.reset());

/**
 * Wrapped so that it takes no arguments, as the table below calls each hook.
 */
const useAirdropStatus = () => useAirdropStatusDetails({ airdrop: airdrops[0] as never });

// Each row gives a piece of the expected JSON, the customer's name, the situations and the hook.
// The literal types from "as const" make the situations read-only, which is why they are copied
// before being sent.
test.each([
  ['bundles-upsell', 'empty', [], products.useShouldRenderBundlesCardV2],
  ['margin-upsell', 'demo', ['marginTrader'], products.useShouldRenderMarginCardV2],
  ['bonus-on-stock-transfers', 'demo', [], products.useShouldRenderBonusOnStockTransfersCard],
  ['recurring-buy-without-trade', 'empty', [], products.useShouldRenderRecurringBuyCardV2],
  ['EMPTY', 'demo', [], products.useShouldRenderRecurringBuyCardV2],
  ['spin-to-win-upsell', 'empty', [], rewards.useShouldRenderSpinToWinCardV2],
  ['referrals-upsell', 'demo', [], rewards.useShouldRenderReferralsCardV2],
  ['airdrop', 'demo', [], rewards.useShouldRenderAirdropCard],
  ['auto-earn-upsell', 'demo', [], earn.useShouldRenderEarnCardV2],
  ['vorlan-plus-upsell', 'demo', [], membership.useShouldRenderVorlanPlusCardV2],
  ['vorlan-plus-volume-remaining', 'demo', ['member'], membership.useShouldRenderVorlanPlusCardV2],
  ['vorlan-plus-fee-savings', 'demo', [], membership.useShouldRenderVorlanPlusFeeSavingsCard],
  ['PARTIALLY_COMPLETED', 'empty', ['member'], useAirdropStatus],
  ['"isVisible":true', 'demo', [], useBorrowDiscoveryVisibility],
  ['"isVisible":false,"isLoading":false', 'demo', ['mayNotBorrow'], useBorrowDiscoveryVisibility],
  ['hub', 'demo', ['cardHolder'], useVorlanCardEntrypoint],
  ['onboarding', 'demo', [], useVorlanCardEntrypoint],
  ['hidden', 'demo', ['cardNotOffered'], useVorlanCardEntrypoint],
  ['hidden', 'demo', ['cardUnavailable'], useVorlanCardEntrypoint],
] as const)(
  'the backend brings about %s for %s in %j',
  async (expected, name, situations, useResult) => {
    const customer = `${name}@vorlan.test`;
    await sandbox.situations({ [customer]: [...situations] });
    // A makes the margin experiment count as enabled; B would do so too.
    setMockedFlags({
      marginExperimentVariant: 'A',
      onboardingSpinToWinExperiment: 'B',
      // It would come before auto-earn.
      enableDefiEarnCard: false,
    });
    // The result changes as queries arrive. The search repeats until the JSON contains the
    // expected piece, so loading states on the way do not fail the test.
    await renderApp(() => <output>{JSON.stringify(useResult())}</output>, { customer });
    await screen.findByText(new RegExp(expected));
  },
);

test('whose dollars earn already is not asked to convert them for it', async () => {
  await renderApp(() => <output>{JSON.stringify(earn.useShouldRenderUSDGYieldCardV2())}</output>, {
    customer: 'demo@vorlan.test',
  });
  // Seeing the convert card first shows that the later change comes from the new response and not
  // from the customer's starting state.
  await screen.findByText(/usdg-convert/);
  // This fault sets a body and no status: the request is answered, now with base rewards switched
  // on.
  await sandbox.fault({
    route: 'GET /earn/auto/set',
    body: { result: { base_rewards: true }, errors: [] },
  });
  // Drops the cached answers and loads those in use again. It is not awaited, since the search
  // below waits for the outcome.
  void queryClient.resetQueries();
  await screen.findByText(/usdg-upsell/);
});

test('no bonus is promised on a stock transfer once the match is over', async () => {
  // A day has 86,400,000 ms, so this moves the clock on by 46 days.
  await sandbox.advanceClock(46 * 86_400_000);
  await renderApp(
    () => (
      <output>
        {JSON.stringify([
          products.useShouldRenderBonusOnStockTransfersCard(),
          useUserIncentiveList().data.length > 0,
        ])}
      </output>
    ),
    { customer: 'demo@vorlan.test' },
  );
  // The true proves that the incentives have arrived. Without it EMPTY could pass too early,
  // because this card's rule also gives EMPTY while loading.
  await screen.findByText('["EMPTY",true]');
});

const cache = queryClient.getQueryCache();
const hasFailure = () => cache.getAll().some(({ state }) => state.status === 'error');
/**
 * Renders again whenever the query cache changes. The snapshot is a plain boolean, so an unchanged
 * state causes no extra render.
 */
const useHasFailure = () => useSyncExternalStore((tell) => cache.subscribe(tell), hasFailure);

// The last row negates its hook so that true means "still offered" in all three.
test.each([
  ['GET /portfolio/summary', '{"isVisible":true,"isLoading":false}', useBorrowDiscoveryVisibility],
  ['GET /kyc/flows', 'true', useIsEarnBottomTabAvailable],
  ['GET /preferences', 'true', () => !useOpenSubscriptionPlan().hasNoSubscriptionOffer],
] as const)('a failure of %s takes nothing away', async (route, expected, useResult) => {
  setMockedFlags({ usePreferencesAPI: true });
  await renderApp(() => <output>{JSON.stringify([useResult(), useHasFailure()])}</output>, {
    customer: 'demo@vorlan.test',
  });
  // The good answer has to be on screen before the fault is set; otherwise nothing would be known
  // for the outage to preserve.
  await screen.findByText(`[${expected},false]`);
  await sandbox.fault({ route, status: 503 });
  // As at a start, when only what is stored is known.
  void queryClient.resetQueries();
  // Waits only for the failure to be noticed, whatever the result beside it is. The exact
  // comparison then runs once, so a result that flips during the outage is not smoothed over by
  // retrying.
  const output = await screen.findByText(/,true\]$/);
  expect(output.textContent).toBe(`[${expected},true]`);
});

test('whose futures can’t be loaded is not asked to try them', async () => {
  const customer = 'trader@vorlan.test';
  await sandbox.situations({ [customer]: ['futuresSessionEnded'] });
  await renderApp(
    () => (
      <output>
        {JSON.stringify([products.useShouldRenderPerpsCard(), useIsFuturesEnabled()])}
      </output>
    ),
    { customer },
  );
  // The true beside EMPTY rules out that the card is gone merely because futures are off for this
  // customer.
  await screen.findByText('["EMPTY",true]');
});

test('a member’s allowance is told in the currency of the membership, whatever is displayed', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['member'] });
  const { store } = await renderApp(VorlanPlus, { customer: 'demo@vorlan.test' });
  await screen.findByText('$7,500 left without our fee');
  // The void keeps the callback from returning what dispatch gives back to act.
  act(() => void store.dispatch(setQuote('EUR')));
  // The expected text is the same before and after, so the test first makes sure that the store
  // has really switched to EUR.
  await waitFor(() => expect(quoteSelector(store.getState())).toBe('EUR'));
  await screen.findByText('$7,500 left without our fee');
});

// During the outage the card falls back to the drop's own description; once the transactions can
// be read again it tells the customer that they qualify.
test('a drop that was won is not called over while that can’t be checked', async () => {
  const airdrop = airdrops.find(({ airdrop_asset }) => airdrop_asset === 'BTC');
  await sandbox.fault({ route: 'GET /portfolio/transactions', status: 503 });
  await renderApp(() => <AirdropCard airdrop={airdrop as never} />, { customer: 'demo' });
  await screen.findByText(airdrop?.description ?? '');
  await sandbox.endFaults();
  // Ending the fault does not by itself repeat the failed requests, so they are fetched again
  // here.
  void queryClient.refetchQueries();
  await screen.findByText('You qualify for the BTC drop.');
});

/**
 * The name given here comes back in the storage key that the next test looks for.
 */
const ReferralsCard = createDiscoverCard(
  'referrals',
  rewards.useShouldRenderReferralsCardV2,
  () => 'Invite a friend',
);

test('a card that an outage has emptied keeps its place at the next start', async () => {
  // Finds the entry by a part of its key, so whatever else the key contains does not matter. Gives
  // undefined if nothing was stored.
  const readStored = () =>
    Object.entries(localStorage).find(([key]) =>
      key.includes('discover_card_empty_referrals'),
    )?.[1];
  await renderApp(ReferralsCard, { customer: 'demo@vorlan.test' });
  await screen.findByText('Invite a friend');
  // "false" means not empty: the card had content when it was last known.
  expect(readStored()).toBe('false');
  await sandbox.fault({ route: 'GET /referrals/plans', status: 503 });
  void queryClient.resetQueries();
  // Without waiting for the error, the checks below could run while the queries are merely loading
  // again.
  await waitFor(() => expect(hasFailure()).toBe(true));
  await waitFor(() => expect(screen.queryByText('Invite a friend')).toBeNull());
  // The card has disappeared, yet it is not recorded as empty, so the next start still reserves
  // its place.
  expect(readStored()).toBe('false');
});

// With the terms refused, an active loan is still enough to show borrowing; without one the answer
// is false and no longer loading, so the entry does not wait for terms that will not come.
test.each([
  ['GET /borvik/v1/terms', 'borrower', '"isVisible":true', useBorrowDiscoveryVisibility],
  [
    'GET /borvik/v1/terms',
    'demo',
    '"isVisible":false,"isLoading":false',
    useBorrowDiscoveryVisibility,
  ],
  ['GET /qard/cards', 'demo', 'hidden', useVorlanCardEntrypoint],
] as const)('a refusal of %s is an answer for %s: %s', async (route, name, expected, useResult) => {
  // Set before the first render, so no earlier success in this test can supply the answer.
  await sandbox.fault({ route, status: 403 });
  const customer = `${name}@vorlan.test`;
  await renderApp(() => <output>{JSON.stringify(useResult())}</output>, { customer });
  await screen.findByText(new RegExp(expected));
});
