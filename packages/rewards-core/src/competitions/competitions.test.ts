/*
 * Pins down how a trading competition is classified, listed and described on its card at one fixed
 * moment. `competition` builds a plan from the hours left and an optional enrolment, which the
 * cases below vary. `describe` runs a plan through the three functions behind a card, so its
 * expectations cover content and order together.
 */
import type { IncentivePlan } from '../incentives';
import {
  filterActiveEnrolledCompetitions,
  filterCompletedEnrolledCompetitions,
  filterOpenCompetitions,
  getCompetitionLifecycleBadgeData,
  getCompetitionMetaItems,
  getCompetitionMetaOrder,
  getCompetitionTimeLeftTone,
  getTradingCompetitionIncentiveStatus,
  toCompetitionMetaInput,
} from '.';

const NOW = Date.parse('2030-05-01T12:00:00Z');
const HOUR = 3_600_000;
/**
 * Counted in hours, unlike `HOUR`, because `inHours` takes hours.
 */
const DAY = 24;
const inHours = (hours: number) => new Date(NOW + hours * HOUR).toISOString();
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW));

type Enrolment = NonNullable<IncentivePlan['instance']>;

/**
 * Without `hoursLeft` the plan has no end, while 0 puts the end exactly at `NOW`. Without
 * `enrolment` the customer has not joined; an empty object is a joined customer whose reward is
 * still incomplete.
 */
const competition = (hoursLeft?: number, enrolment?: Partial<Enrolment>): IncentivePlan => ({
  name: 'cup',
  plan_type: 'trading_challenge',
  conditions: [],
  reward: 'nothing',
  ...(hoursLeft !== undefined && { expiry: { fixed: inHours(hoursLeft) } }),
  ...(enrolment && {
    instance: { reward_status: 'incomplete', completed: false, expired: false, ...enrolment },
  }),
});

// An end at exactly `NOW` does not count as past. The reward's state can outrank the end: a
// granted reward is pending until it is completed, and a past payout date completes even an
// incomplete one. A suspended reward stays ineligible despite a past payout date.
test.each<[string, number | undefined, Partial<Enrolment> | undefined]>([
  ['notEnrolled', undefined, undefined],
  ['notEnrolled', 0, undefined],
  ['expired', -1, undefined],
  ['enrolled', 1, {}],
  ['expired', -1, {}],
  ['expired', 1, { expired: true }],
  ['qualifiedForBonus', -1, { reward_status: 'initial_conditions_met' }],
  ['pendingPayout', 1, { reward_status: 'granted' }],
  ['pendingPayout', -1, { reward_status: 'payment_registered' }],
  ['pendingPayout', -1, { reward_status: 'scheduled', completed: true }],
  ['completed', -1, { reward_status: 'granted', completed: true }],
  ['completed', -1, { payout_date: inHours(-1) }],
  ['ineligible', -1, { reward_status: 'suspended', payout_date: inHours(-1) }],
  ['ineligible', 1, { reward_status: 'invalid_too_many_rewards' }],
])('a competition is %s with %s hours left and %j', (status, hoursLeft, enrolment) => {
  expect(getTradingCompetitionIncentiveStatus(competition(hoursLeft, enrolment), NOW)).toBe(status);
});

test('each competition is in one list at most, by its end and by who has joined', () => {
  const [open, endless, missed] = [competition(1), competition(), competition(-1)];
  // `active` carries the expired flag but ends in an hour: the lists go by the end date, so it
  // stays among the active ones. `missed` ended without being joined and is in no list.
  const [active, over] = [competition(1, { expired: true }), competition(-1, {})];
  const plans = [open, missed, active, endless, over];
  expect(filterOpenCompetitions(plans, NOW)).toEqual([open, endless]);
  expect(filterActiveEnrolledCompetitions(plans, NOW)).toEqual([active]);
  expect(filterCompletedEnrolledCompetitions(plans, NOW)).toEqual([over]);
});

// Time left rounds down: 1.9 hours give '1h' and 47 hours '1d'. Soon after the start, the
// countdown wins over 'new' with 143 hours left but not with 145, and 'new' itself is over 73
// hours after the start. A competition that has not begun gets no badge, however near its end.
test.each<[start: number | undefined, end: number | undefined, badge: string | null]>([
  [undefined, 0.5, 'belowHour'],
  [undefined, 1.9, '1h'],
  [undefined, 47, '1d'],
  [undefined, -1, null],
  [undefined, undefined, null],
  [24, 0.5, null],
  [-1, 6 * DAY - 1, '5d'],
  [-72.9, 6 * DAY + 1, 'new'],
  [-73, 6 * DAY + 1, '6d'],
  [-1, undefined, 'new'],
])('%s hours from its start and %s from its end, the badge says %s', (start, end, badge) => {
  const lifecycle = {
    startsAt: start === undefined ? undefined : inHours(start),
    expiresAt: end === undefined ? undefined : inHours(end),
  };
  const { isNew, tokenizedTimeLeft } = getCompetitionLifecycleBadgeData(lifecycle, NOW);
  expect(isNew ? 'new' : tokenizedTimeLeft).toBe(badge);
});

test.each([
  ['belowHour', 'negative'],
  ['23h', 'negative'],
  ['5d', 'warning'],
  ['6d', 'neutral'],
  ['40d', 'neutral'],
])('%s left is shown as %s', (token, tone) => {
  expect(getCompetitionTimeLeftTone(token)).toBe(tone);
});

/** What a card shows, in its order. */
function describe(plan: IncentivePlan, leaderboard?: Parameters<typeof toCompetitionMetaInput>[1]) {
  const items = getCompetitionMetaItems(toCompetitionMetaInput(plan, leaderboard, NOW));
  // The order may name types that have no item; the empty array makes `flatMap` skip them.
  return getCompetitionMetaOrder(plan, NOW).flatMap((type) => items[type] ?? []);
}

test('a card tells what can be won, then where the customer stands, then the verdict', () => {
  const usd = (amount: string) => ({ asset: 'USD', amount });
  const info = { tracked_assets: [], prize_pools: [], max_reward_amount: usd('0') };
  expect(
    describe({
      ...competition(1),
      trading_challenge_plan_info: { ...info, qualifying_product: 'spot' },
    }),
  ).toEqual([{ type: 'spot' }, { type: 'maxReward', ...usd('0') }]);
  // The cast only satisfies the type: at run time the product is 'options'. Neither that nor an
  // empty amount gives an item, whereas the amount '0' above does.
  const other = { ...info, qualifying_product: 'options' as 'spot', max_reward_amount: usd('') };
  expect(describe({ ...competition(1), trading_challenge_plan_info: other })).toEqual([]);

  const share = { trading_challenge: { estimated_share: { reward: usd('12.5') } } };
  const entries = [
    { rank: 1, is_current_user: false },
    { rank: 7, is_current_user: true },
  ];
  expect(describe(competition(1, share), { leaderboard_context: { entries } })).toEqual([
    { type: 'rank', value: 7 },
    { type: 'reward', variant: 'estimated', value: usd('12.5') },
  ]);
  // Rank and reward keep their places with null values when no leaderboard or share is given.
  expect(describe(competition(-1, { reward_status: 'granted', completed: true }))).toEqual([
    { type: 'rank', value: null },
    { type: 'reward', variant: 'granted', value: null },
  ]);
  expect(describe(competition(-1, {}))).toEqual([{ type: 'statusLabel', variant: 'notQualified' }]);
  expect(describe(competition(1, { reward_status: 'disabled' }))).toEqual([
    { type: 'statusLabel', variant: 'disqualified' },
  ]);
});
