/*
 * Holds the catalogue of earn strategies and the rules on who is offered them, when they take
 * money and what they pay. Small builders fill in the defaults and turn rates into the strings
 * that clients get. Lookups filter that one fixed list by country, and member rates and promotions
 * are laid over it when asked for, so the list itself stays unchanged. Display and accrual both
 * start from the same rates and promotion dates.
 */
import type {
  EarnLockType,
  EarnPromotion,
  EarnStrategy,
  RewardType,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { isMember, MEMBER_YIELDS, type Member } from '../membership/memberships';
import { isIn } from './situations';

export const DAY_MS = 86_400_000;
export const YEAR_MS = 365 * DAY_MS;

const DAY_S = 86_400;
const WEEK_S = 7 * DAY_S;
const WEEKS_A_YEAR = 52;

/**
 * Yearly rates in percent, so [3, 5] means 3 to 5 percent.
 */
type Rates = [low: number, high: number];

/**
 * Makes required what the calculations here and in the payouts rely on, and adds fields that
 * describeStrategy strips again before a strategy is shown.
 */
export interface Strategy extends EarnStrategy {
  apr_estimate: { low: string; high: string };
  lock_type: EarnStrategy['lock_type'] & { payout_frequency: number };
  user_min: string;
  /** In seconds, until an amount begins to earn. */
  bondingPeriod: number;
  /** In seconds: a fixed term holds each amount from the day on which it was put in. */
  term: number;
  /** Where it isn't offered. */
  barredIn: readonly string[];
}

const NO_STAKING = ['JP'];
const NO_VAULTS = ['CA', 'JP'];

const middleOf = ([low, high]: Rates) => (low + high) / 2;

/** What the middle rate comes to when each week's reward earns too. */
export const toApy = (rates: Rates) =>
  (((1 + middleOf(rates) / 100 / WEEKS_A_YEAR) ** WEEKS_A_YEAR - 1) * 100).toFixed(2);

const toEstimate = ([low, high]: Rates) => ({ low: String(low), high: String(high) });

/**
 * The lock is kept apart so that offer can merge it into lock_type; given as lock_type, it would
 * replace the type and the payout frequency as well.
 */
type Details = Partial<Strategy> & { lock?: Partial<EarnStrategy['lock_type']> };

/**
 * Details are spread last and win over the defaults. Bonded ETH at [3, 5] becomes bonded-ETH with
 * an apy of 4.08, from a middle rate of 4 compounded weekly. For a timed offer the unbonding
 * period doubles as the term: 90 days give 7,776,000 seconds.
 */
function offer(
  type: EarnLockType,
  asset: string,
  source: RewardType,
  rates: Rates,
  { lock, ...details }: Details = {},
): Strategy {
  return {
    id: `${type}-${asset}`,
    asset,
    apr_estimate: toEstimate(rates),
    apy: toApy(rates),
    lock_type: { type, payout_frequency: WEEK_S, ...lock },
    yield_source: { type: source },
    // What earns by itself is neither put in nor taken out.
    can_allocate: type !== 'flex',
    can_deallocate: type !== 'flex',
    user_min: '0',
    bondingPeriod: 0,
    term: type === 'timed' ? (lock?.unbonding_period ?? 0) : 0,
    barredIn: source === 'staking' ? NO_STAKING : [],
    ...details,
  };
}

const days = (exitQueue: number, unbonding: number) => ({
  exit_queue_period: exitQueue * DAY_S,
  unbonding_period: unbonding * DAY_S,
});

/** The yearly rate that comes to the given yield when it is paid weekly. */
const toApr = (apy: number) => Number((5200 * ((1 + apy / 100) ** (1 / 52) - 1)).toFixed(2));

/**
 * Vaults are given by their yield, which is turned back into a yearly rate: 5.2 becomes 5.07, and
 * weekly rewards that earn too bring it up again. Details replace the lock as a whole, so an offer
 * with a lock of its own has to repeat the vault type and yield.
 */
const vault = (asset: string, vault_type: string, apy: number, details: Details) =>
  offer('hybrid', asset, 'defi', [toApr(apy), toApr(apy)], {
    id: `vault-${vault_type.replaceAll('_', '-')}`,
    lock: { vault_type, apy: String(apy), unbonding_period: 0 },
    apy: undefined,
    barredIn: NO_VAULTS,
    ...details,
  });

/**
 * Since the payouts look for the strategy's own asset among these keys first and otherwise take
 * the first key, bonded BTC is paid in ATOM.
 */
const paidIn = (rates: Record<string, Rates>) => ({
  reward_assets: Object.fromEntries(
    Object.entries(rates).map(([asset, range]) => [
      asset,
      { base: { apr_estimate: toEstimate(range) } },
    ]),
  ),
});

/**
 * Ids must be unique, because lookups, paydays, operations and promotions go by them. That is why
 * the second bonded ETH offer and the BTC vault set their own: the built ids would be bonded-ETH
 * and vault-balanced again.
 */
const STRATEGIES: readonly Strategy[] = [
  offer('flex', 'ETH', 'staking', [2, 3]),
  offer('flex', 'SOL', 'staking', [3, 5]),
  offer('flex', 'DOT', 'staking', [4, 7]),
  offer('flex', 'AAVE', 'staking', [2, 4]),
  offer('flex', 'USDG', 'base_rewards', [2, 4]),
  offer('flex', 'USDC', 'base_rewards', [1.5, 3]),
  offer('flex', 'XRP', 'opt_in_rewards', [0.2, 0.5]),
  offer('flex', 'LTC', 'opt_in_rewards', [0.1, 0.4]),
  offer('flex', 'ALDVx', 'opt_in_rewards', [0.5, 1.5]),
  offer('flex', 'WBRDx', 'opt_in_rewards', [0.3, 1]),
  offer('bonded', 'ETH', 'staking', [3, 5], {
    lock: days(2, 5),
    bondingPeriod: DAY_S,
    user_min: '0.01',
    tags: ['transfer_source'],
  }),
  offer('bonded', 'ETH', 'staking', [4, 7], {
    id: 'restaked-ETH',
    lock: days(2, 12),
    bondingPeriod: DAY_S,
    user_min: '0.01',
    tags: ['restaking'],
  }),
  offer('bonded', 'SOL', 'staking', [5, 7], {
    lock: { ...days(0, 3), payout_frequency: WEEK_S / 2 },
    bondingPeriod: 2 * DAY_S,
    user_min: '0.1',
    user_cap: '5000',
  }),
  offer('bonded', 'DOT', 'staking', [10, 14], {
    lock: days(0, 28),
    bondingPeriod: DAY_S,
    user_min: '1',
  }),
  offer('bonded', 'ATOM', 'staking', [14, 18], { lock: days(0, 21), user_min: '0.5' }),
  offer('bonded', 'ADA', 'staking', [2, 4], { lock: days(0, 0), user_min: '5' }),
  offer('bonded', 'BTC', 'staking', [0.5, 1], {
    lock: days(0, 7),
    bondingPeriod: DAY_S,
    user_min: '0.0005',
    user_cap: '2',
    ...paidIn({ ATOM: [0.5, 1] }),
  }),
  // Locked, and on no chain.
  offer('bonded', 'LTC', 'opt_in_rewards', [1, 2], {
    lock: days(0, 14),
    user_min: '0.1',
    barredIn: NO_STAKING,
  }),
  offer('instant', 'USDT', 'opt_in_rewards', [3, 4], { user_min: '10' }),
  offer('custody', 'LINK', 'opt_in_rewards', [0.5, 1], { user_min: '1' }),
  offer('timed', 'USDC', 'opt_in_rewards', [5, 5.5], { lock: days(0, 90), user_min: '100' }),
  vault('USDC', 'balanced', 5.2, { user_min: '10' }),
  vault('USDC', 'high_yield', 8.1, { user_min: '10', user_cap: '250000' }),
  vault('USDC', 'frontier_high_yield', 11.6, { user_min: '10', user_cap: '50000' }),
  vault('BTC', 'balanced', 1.8, {
    id: 'vault-btc',
    lock: { vault_type: 'balanced', apy: '1.8', unbonding_period: DAY_S },
    user_min: '0.0005',
  }),
];

const PROMOTED: Record<string, Rates | undefined> = { 'bonded-SOL': [8, 9] };

/**
 * Tied to the start of the backend, so a promotion is already ten days old then and runs for
 * another twenty.
 */
const promotionDates = ({ startedAt }: World) => ({
  start: startedAt - 10 * DAY_MS,
  end: startedAt + 20 * DAY_MS,
});

function toPromotion(world: World, rates: Rates): EarnPromotion {
  const { start, end } = promotionDates(world);
  return {
    apr_estimate: toEstimate(rates),
    apy: toApy(rates),
    start_date: new Date(start).toISOString(),
    end_date: new Date(end).toISOString(),
  };
}

export const allStrategies = () => STRATEGIES;

/**
 * Gives the list's own objects rather than copies; payDueRewards relies on that when it looks for
 * a strategy by reference.
 */
export const strategiesFor = ({ country }: Customer) =>
  STRATEGIES.filter(({ barredIn }) => !barredIn.includes(country));

/**
 * The flex offers here never take money, as their can_allocate is false. The closing situations
 * are read on each call, so a change in them shows at once.
 */
export const takesMoney = (holder: Parameters<typeof isIn>[0], strategy: Strategy) =>
  strategy.can_allocate === true &&
  !isIn(holder, 'earnClosed') &&
  !(strategy.lock_type.type === 'hybrid' && isIn(holder, 'vaultsClosed'));

/** The membership raises what earns by itself. */
function withMemberRate(member: Member, strategy: Strategy): Strategy {
  const isRaised = strategy.lock_type.type === 'flex' && isMember(member);
  const rate = isRaised && MEMBER_YIELDS[strategy.asset];
  if (!rate) return strategy;
  // A copy, since the strategy is shared by all customers. Both ends get the member's rate, so the
  // middle is that rate too.
  return { ...strategy, apr_estimate: toEstimate([rate, rate]), apy: toApy([rate, rate]) };
}

export function describeStrategy(member: Member, strategy: Strategy): EarnStrategy {
  const { world } = member;
  // The internal fields are taken out here so that they don't reach the client.
  const { bondingPeriod, term, barredIn, ...described } = withMemberRate(member, strategy);
  const rates = world.now() < promotionDates(world).end && PROMOTED[strategy.id];
  return {
    ...described,
    can_allocate: takesMoney(member, strategy),
    ...(rates && { promotions: [toPromotion(world, rates)] }),
  };
}

/** What is paid for a year, as a fraction: the middle of the range. */
export function yearlyRateOf(
  member: Member,
  strategy: Strategy,
  time = member.world.now(),
): Decimal {
  const { world } = member;
  const { low, high } = withMemberRate(member, strategy).apr_estimate;
  const { start, end } = promotionDates(world);
  // The start counts as promoted and the end doesn't. For bonded-SOL a time inside gives 0.085,
  // the middle of 8 and 9 percent, and one outside gives 0.06, from 5 and 7.
  const promoted = time >= start && time < end && PROMOTED[strategy.id];
  return (promoted ? new Decimal(middleOf(promoted)) : Decimal.sum(low, high).div(2)).div(100);
}
