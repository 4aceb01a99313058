/*
 * Checks the order of the featured slots, the choice of plans behind them, and when a reward
 * counts as the most one can get. The table starts from an input in which everything is available
 * and changes a few facts for each case, so the expected lists show the whole ranking. `spin` and
 * `deposit-match` are offered only where the design system's `isConsumer` is true, so these
 * expectations depend on it.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import {
  buildFeaturedHierarchyInput,
  type FeaturedHierarchyInput,
  getFeaturedSlots,
  getIncentivesPrizeForPill,
} from '.';

const nothing: FeaturedHierarchyInput = {
  refereePlan: undefined,
  referrerPlan: undefined,
  daysSinceAccountCreation: null,
  spinAvailable: false,
  incentives: {},
  isRewardsHubAvailable: true,
  bixobacksAvailable: false,
};
const prize = { type: 'assetTransfer', asset: 'USD', amount: 1, class: 'currency' } as const;
/**
 * Thirty days is the last age that counts as young. The first case therefore tests the limit
 * itself, and the second, with 31, the day after it.
 */
const everything: FeaturedHierarchyInput = {
  ...nothing,
  referrerPlan: { rewardPerUser: prize },
  daysSinceAccountCreation: 30,
  spinAvailable: true,
  incentives: {
    depositMatchFunding: { percentage: 0.01, incentiveId: 'cash' },
    depositMatchAcat: { percentage: 0.02, incentiveId: 'stocks' },
    lottery: prize,
    lotteryIncentiveId: 'lottery',
    otherIncentive: prize,
    otherIncentiveId: 'other',
  },
  bixobacksAvailable: true,
};
/**
 * These four keep their order throughout; what moves is the invitation, which comes before them
 * for a young account and after them for an older one.
 */
const offers = ['deposit-match', 'lottery', 'deposit-match-acat', 'other-incentive'];

test.each<[string, Partial<FeaturedHierarchyInput>, string[]]>([
  ['a young account invites early', {}, ['spin', 'referral-get', ...offers, 'bixobacks']],
  [
    'an older one invites late',
    { daysSinceAccountCreation: 31 },
    ['spin', ...offers, 'referral-get', 'bixobacks'],
  ],
  ['of unknown age, none', { daysSinceAccountCreation: null }, ['spin', ...offers, 'bixobacks']],
  ['without a reward, neither', { referrerPlan: {} }, ['spin', ...offers, 'bixobacks']],
  ['a claim stands alone', { refereePlan: { isCompleted: false } }, ['referee-claim']],
  ['nothing else', { ...nothing, refereePlan: { isCompleted: true } }, ['empty-hub']],
  ['no hub', { ...nothing, isRewardsHubAvailable: false }, []],
])('%s', (_case, changes, types) => {
  // The changes win over `everything`, field by field. A case that spreads `nothing` first thus
  // clears all the offers, since its empty `incentives` replaces the full one as a whole.
  const { persist, slots } = getFeaturedSlots({ ...everything, ...changes });
  expect(slots.map(({ type }) => type)).toEqual(types);
  // Without a hub the list is empty and `types[0]` is undefined, so `persist` is expected to be
  // false there too.
  expect(persist).toBe(types[0] === 'referee-claim');
});

/**
 * An open promotion that pays 10 USD, unless the changes say otherwise. The name matters:
 * `deposit-match-cash` below differs from `first` in nothing else and is still expected to be
 * found as a deposit match.
 */
const plan = (name: string, changes: Partial<IncentivePlan> = {}): IncentivePlan => ({
  name,
  plan_type: 'promotion',
  conditions: [],
  reward: { asset_transfer: { asset: 'USD', amount: '10' } },
  ...changes,
});
/**
 * Long past, so the plan has expired whenever the tests run.
 */
const over = { plan_expiry_date: '2001-01-01T00:00:00Z' };

// For the other reward, `cup` is a competition, `ended` is over and `worthless` has no amount, so
// `first` is taken, and `second` loses by its place in the list. `draw` pays tickets and becomes
// the lottery.
test('of the plans, the first of each kind that is still open is featured', () => {
  const tickets = { reward: { lottery_tickets: {} } };
  // The channel keeps this plan from being taken for funding, although it stands before the cash
  // plan. Its percentage is text here and is expected as the number 0.03.
  const stocks = { eligible_channels: ['acat'], payout_percentage: '0.03' };
  const { featuredIncentives } = buildFeaturedHierarchyInput(
    {
      ...nothing,
      incentiveListData: [
        plan('cup', { plan_type: 'trading_challenge' }),
        plan('ended', over),
        plan('worthless', { reward: 'nothing' }),
        plan('first'),
        plan('second'),
        plan('draw', tickets),
        plan('deposit-match-ended', over),
        plan('deposit-match-stocks', { deposit_match_plan_info: stocks }),
        plan('deposit-match-cash'),
      ],
      depositMatchEnabled: true,
      filterExpired: true,
      shouldShowSpin: false,
      isConsumer: true,
      bixobacks: { isAvailable: false },
    },
    Date.now(),
  );
  expect(featuredIncentives).toMatchObject({
    depositMatchFunding: { percentage: 0.01, incentiveId: 'deposit-match-cash' },
    depositMatchAcat: { percentage: 0.03, incentiveId: 'deposit-match-stocks' },
    lotteryIncentiveId: 'draw',
    otherIncentiveId: 'first',
  });
});

test('what is drawn or has levels is promised as the most', () => {
  const value = { from: 'USD', to: 'BTC', amount: '1000' };
  const distributions = [{ probability_percentage: '1', value }];
  const reward = { asset_transfer: { asset: 'USD', amount: '5' } };
  const milestones = [{ asset: 'USD', amount: '100', reward }];
  const offers = [
    plan('fixed'),
    plan('drawn', { reward: { dynamic_payout: { distributions } } }),
    plan('levels', { conditions: [{ combined_trade_volume_levels: { milestones } }] }),
  ];
  // Each offer is passed in a list of its own. In one common list the first would be chosen, and
  // the other two would go untested.
  const isMost = (offer: IncentivePlan) =>
    getIncentivesPrizeForPill([offer], { filterExpired: true }, Date.now()).isRewardMost;
  expect(offers.map(isMost)).toEqual([false, true, true]);
});
