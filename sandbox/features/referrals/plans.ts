/*
 * Sets the terms of each referral plan, and decides who may invite under which plan and with which
 * code. Terms are built for a world, since a revenue share names a date that depends on the
 * world's start. planNamesOf looks at the region first, then the username, then the event, and
 * codeOf turns the outcome into a code. Payouts, commissions and progress all read their numbers
 * through findTerms.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { IncentiveConditionRecord, IncentiveReward } from '@frontend/zweb-internal-handlers';
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { findProvince } from '../meta/answers';
import { US_STATES } from '../meta/provinces';
import { isIn } from './situations';

export const DAY_MS = 86_400_000;

export interface PlanTerms {
  name: string;
  description: string;
  /** What a friend has to do. Where a step names a reward, both get it. */
  conditions: IncentiveConditionRecord[];
  /** For each friend, to either side. */
  reward: IncentiveReward;
  /**
   * Limits for how many friends a code's referrer is paid. More may join, and still get their own
   * reward.
   */
  maximumFriends: number;
  /** That a friend has for the conditions. On a revenue share, how long their trading pays. */
  days: number;
  isAffiliatePlan?: boolean;
  isEvent?: boolean;
}

const dollars = (amount: string) => ({ asset_transfer: { asset: 'USD', amount } });
/**
 * The amount is in dollars, though given in bitcoin: the 200 below is the "$200 in Bitcoin" of the
 * plan's description.
 */
const inBitcoin = (amount: string) => ({ from: 'USD', to: 'BTC', amount });
const volume = (amount: string, reward?: IncentiveReward) => ({ asset: 'USD', amount, reward });
/**
 * Without names, the way of depositing is left open.
 */
const firstDeposit = (
  amount: string,
  accepted_method_names: string[] = [],
): IncentiveConditionRecord => ({
  asset_deposit: { asset_amount: { asset: 'USD', amount }, accepted_method_names },
});

const BANK_TRANSFERS: string[] = [
  METHOD_NAMES.PLAID_US_DEPOSIT,
  METHOD_NAMES.ACH,
  METHOD_NAMES.FEDWIRE,
];

/**
 * The chances add up to 100. On average a draw is worth 7 + 6.25 + 10 = 23.25 dollars.
 */
const drawn: IncentiveReward = {
  dynamic_payout: {
    distributions: [
      { probability_percentage: '70', value: inBitcoin('10') },
      { probability_percentage: '25', value: inBitcoin('25') },
      { probability_percentage: '5', value: inBitcoin('200') },
    ],
  },
};

/**
 * Used both for the interval that clients are told and for the steps in which payouts are made.
 * The 59 days of firstPayoutPeriod are eight of these weeks and three days, which leaves four days
 * to the next payout, so a change here needs another number there.
 */
const PAYOUT_DAYS = 7;

/**
 * These percentages are fractions, so '0.2' is a fifth, unlike the '70' of a draw, which is out of
 * 100. commissionsOf looks up ptl_trading and tokenized_equity_ptl_trading.
 */
const revenueShare = (world: World): IncentiveReward => ({
  revshare: {
    referrer_fees: {
      ptl_trading: { percentage: '0.2' },
      spot_trading: { percentage: '0.2' },
      tokenized_equity_spot_trading: { percentage: '0.3' },
      tokenized_equity_ptl_trading: { percentage: '0.3' },
      futures_order_fill: { percentage: '0.1', blocked_geos: ['GB', 'US:CA'] },
    },
    participant_fees: {
      ptl_trading: { percentage: '0.1' },
      spot_trading: { percentage: '0.1' },
      tokenized_equity_spot_trading: { percentage: '0.15' },
      tokenized_equity_ptl_trading: { percentage: '0.15' },
    },
    payout: {
      interval: `${PAYOUT_DAYS} days`,
      currency: 'USD',
      interval_start: new Date(firstPayoutPeriod(world)).toISOString(),
    },
  },
});

/** So that the next payout is always four days ahead of the start. */
export const firstPayoutPeriod = (world: World): number => world.startedAt - 59 * DAY_MS;

export const PAYOUT_INTERVAL_MS = PAYOUT_DAYS * DAY_MS;

/**
 * The reward of a plan is the total of what its steps pay, so both have to change together: the 80
 * of level-up is 10 + 20 + 50. The steps of fee-share name no reward, as its money comes from the
 * weekly commissions.
 */
const termsOf = (world: World) =>
  ({
    'invite-a-friend': {
      description: 'Invite a friend',
      conditions: [
        'account_verified',
        firstDeposit('50'),
        { combined_trade_volume: volume('100', dollars('25')) },
      ],
      reward: dollars('25'),
      maximumFriends: 20,
      days: 30,
    },
    'lucky-invites': {
      description: 'Invite a friend and win up to $200 in Bitcoin',
      conditions: [
        'account_verified',
        firstDeposit('50', BANK_TRANSFERS),
        { combined_trade_volume: volume('100', drawn) },
      ],
      reward: drawn,
      maximumFriends: 10,
      days: 30,
    },
    'level-up': {
      description: 'Earn more with every level that a friend reaches',
      conditions: [
        'account_verified',
        {
          combined_trade_volume_levels: {
            milestones: [
              volume('100', dollars('10')),
              volume('500', dollars('20')),
              volume('2000', dollars('50')),
            ],
          },
        },
      ],
      reward: dollars('80'),
      maximumFriends: 10,
      days: 60,
    },
    'fee-share': {
      description: 'Earn a share of your friends’ trading fees',
      conditions: ['account_verified'],
      reward: revenueShare(world),
      maximumFriends: 50,
      days: 365,
    },
    'winter-special': {
      description: 'Twice the reward for every friend this winter',
      conditions: [
        'account_verified',
        firstDeposit('50'),
        { combined_trade_volume: volume('100', dollars('50')) },
      ],
      reward: dollars('50'),
      maximumFriends: 5,
      days: 14,
      isEvent: true,
    },
    partner: {
      description: 'A welcome from our partners',
      conditions: ['account_verified', { combined_trade_volume: volume('100', dollars('15')) }],
      reward: dollars('15'),
      maximumFriends: 100_000,
      days: 30,
      isAffiliatePlan: true,
    },
  }) satisfies Record<string, Omit<PlanTerms, 'name'>>;

/**
 * Follows the keys above. They stay exact because termsOf uses satisfies, where an annotation
 * would widen them to any string.
 */
export type PlanName = keyof ReturnType<typeof termsOf>;

export const findTerms = (world: World, name: PlanName): PlanTerms => ({
  name,
  ...termsOf(world)[name],
});

/**
 * By username. Everyone else gets invite-a-friend.
 */
const SPECIAL_PLANS: Readonly<Record<string, PlanName>> = {
  inviter: 'fee-share',
  lucky: 'lucky-invites',
  borrower: 'level-up',
};

const OPEN_STATES = Object.values(US_STATES)
  .filter(({ abbr }) => abbr !== 'NY')
  .map(({ abbr }) => `US:${abbr}`);

/**
 * The bare 'US' is for customers whose state isn't found.
 */
export const ELIGIBLE_REGIONS = ['US', 'DE', 'GB', ...OPEN_STATES];

/**
 * A customer in New York becomes 'US:NY', which isn't in the list, and is refused. Without a known
 * state the same customer is just 'US', and is accepted.
 */
function isOfferedTo({ country, province }: Customer): boolean {
  const abbr = findProvince(country, province)?.abbr;
  return ELIGIBLE_REGIONS.includes(abbr ? `${country}:${abbr}` : country);
}

/**
 * How long the plan is offered. The equal number in winter-special is the time each friend has,
 * counted from joining, so it can run on after the event.
 */
const EVENT_DAYS = 14;

export const endOfEvent = (world: World): number => world.startedAt + EVENT_DAYS * DAY_MS;

/** The plans under which a customer invites others, the usual one first. */
export function planNamesOf(world: World, customer: Customer): PlanName[] {
  // This also turns off the customer's code, as findInvitation searches these names.
  if (!isOfferedTo(customer)) return [];
  const usual = SPECIAL_PLANS[customer.username] ?? 'invite-a-friend';
  // The end itself is outside the event.
  const isEvent =
    isIn({ world, customer }, 'referralSpecialEvent') && world.now() < endOfEvent(world);
  return isEvent ? [usual, 'winter-special'] : [usual];
}

/**
 * All plans but the winter one share a suffix, so a customer can have only one of them at a time
 * for codes to stay distinct.
 */
export const codeOf = ({ username }: Customer, plan: PlanName): string =>
  plan === 'winter-special' ? `${username}-winter` : `${username}-invites`;
