/*
 * Checks how single plans are filed, by running them through the real mapping with all its
 * handlers. Small builders make a plan from the few fields that matter, and `fileOf` sums up the
 * result in one phrase, such as "generic offer" or "hidden". The table covers the types with all
 * flags on; the tests after it cover switched-off flags and a failed list.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import { mapIncentivesListResponseToRewardsHubItems } from './mapIncentives';
import type { RewardsHubHandlerOptions } from './types';

/**
 * A fixed time, handed over as `now`, so the results don't depend on the day the tests run.
 */
const NOW = Date.parse('2030-05-01T12:00:00Z');
const HOUR = 3_600_000;
/**
 * Negative hours lie in the past: `at(-49)` is 11:00 UTC on 29 April 2030, just beyond the 48
 * hours that count as recent.
 */
const at = (hours: number) => new Date(NOW + hours * HOUR).toISOString();

type Changes = Partial<IncentivePlan>;
type Enrolment = NonNullable<IncentivePlan['instance']>;

const ALL_ON: RewardsHubHandlerOptions = {
  depositMatchEnabled: true,
  lossProtectionEnabled: true,
  rewardsHubTradingCompetitionsEnabled: true,
  now: NOW,
};

/**
 * With no changes this is a plan that nobody joined and that never ends, which is filed as a
 * generic offer. Changes replace whole fields and aren't merged into them.
 */
const plan = (changes: Changes): IncentivePlan => ({
  name: 'plan',
  plan_type: 'promotion',
  conditions: [],
  reward: 'nothing',
  ...changes,
});
/**
 * Sets the whole `instance`, so of two spreads that both carry one, the later wins. Changes to the
 * enrolment belong in the argument.
 */
const joined = (changes: Partial<Enrolment> = {}): Changes => ({
  instance: { reward_status: 'incomplete', completed: false, expired: false, ...changes },
});
const ending = (hours: number): Changes => ({ plan_expiry_date: at(hours) });

/**
 * With a single plan at most one of the two lists has an item, so the length of `offers` is enough
 * to tell which list it came from.
 */
function fileOf(changes: Changes, options = ALL_ON): string {
  const list = { data: [plan(changes)], error: null, isAvailable: true };
  const { offers, completed } = mapIncentivesListResponseToRewardsHubItems(list, options);
  const [item] = [...offers, ...completed];
  return item ? `${item.type} ${offers.length > 0 ? 'offer' : 'completed'}` : 'hidden';
}

const volume = { combined_trade_volume: { asset: 'USD', amount: '20' } };
/**
 * The plain string comes first on purpose of the check: `some` has to get past it before it
 * reaches the volume condition.
 */
const tradeGet: Changes = {
  conditions: ['account_verified', volume],
  reward: { denominated_asset_transfer: { from: 'USD', to: 'BTC', amount: '10' } },
};
const terms = { asset: 'USD', spend_amount: '1', max_reimbursement_amount: '1' };
/**
 * Joins the customer as well, since a cover without an enrolment is hidden. Without `end` there
 * are no timestamps, and the state alone decides. The cast lets a row name any state as a string.
 */
const cover = (state: string, end?: number): Changes => ({
  loss_protection: { ...terms, eligible_assets: [] },
  ...joined({
    loss_protection: {
      first_trade: {
        state: state as 'waiting',
        timestamps: end === undefined ? undefined : { end: at(end) },
      },
    },
  }),
});
const match: Changes = { name: 'deposit-match-spring' };
/**
 * Differs from `match` in its name only, which is enough to have it filed under the old rules.
 */
const oldMatch: Changes = { name: 'deposit-match-10-25' };
const competition: Changes = { plan_type: 'trading_challenge' };
/**
 * The empty `deposit_match` is still truthy, and so marks a customer who takes part. That keeps
 * the plan 900 hours after its end, but doesn't help it without an end.
 */
const inMatch: Changes = { ...match, ...joined(), deposit_match: {} };

// Rows come in pairs around a limit. Ends at -47 and -49 hours enclose the 48, and -48.5 shows the
// whole-hour count of deposit matches. At -49 a joined plan is hidden only if the backend says
// `expired`, while one without an enrolment is hidden anyway.
test.each<[string, Changes, string]>([
  ['nobody joined and never ends', {}, 'generic offer'],
  ['ended two days ago', { ...joined(), ...ending(-47) }, 'generic offer'],
  [
    'ended earlier, as the backend says',
    { ...joined({ expired: true }), ...ending(-49) },
    'hidden',
  ],
  ['ended earlier, unseen by the backend', { ...joined(), ...ending(-49) }, 'generic offer'],
  ['ended earlier without the customer', ending(-49), 'hidden'],
  ['is done', joined({ completed: true }), 'generic completed'],
  ['is suspended', joined({ reward_status: 'suspended' }), 'generic completed'],
  ['is switched off', joined({ reward_status: 'disabled', completed: true }), 'hidden'],
  ['pays for trades', tradeGet, 'tradeGet offer'],
  ['pays for trades and will', { ...tradeGet, ...joined({ completed: true }) }, 'tradeGet offer'],
  [
    'pays for trades and has',
    { ...tradeGet, ...joined({ reward_status: 'granted' }) },
    'tradeGet completed',
  ],
  ['covers a trade to come', cover('waiting'), 'lossProtection offer'],
  ['has covered a trade', cover('complete'), 'lossProtection completed'],
  ['missed its trade lately', cover('suspended_no_trade', -10), 'lossProtection offer'],
  ['missed its trade', cover('suspended_no_trade', -50), 'hidden'],
  ['matches deposits', { ...match, ...ending(1) }, 'depositMatch offer'],
  ['matches deposits without an end', inMatch, 'hidden'],
  ['matched deposits until lately', { ...match, ...ending(-48.5) }, 'depositMatch completed'],
  ['matched deposits', { ...match, ...ending(-49) }, 'hidden'],
  ['matched those of the customer', { ...inMatch, ...ending(-900) }, 'depositMatch completed'],
  ['matches by the old rules', { ...oldMatch, ...ending(1) }, 'depositMatchLegacy offer'],
  [
    'has matched by the old rules',
    { ...oldMatch, ...joined({ reward_status: 'granted' }), ...ending(-900) },
    'depositMatchLegacy completed',
  ],
  ['is a competition', { ...competition, ...ending(1) }, 'hidden'],
  ['was a competition', { ...competition, ...ending(-900) }, 'tradingCompetition completed'],
  ['has an unreadable end', { plan_expiry_date: 'soon' }, 'hidden'],
])('a plan that %s is filed as: %s', (...[, changes, file]) => {
  expect(fileOf(changes)).toBe(file);
});

// The old match is now taken by `depositMatchHandler`, which is asked before the legacy one. The
// cover reaches `genericHandler`, where it is neither completed nor expired and has no end, so it
// is an offer.
test('switched off, old matches and loss protection are filed with the others', () => {
  const off = { ...ALL_ON, depositMatchEnabled: false, lossProtectionEnabled: false };
  expect(fileOf({ ...oldMatch, ...ending(1) }, off)).toBe('depositMatch offer');
  expect(fileOf(cover('waiting'), off)).toBe('generic offer');
});

// The plan in `data` would be a generic offer by itself and the list is available, so the error
// alone empties the result.
test('a list that failed has no items, whatever is left of it', () => {
  const list = { data: [plan({})], error: new Error(), isAvailable: true };
  expect(mapIncentivesListResponseToRewardsHubItems(list, ALL_ON)).toEqual({
    offers: [],
    completed: [],
  });
});
