/*
 * Measures how far a customer is with a plan's conditions by replaying the ledger; no progress is
 * stored. Each condition becomes a report to show and one or more steps, each with the time it was
 * done and perhaps a reward. trackConditions gathers these for the whole plan, and dueStepRewards
 * then takes the steps and decides which rewards are due and from when. Sums run in the order of
 * the entries, so these have to come oldest first.
 */
import type {
  IncentiveConditionProgress,
  IncentiveConditionRecord,
  IncentiveReward,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { dollarPrice } from '../market/prices';
import { type Entry, filingOf, type Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import type { Trader } from '../trade/payment';
import { isVerified } from '../verification/standing';

export type PayableReward = Exclude<IncentiveReward, string>;

/** In which what a customer does counts. */
export interface Period {
  /**
   * Both ends are included.
   */
  from: number;
  until: number;
}

/** A condition, or one of its levels. */
interface Step {
  /** Missing until it is done. */
  doneAt?: number;
  reward?: PayableReward;
}

interface Progress {
  report: IncentiveConditionProgress;
  steps: Step[];
}

/**
 * Picks the leg whose value counts, or nothing if the entry doesn't count at all.
 */
type Counted = (entry: Entry) => Leg | undefined;

export const depositOf: Counted = (entry) =>
  filingOf(entry).category === 'deposit' ? entry.receive : undefined;

/**
 * Counts what was spent, and only if something was received for it, so each trade counts once.
 */
export const tradeOf: Counted = (entry) =>
  filingOf(entry).area === 'simple_trading' && entry.receive ? entry.spend : undefined;

export const equityTradeOf: Counted = (entry) =>
  filingOf(entry).category === 'equity_trade' ? (entry.spend ?? entry.receive) : undefined;

const COUNTED: Readonly<Record<string, Counted>> = {
  combined_trade_volume: tradeOf,
  instant_trade_volume: tradeOf,
  equity_trade_volume: equityTradeOf,
};

/** What the customer moved in time, in dollars, each time with the sum so far. */
function sumsOf({ world, customer }: Trader, { from, until }: Period, counted: Counted) {
  // Grows across the callbacks below. Decimals are immutable, so each result keeps the sum as it
  // was then: 60 and then 50 give 60 and 110.
  let sum = new Decimal(0);
  return entriesOf(world, customer)
    .filter(({ status, time }) => status === 'successful' && time >= from && time <= until)
    .flatMap((entry) => {
      const leg = counted(entry);
      if (!leg) return [];
      // Priced at the time of the entry, so later price changes don't undo a target that was
      // reached.
      sum = sum.plus(leg.amount.mul(dollarPrice(world, leg.asset, entry.time)));
      return [{ time: entry.time, sum }];
    });
}

function trackVolume(
  trader: Trader,
  period: Period,
  counted: Counted = () => undefined,
  targets: readonly { amount: string; reward?: IncentiveReward }[],
): Progress {
  const sums = sumsOf(trader, period, counted);
  // A step is done at the first entry that brings the sum to its target. With sums of 60 and 110,
  // a target of 100 is done at the second entry and one of 500 is not done. A reward given as a
  // string is dropped, so dueStepRewards sees a step that pays nothing.
  const steps = targets.map(({ amount, reward }) => ({
    reward: typeof reward === 'string' ? undefined : reward,
    doneAt: sums.find(({ sum }) => sum.gte(amount))?.time,
  }));
  const done = steps.filter(({ doneAt }) => doneAt !== undefined).length;
  return {
    steps,
    report: {
      completed: done === steps.length,
      amount: (sums.at(-1)?.sum ?? new Decimal(0)).toFixed(2),
      completed_levels: done,
    },
  };
}

function track(trader: Trader, period: Period, condition: IncentiveConditionRecord): Progress {
  if (typeof condition === 'string') {
    const completed = isVerified(trader);
    // Any condition given as a string is met by being verified. No time of verification is read,
    // so it counts from the start of the period.
    return { report: { completed }, steps: [{ doneAt: completed ? period.from : undefined }] };
  }
  // Only the first key of the record is read: it names the kind, and its value holds the terms.
  const [[kind = '', terms] = []] = Object.entries(condition);
  if (terms && 'asset_amount' in terms) {
    // An empty list of methods accepts every deposit.
    const { asset_amount, accepted_method_names: methods = [], reward } = terms;
    // Deposits of the seeds name no method.
    const counted: Counted = (entry) =>
      methods.length === 0 || methods.includes(entry.funding?.method ?? methods[0] ?? '')
        ? depositOf(entry)
        : undefined;
    return trackVolume(trader, period, counted, [{ ...asset_amount, reward }]);
  }
  if (terms && 'milestones' in terms) {
    // Levels are counted like the plain condition, so "instant_trade_volume_levels" is looked up
    // as "instant_trade_volume". A kind that isn't listed counts nothing and stays at 0.
    return trackVolume(trader, period, COUNTED[kind.replace(/_levels$/, '')], terms.milestones);
  }
  if (terms && 'amount' in terms) return trackVolume(trader, period, COUNTED[kind], [terms]);
  throw new Error(`Nobody can meet ${kind}`);
}

/** How far a customer is with the conditions of a plan, by what the ledger says. */
export function trackConditions(
  trader: Trader,
  period: Period,
  conditions: readonly IncentiveConditionRecord[],
) {
  const tracked = conditions.map((condition) => track(trader, period, condition));
  const steps = tracked.flatMap((progress) => progress.steps);
  // Steps that aren't done drop out here, so fewer times than steps means that something is still
  // open.
  const times = steps.flatMap(({ doneAt }) => doneAt ?? []);
  return {
    reports: tracked.map(({ report }) => report),
    steps,
    /** Missing until all are met. */
    completedAt: times.length === steps.length ? Math.max(period.from, ...times) : undefined,
  };
}

/** What the steps pay that have been done: nothing before all that pays nothing by itself. */
export function dueStepRewards(steps: readonly Step[]) {
  // Steps without a reward act as gates, and their undefined times are kept so that one open gate
  // holds back everything.
  const times = steps.flatMap(({ doneAt, reward }) => (reward ? [] : [doneAt]));
  if (times.includes(undefined)) return [];
  // A reward is due once its own step and all gates are done: a level reached at 30 with a gate
  // passed at 50 pays at 50. "step" is the index among all steps, including those that pay
  // nothing.
  return steps.flatMap(({ doneAt, reward }, step) =>
    reward && doneAt !== undefined
      ? [{ step, reward, time: Math.max(doneAt, ...times.map(Number)) }]
      : [],
  );
}
