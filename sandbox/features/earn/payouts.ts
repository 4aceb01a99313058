/*
 * Pays earn rewards on their paydays and tells what has built up since the last one. Each strategy
 * has one running period, the same for all customers, whose start is kept per world and moves on
 * once the period is paid. The job writes rewards as ledger entries, while the other methods read
 * the same period to work out amounts that are not paid yet.
 */
import type { EarnPayout } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';
import { dollarPrice, rateOf, requireAsset } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { addEntry, entriesOf } from '../portfolio/ledger';
import { roundDown } from '../trade/pricing';
import { earnedBetween, earningStepsOf } from './accrual';
import { type Saver, strategyIdOf } from './book';
import { allStrategies, DAY_MS, type Strategy, strategiesFor } from './strategies';

/** The first payday after the backend has started. The ones before it are in the seeds. */
const FIRST_PAYDAY_MS = 1.1 * DAY_MS;

/** For each strategy, up to when its rewards are paid. */
const paidUntilState = worldState(() => new Map<string, number>());

const lengthOf = ({ lock_type }: Strategy) => lock_type.payout_frequency * 1000;

function periodOf(world: World, strategy: Strategy) {
  const length = lengthOf(strategy);
  // Until a first payment is recorded, the period is laid backwards from the first payday, so
  // strategies of different lengths share that day. A weekly one starts 5.9 days before the
  // backend did, one paid every half week 2.4 days before.
  const start =
    paidUntilState(world).get(strategy.id) ?? world.startedAt + FIRST_PAYDAY_MS - length;
  return { start, end: start + length };
}

/** A few strategies pay in another asset than their own. */
const rewardAssetOf = ({ asset, reward_assets = {} }: Strategy) =>
  requireAsset(asset in reward_assets ? asset : (Object.keys(reward_assets)[0] ?? asset));

function pay(world: World, customer: Customer, strategy: Strategy): void {
  const { start, end } = periodOf(world, strategy);
  const earned = earnedBetween({ world, customer }, strategy, start, end);
  if (earned.lte(0)) return;
  const asset = rewardAssetOf(strategy);
  // Both the rate and the entry's time are those of the period's end, so a payment made late is
  // dated and priced as of its payday.
  const rate = rateOf(world, requireAsset(strategy.asset), asset, end);
  const amount = roundDown(earned.mul(rate), asset);
  // Amounts that round down to nothing leave no entry.
  if (amount.isZero()) return;
  addEntry(world, customer, {
    type: 'earn_reward',
    status: 'successful',
    time: end,
    receive: { asset, amount },
    extended: { strategy_id: strategy.id },
  });
}

/** Pays period by period, in order, since a reward earns too once it is paid. */
export function payDueRewards(world: World): void {
  for (;;) {
    // Looked up afresh in each round, so after a long gap a strategy paid every half week takes
    // its turns between the weekly ones.
    const [next] = allStrategies()
      .map((strategy) => ({ strategy, end: periodOf(world, strategy).end }))
      .filter(({ end }) => end <= world.now())
      .toSorted((one, other) => one.end - other.end);
    if (!next) return;
    for (const customer of customersState(world)) {
      if (strategiesFor(customer).includes(next.strategy)) pay(world, customer, next.strategy);
    }
    // Set after the customers are paid, because pay reads the same period. It moves on even when
    // nobody earned anything, or the loop would never end.
    paidUntilState(world).set(next.strategy.id, next.end);
  }
}

/** In US dollars: what has been earned since the last payday of each strategy. */
export const unpaidRewardsOf = (saver: Saver): Decimal =>
  Decimal.sum(
    0,
    ...strategiesFor(saver.customer).map((strategy) =>
      earnedBetween(saver, strategy, periodOf(saver.world, strategy).start, saver.world.now()).mul(
        dollarPrice(saver.world, requireAsset(strategy.asset)),
      ),
    ),
  );

export function describePayout(saver: Saver, strategy: Strategy): EarnPayout {
  const { world } = saver;
  const { start, end } = periodOf(world, strategy);
  // Worked out once and used for both sums, which differ only in where they stop: now, or at the
  // period's end.
  const steps = earningStepsOf(saver, strategy);
  const write = (amount: Decimal) => ({
    native: roundDown(amount, requireAsset(strategy.asset)).toFixed(),
  });
  return {
    accumulated_reward: write(earnedBetween(saver, strategy, start, world.now(), steps)),
    accumulated_and_estimated_reward: write(earnedBetween(saver, strategy, start, end, steps)),
    period_start: new Date(start).toISOString(),
    period_end: new Date(end).toISOString(),
  };
}

export const rewardsOf = ({ world, customer }: Saver): readonly Entry[] =>
  entriesOf(world, customer).filter(
    ({ type, status }) => type === 'earn_reward' && status === 'successful',
  );

export const rewardsFrom = (saver: Saver, { id }: Strategy): readonly Entry[] =>
  rewardsOf(saver).filter((reward) => strategyIdOf(reward) === id);
