import type {
  IncentiveConditionProgress,
  IncentiveConditionRecord,
  IncentiveReward,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { dollarPrice } from '../market/prices';
import { type Entry, filingOf, type Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { isVerified } from '../verification/standing';
import type { Enrolment } from './enrolments';
import { DAY_MS, findTerms } from './plans';

type Transfer = Exclude<IncentiveReward, string>;

/** A condition, or one of its levels. */
interface Step {
  /** Missing until it is done. */
  doneAt?: number;
  reward?: Transfer;
}

interface Progress {
  report: IncentiveConditionProgress;
  steps: Step[];
}

type Counted = (entry: Entry) => Leg | undefined;

const depositOf: Counted = (entry) =>
  filingOf(entry).category === 'deposit' ? entry.receive : undefined;

const tradeOf: Counted = (entry) =>
  filingOf(entry).area === 'simple_trading' && entry.receive ? entry.spend : undefined;

const equityTradeOf: Counted = (entry) =>
  filingOf(entry).category === 'equity_trade' ? (entry.spend ?? entry.receive) : undefined;

const COUNTED: Readonly<Record<string, Counted>> = {
  asset_deposit: depositOf,
  combined_trade_volume: tradeOf,
  instant_trade_volume: tradeOf,
  equity_trade_volume: equityTradeOf,
};

export const deadlineOf = (world: World, { plan, joinedAt }: Enrolment): number =>
  joinedAt + findTerms(world, plan).days * DAY_MS;

/** What the friend moved in time, in dollars, each time with the sum so far. */
function sumsOf(world: World, enrolment: Enrolment, counted: Counted) {
  const end = deadlineOf(world, enrolment);
  let sum = new Decimal(0);
  return entriesOf(world, enrolment.friend)
    .filter(({ status, time }) => status === 'successful' && time >= enrolment.joinedAt)
    .filter(({ time }) => time <= end)
    .flatMap((entry) => {
      const leg = counted(entry);
      if (!leg) return [];
      sum = sum.plus(leg.amount.mul(dollarPrice(world, leg.asset, entry.time)));
      return [{ time: entry.time, sum }];
    });
}

function trackVolume(
  world: World,
  enrolment: Enrolment,
  kind: string,
  targets: readonly { amount: string; reward?: IncentiveReward }[],
): Progress {
  const sums = sumsOf(world, enrolment, COUNTED[kind] ?? (() => undefined));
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

function track(world: World, enrolment: Enrolment, condition: IncentiveConditionRecord): Progress {
  if (typeof condition === 'string') {
    const completed = isVerified({ world, customer: enrolment.friend });
    return {
      report: { completed },
      steps: [{ doneAt: completed ? enrolment.joinedAt : undefined }],
    };
  }
  const [[kind = '', terms] = []] = Object.entries(condition);
  if (terms && 'asset_amount' in terms) {
    return trackVolume(world, enrolment, kind, [{ ...terms.asset_amount, reward: terms.reward }]);
  }
  if (terms && 'milestones' in terms) {
    return trackVolume(world, enrolment, kind.replace(/_levels$/, ''), terms.milestones);
  }
  if (terms && 'amount' in terms) return trackVolume(world, enrolment, kind, [terms]);
  throw new Error(`No friend can meet ${kind}`);
}

export function progressOf(world: World, enrolment: Enrolment) {
  const tracked = findTerms(world, enrolment.plan).conditions.map((condition) =>
    track(world, enrolment, condition),
  );
  const steps = tracked.flatMap((progress) => progress.steps);
  const isCompleted = steps.every(({ doneAt }) => doneAt !== undefined);
  const isOver = world.now() > deadlineOf(world, enrolment);
  return {
    reports: tracked.map(({ report }) => report),
    steps,
    isCompleted,
    isOver,
  };
}

/** What the friend has brought about so far: nothing before all that pays nothing by itself. */
export function dueRewardsOf(world: World, enrolment: Enrolment) {
  const { steps } = progressOf(world, enrolment);
  const times = steps.flatMap(({ doneAt, reward }) => (reward ? [] : [doneAt]));
  if (times.includes(undefined)) return [];
  const ready = Math.max(enrolment.joinedAt, ...times.map(Number));
  return steps.flatMap(({ doneAt, reward }, step) =>
    reward && doneAt !== undefined ? [{ step, reward, time: Math.max(ready, doneAt) }] : [],
  );
}
