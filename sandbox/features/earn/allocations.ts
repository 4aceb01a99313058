/*
 * Works out what a customer has in each earn strategy, what it has earned so far and what it could
 * earn in a year. Nothing is stored here: the figures are derived anew on each call from moves,
 * rewards, the free balance and market rates. listAllocationsOf and estimateRewardsOf both start
 * from allocationsOf, which turns a strategy into one allocation or none, and then add up by lock
 * type. Figures stay decimals or plain text throughout, so no digits are lost to floating point.
 */
import type { AllocationsList, EarnAllocation } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { Asset } from '../../seeds/assets';
import { rateOf, requireAsset } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { availableBalance } from '../portfolio/positions';
import { bucketsOf, createBucket, movesOf, type Saver } from './book';
import { describePayout, rewardsFrom } from './payouts';
import { autoEarnSourcesOf, earnsByItself } from './settings';
import { type Strategy, strategiesFor, yearlyRateOf } from './strategies';

/**
 * The leading 0 lets an empty list add up to 0, as Decimal.sum needs at least one argument.
 */
const sum = (amounts: Decimal[]) => Decimal.sum(0, ...amounts);

/** What rewards were worth on the days on which they were paid. */
export const worthOf = ({ world }: Saver, rewards: readonly Entry[], quote: Asset): Decimal =>
  sum(
    rewards.flatMap(({ receive, time }) =>
      receive ? [receive.amount.mul(rateOf(world, receive.asset, quote, time))] : [],
    ),
  ).toDecimalPlaces(quote.decimals);

/** In the strategy's asset, also where they are paid in another. */
const nativeWorthOf = (saver: Saver, rewards: readonly Entry[], { asset }: Strategy): Decimal =>
  worthOf(saver, rewards, requireAsset(asset));

function amountsOf(saver: Saver, strategy: Strategy, quote: Asset) {
  const { world, customer } = saver;
  const asset = requireAsset(strategy.asset);
  const toBucket = createBucket(world, asset, quote);
  // Money is moved into these, so their moves tell the state of each part. A flexible strategy has
  // just a total.
  if (strategy.lock_type.type !== 'flex') {
    return bucketsOf(movesOf(saver, strategy), strategy, world.now(), toBucket);
  }
  // Switched on, it counts the whole free balance: with 2 ETH free the total is 2, and 0 once it
  // is off.
  const free = earnsByItself(saver, strategy) ? availableBalance(world, customer, asset) : 0;
  return { total: toBucket(new Decimal(free)) };
}

function toAllocation(saver: Saver, strategy: Strategy, quote: Asset): EarnAllocation[] {
  const rewards = rewardsFrom(saver, strategy);
  const amount_allocated = amountsOf(saver, strategy, quote);
  const isAutomatic = earnsByItself(saver, strategy);
  // A strategy that was emptied stays listed with a total of 0, for its past rewards and moves.
  // One with neither, and with nothing in it, is left out.
  const hasRecord = rewards.length > 0 || movesOf(saver, strategy).length > 0;
  if (!hasRecord && amount_allocated.total.native === '0') return [];
  const worth = worthOf(saver, rewards, quote).toFixed();
  return [
    {
      strategy_id: strategy.id,
      native_asset: strategy.asset,
      amount_allocated,
      total_rewarded: {
        native: nativeWorthOf(saver, rewards, strategy).toFixed(),
        converted: worth,
      },
      total_rewarded_usd: { converted: worth },
      payout: describePayout(saver, strategy),
      auto_allocate: isAutomatic,
      is_utilized: isAutomatic && strategy.yield_source.type === 'opt_in_rewards',
    },
  ];
}

const allocationsOf = (saver: Saver, quote: Asset): EarnAllocation[] =>
  strategiesFor(saver.customer).flatMap((strategy) => toAllocation(saver, strategy, quote));

/** Adds up by the lock type of the strategy that each figure belongs to. */
function sumByLockType(figures: [Strategy, Decimal.Value][]): Record<string, string> {
  const sums: Record<string, string> = {};
  for (const [{ lock_type }, figure] of figures) {
    // A lock type seen for the first time starts from 0, so 1.5 and 2 of the same type end as
    // '3.5'. A type without figures gets no key.
    sums[lock_type.type] = Decimal.sum(sums[lock_type.type] ?? 0, figure).toFixed();
  }
  return sums;
}

export function listAllocationsOf(saver: Saver, quote: Asset): AllocationsList {
  const items = allocationsOf(saver, quote);
  // An allocation doesn't carry its lock type, so each is matched with its strategy again by id.
  const rewarded = strategiesFor(saver.customer).flatMap((strategy): [Strategy, string][] => {
    const allocation = items.find(({ strategy_id }) => strategy_id === strategy.id);
    return allocation?.total_rewarded_usd
      ? [[strategy, allocation.total_rewarded_usd.converted]]
      : [];
  });
  return {
    items,
    converted_asset: quote.asset,
    auto_allocate: { eligible: Object.keys(autoEarnSourcesOf(saver)).length > 0 },
    total_rewarded_usd_by_lock_type: sumByLockType(rewarded),
  };
}

/**
 * Rounding comes last, once the yearly figures have been added up.
 */
const toYearly = (figure: Decimal.Value, quote: Asset) =>
  new Decimal(figure).toDecimalPlaces(quote.decimals).toFixed();

/** What the customer earns in a year as it is, and what else they could on what lies idle. */
export function estimateRewardsOf(saver: Saver, quote: Asset) {
  const { world, customer } = saver;
  const strategies = strategiesFor(customer);
  // The rate is a fraction: 0.0075 on a worth of 1000 makes 7.5 a year.
  const yieldOf = (strategy: Strategy, worth: Decimal.Value) =>
    yearlyRateOf(saver, strategy).mul(worth);
  const allocations = allocationsOf(saver, quote);
  const current = allocations.flatMap((allocation): [Strategy, Decimal][] => {
    const strategy = strategies.find(({ id }) => id === allocation.strategy_id);
    const worth = allocation.amount_allocated.total.converted;
    return strategy ? [[strategy, yieldOf(strategy, worth)]] : [];
  });
  // By asset, the best single offer and not the sum, since the same idle balance can't be in two
  // strategies at once. Of 30 and 45 a year, 45 stays. An asset that would earn nothing gets no
  // entry.
  const potential = new Map<string, Decimal>();
  for (const strategy of strategies.filter(({ lock_type }) => lock_type.type !== 'hybrid')) {
    const asset = requireAsset(strategy.asset);
    const idle = availableBalance(world, customer, asset).mul(rateOf(world, asset, quote));
    const best = Decimal.max(potential.get(asset.asset) ?? 0, yieldOf(strategy, idle));
    if (best.gt(0)) potential.set(asset.asset, best);
  }
  const toEntries = (rewards: [string, Decimal.Value][]) =>
    Object.fromEntries(
      rewards.map(([key, figure]) => [key, { total_converted: toYearly(figure, quote) }]),
    );
  return {
    potential_yearly_rewards: toEntries([...potential]),
    current_yearly_rewards: toEntries(Object.entries(sumByLockType(current))),
  };
}
