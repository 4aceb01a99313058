/** @jest-environment node */
import type { AirdropRecord } from '@frontend/explore-content';
import type { IncentivePlan } from '@frontend/rewards-core';
import type { DiscoverCardResult } from '../card';
import * as rules from './decisions';

/** A rule with the facts under which it shows its first card, and what each change makes of it. */
function table<Facts>(
  name: string,
  decide: (facts: Facts) => DiscoverCardResult,
  facts: NoInfer<Facts>,
  cases: [change: Partial<NoInfer<Facts>>, expected: string][],
) {
  // The change is laid over the base facts one level deep, so a nested object in a change replaces
  // the whole one. JSON leaves out undefined, so a row such as { hasBundle: undefined } appears in
  // the test name as {}.
  test.each(cases)(`${name}: %j gives %s`, (change, expected) => {
    // A rule gives either a plain string, EMPTY or LOADING, or a card object, which is compared by
    // its key.
    const result = decide({ ...facts, ...change });
    expect(typeof result === 'string' ? result : result.key).toBe(expected);
  });
}

const ready = { mayShow: true, isLoading: false };

// Not knowing whether a bundle is held still shows the card. A card that may not be shown is EMPTY
// even while loading, so it never holds a place for nothing.
table('bundles', rules.decideBundlesCard, { ...ready, hasBundle: false }, [
  [{}, 'bundles-upsell'],
  [{ hasBundle: undefined }, 'bundles-upsell'],
  [{ hasBundle: true }, 'EMPTY'],
  [{ isLoading: true }, 'LOADING'],
  [{ isLoading: true, mayShow: false }, 'EMPTY'],
]);

// Unlike with bundles, an unknown status hides the card.
table('spin', rules.decideSpinToWinCard, { ...ready, status: 'not_traded' }, [
  [{}, 'spin-to-win-upsell'],
  [{ status: 'can_play' }, 'EMPTY'],
  [{ status: undefined }, 'EMPTY'],
]);

table('margin', rules.decideMarginCard, { ...ready, purposes: ['investing', 'margin_trading'] }, [
  [{}, 'margin-upsell'],
  [{ purposes: ['investing'] }, 'EMPTY'],
  [{ purposes: undefined }, 'EMPTY'],
]);

// Being a futures user hides the card only together with having traded; without a trade it is
// still offered.
table(
  'perps',
  rules.decidePerpsCard,
  { ...ready, isError: false, hasTraded: true, isFuturesUser: false },
  [
    [{}, 'perps-upsell'],
    [{ hasTraded: false, isFuturesUser: true }, 'perps-upsell'],
    [{ isFuturesUser: true }, 'EMPTY'],
    [{ isError: true }, 'EMPTY'],
  ],
);

const withoutCampaign = { _key: 'a', type: 'airdrop' };
/**
 * The record can be empty because the rule only asks whether there is one.
 */
const withCampaign = { ...withoutCampaign, airdrop: {} as AirdropRecord };
// The entry without a record comes first on purpose: the rule has to look past it to the second.
table(
  'airdrop',
  rules.decideAirdropCard,
  { mayShow: true, entries: [withoutCampaign, withCampaign] },
  [
    [{}, 'airdrop'],
    [{ entries: [withoutCampaign] }, 'EMPTY'],
    [{ mayShow: false }, 'EMPTY'],
  ],
);

// Loading gives EMPTY here and not LOADING, so no place is held for this card.
table(
  'stock transfers',
  rules.decideBonusOnStockTransfersCard,
  { ...ready, incentiveId: 'match' },
  [
    [{}, 'bonus-on-stock-transfers'],
    [{ isLoading: true }, 'EMPTY'],
    [{ incentiveId: undefined }, 'EMPTY'],
  ],
);

const title = { value: 'Invite' };
// The banner needs both title and body, whereas an empty plan object is enough.
table(
  'referrals',
  rules.decideReferralsCard,
  { ...ready, plan: {}, banner: { title, body: title } },
  [
    [{}, 'referrals-upsell'],
    [{ banner: { title } }, 'EMPTY'],
    [{ plan: undefined }, 'EMPTY'],
  ],
);

/**
 * Builds only the path down to the first trade's state; the cast covers the rest of the type.
 */
const incentive = (state: string) =>
  ({ instance: { loss_protection: { first_trade: { state } } } }) as IncentivePlan;
// The two cards have separate permissions. A waiting incentive that can start gives the upsell, a
// running one the progress card, and refusing either permission does not bring up the other card.
// Loading holds a place only while the feature is enabled.
table(
  'loss protection',
  rules.decideLossProtectionCard,
  {
    mayShowUpsell: true,
    mayShowProgress: true,
    isEnabled: true,
    isLoading: false,
    incentive: incentive('waiting'),
    canStart: true,
  },
  [
    [{}, 'loss-protection-upsell'],
    [{ mayShowUpsell: false }, 'EMPTY'],
    [{ canStart: false, incentive: incentive('running') }, 'loss-protection-progress'],
    [{ canStart: false, incentive: incentive('running'), mayShowProgress: false }, 'EMPTY'],
    [{ isLoading: true }, 'LOADING'],
    [{ isLoading: true, isEnabled: false }, 'EMPTY'],
    [{ incentive: undefined }, 'EMPTY'],
  ],
);

/**
 * Someone whose last trade bought 0.1 BTC, the case in which a repeat can be offered.
 */
const buyer = {
  hasEverOwnedAnyAsset: true,
  lastTrade: { tradeType: 'buy', receive: { amount: '0.1', asset: 'BTC' } },
};
// A sale or a purchase of USD is nothing to repeat, so the general card appears. A purchase
// without details of what was received gives EMPTY instead, and so does a next order that is
// already planned. For a real buyer only the repeat permission counts, and refusing it does not
// fall back to the general card.
table(
  'recurring buy',
  rules.decideRecurringBuyCard,
  {
    mayShowTradeless: true,
    mayShowRepeat: true,
    isLoading: false,
    hasNextOrder: false,
    hasEverOwnedAnyAsset: false,
    lastTrade: undefined,
  },
  [
    [{}, 'recurring-buy-without-trade'],
    [{ ...buyer, lastTrade: { tradeType: 'sell' } }, 'recurring-buy-without-trade'],
    [
      { ...buyer, lastTrade: { tradeType: 'buy', receive: { amount: '9', asset: 'USD' } } },
      'recurring-buy-without-trade',
    ],
    [buyer, 'recurring-buy-without-recurring'],
    [{ ...buyer, mayShowTradeless: false }, 'recurring-buy-without-recurring'],
    [{ ...buyer, mayShowRepeat: false }, 'EMPTY'],
    [{ ...buyer, lastTrade: { tradeType: 'buy' } }, 'EMPTY'],
    [{ hasNextOrder: true }, 'EMPTY'],
    [{ isLoading: true }, 'LOADING'],
  ],
);

/**
 * The remaining volume may be a number or a string, and the rows below try both.
 */
const member = (remaining: number | string) => ({
  shouldShowSubscriptionUpsell: false,
  shouldShowActiveSubscription: true,
  benefits: { 'ptl/fees_1': { remaining } },
});
// "250" is read as a number and shows the volume card, while 0 and "plenty" give EMPTY. A member
// whose benefits are not there yet gives LOADING, since the amount can't be told. An active status
// hides the upsell even where the upsell flag is set.
table(
  'membership',
  rules.decideVorlanPlusCard,
  {
    mayShowUpsell: true,
    mayShowVolume: true,
    isLoading: false,
    shouldShowSubscriptionUpsell: true,
    shouldShowActiveSubscription: false,
    status: undefined,
    benefits: undefined,
  },
  [
    [{}, 'vorlan-plus-upsell'],
    [{ status: 'active' }, 'EMPTY'],
    [member('250'), 'vorlan-plus-volume-remaining'],
    [member(0), 'EMPTY'],
    [member('plenty'), 'EMPTY'],
    [{ ...member(250), mayShowVolume: false }, 'EMPTY'],
    [{ ...member(250), benefits: undefined }, 'LOADING'],
  ],
);

// Pins the threshold: fees of 5 are enough, 4.99 are not.
table('fee savings', rules.decideFeeSavingsCard, { ...ready, fees: 5, assets: [] }, [
  [{}, 'vorlan-plus-fee-savings'],
  [{ fees: 4.99 }, 'EMPTY'],
]);

// Holding USDC turns the upsell into the convert card, or leaves the upsell if converting may not
// be shown. Whoever holds USDG already sees neither.
table(
  'USDG',
  rules.decideUSDGYieldCard,
  {
    mayShowUpsell: true,
    mayShowConvert: true,
    isLoading: false,
    isOffered: true,
    feeFreeAssets: [],
    heldAssets: [],
  },
  [
    [{}, 'usdg-upsell'],
    [{ heldAssets: ['USDC'] }, 'usdg-convert'],
    [{ heldAssets: ['USDC'], mayShowConvert: false }, 'usdg-upsell'],
    [{ heldAssets: ['USDG'] }, 'EMPTY'],
    [{ isOffered: false }, 'EMPTY'],
  ],
);

/**
 * DeFi is off in the base facts because it would come before auto-earn and hide the cards that
 * follow.
 */
const mayShow = { btcVault: true, defi: false, autoEarn: true, bonded: true, opportunity: true };
const bondedStrategies = [{ id: 'dot', asset: 'DOT', apr_estimate: { high: '12' } }];
// The rows fix the order of preference. With BTC and DOT held and auto-earn available, the vault
// wins; without BTC, DeFi comes before auto-earn, and auto-earn before bonding. Holding DOT, which
// has a bonded strategy, gives the card for held assets; holding nothing gives the general one.
// With no strategies left, the result is EMPTY.
table(
  'earn',
  rules.decideEarnCard,
  { mayShow, isLoading: false, heldAssets: [], canActivateAutoEarn: false, bondedStrategies },
  [
    [{ heldAssets: ['BTC', 'DOT'], canActivateAutoEarn: true }, 'btc-vault'],
    [{ mayShow: { ...mayShow, defi: true }, canActivateAutoEarn: true }, 'defi-earn'],
    [{ canActivateAutoEarn: true }, 'auto-earn-upsell'],
    [{ heldAssets: ['DOT'] }, 'earn-eligible-bonded-assets'],
    [{}, 'earn-bonded-upsell'],
    [{ bondedStrategies: [] }, 'EMPTY'],
  ],
);
