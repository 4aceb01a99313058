import { Decimal } from 'decimal.js';
import { entriesOf } from '../portfolio/ledger';
import { applyEntry, type Positions } from '../portfolio/positions';
import { movesOf, PROCESSING_MS, type Saver } from './book';
import { switchTimesOf } from './settings';
import { type Strategy, YEAR_MS, yearlyRateOf } from './strategies';

/** An amount that holds from a time on, until the next. */
interface Step {
  time: number;
  amount: Decimal;
}

const NOTHING = new Decimal(0);

/** What is put in earns once it is bonded, and no more once it is asked back. */
function lockedSteps(saver: Saver, strategy: Strategy): Step[] {
  const changes = movesOf(saver, strategy).map(({ time, spend, receive }) =>
    spend
      ? { time: time + PROCESSING_MS + strategy.bondingPeriod * 1000, by: spend.amount }
      : { time, by: receive?.amount.neg() ?? NOTHING },
  );
  let amount = NOTHING;
  return changes
    .toSorted((one, other) => one.time - other.time)
    .map(({ time, by }) => {
      amount = amount.plus(by);
      return { time, amount };
    });
}

/** All that is free of the balance earns for as long as its source is switched on. */
function flexibleSteps(saver: Saver, { asset, yield_source }: Strategy): Step[] {
  const switchings = switchTimesOf(saver, yield_source.type);
  if (!switchings.some(({ isOn }) => isOn)) return [];
  const positions: Positions = new Map();
  const balances = entriesOf(saver.world, saver.customer).map((entry): Step => {
    applyEntry(saver.world, positions, entry);
    const held = [...positions.values()].find((position) => position.asset.asset === asset);
    return { time: entry.time, amount: held ? held.balance.minus(held.locked) : NOTHING };
  });
  const times = [...balances, ...switchings].map(({ time }) => time).toSorted((a, b) => a - b);
  return times.map((time) => {
    const isOn = switchings.findLast((switching) => switching.time <= time)?.isOn;
    return { time, amount: isOn ? amountAt(balances, time) : NOTHING };
  });
}

const amountAt = (steps: readonly Step[], time: number) =>
  steps.findLast((step) => step.time <= time)?.amount ?? NOTHING;

export const earningStepsOf = (saver: Saver, strategy: Strategy): Step[] =>
  strategy.lock_type.type === 'flex'
    ? flexibleSteps(saver, strategy)
    : lockedSteps(saver, strategy);

/** What the strategy earned between two times, in its own asset and unrounded. */
export function earnedBetween(
  saver: Saver,
  strategy: Strategy,
  from: number,
  to: number,
  steps = earningStepsOf(saver, strategy),
): Decimal {
  const within = steps.filter(({ time }) => time > from && time < to);
  const parts = [{ time: from, amount: amountAt(steps, from) }, ...within].map(
    ({ time, amount }, index) => amount.mul((within[index]?.time ?? to) - time),
  );
  return Decimal.sum(NOTHING, ...parts)
    .mul(yearlyRateOf(saver, strategy, from))
    .div(YEAR_MS);
}
