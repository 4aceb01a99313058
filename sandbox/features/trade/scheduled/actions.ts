import { TZDate } from '@date-fns/tz';
import type {
  RecurringInterval,
  ScheduledAction,
  ScheduledTrigger,
} from '@frontend/zweb-internal-handlers';
import { addDays, addMonths } from 'date-fns';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../../core/world';
import { customersState } from '../../../seeds/customers';
import { requireAsset } from '../../market/prices';
import type { Entry } from '../../portfolio/entries';
import { entriesOf } from '../../portfolio/ledger';
import { DAY_MS, type Payment, type Trader } from '../payment';
import type { TradeOrder } from '../pricing';

export interface Run {
  time: number;
  entry?: Entry;
  error?: string;
}

export interface Plan extends Pick<ScheduledAction, 'trigger' | 'parent'> {
  type: ScheduledAction['action']['trade_type'];
  order: TradeOrder;
  /** Buys this bundle. What is received is then told by its worth in the money that is spent. */
  bundle?: string;
  payment: Payment;
}

export interface Action extends Plan {
  id: string;
  trader: Trader;
  status: 'active' | 'paused' | 'completed' | 'cancelled';
  createdAt: number;
  /** Of a recurring order. */
  dueAt?: number;
  error?: string;
  /** How often in a row there was no money for it, since it was last saved. */
  misses: number;
  /** Oldest first. */
  runs: Run[];
}

/** Counted from the start, so that an order of the 31st is back on the 31st after February. */
export const INTERVALS: Record<RecurringInterval, (start: Date, count: number) => Date> = {
  day: addDays,
  week: (start, count) => addDays(start, 7 * count),
  two_weeks: (start, count) => addDays(start, 14 * count),
  month: addMonths,
};

export function firstRunAfter(trigger: ScheduledTrigger, time: number): number | undefined {
  if (trigger.type !== 'time') return undefined;
  const start = new TZDate(trigger.start_time * 1000, 'UTC');
  for (let count = 0; ; count += 1) {
    const dueAt = INTERVALS[trigger.interval](start, count).getTime();
    if (dueAt > time) return dueAt;
  }
}

/** Of an order that is saved now. One that begins today runs at once, unless it has already bought today. */
export function firstRunOf(
  trigger: ScheduledTrigger,
  { now, runs }: { now: number; runs: readonly Pick<Run, 'time' | 'entry'>[] },
): number | undefined {
  const last = runs.at(-1);
  const first = firstRunAfter(trigger, Math.max(now - DAY_MS + 1, last?.time ?? 0));
  const dayOf = (time: number) => Math.floor(time / DAY_MS);
  return first && last?.entry && dayOf(first) === dayOf(last.time)
    ? firstRunAfter(trigger, first)
    : first;
}

export const createActionId = (count: number) => `SA-${String(count + 1).padStart(5, '0')}`;

/** A savings plan that has run for a year, a buy that waits for a dip, and a plan whose card is gone. */
function seedActions(world: World): Action[] {
  const customer = customersState(world).find(({ username }) => username === 'demo');
  if (!customer) return [];
  const daysAgo = (days: number) => world.startedAt - days * DAY_MS;
  const every = (interval: RecurringInterval, since: number) =>
    ({ type: 'time', interval, start_time: Math.floor(since / 1000) }) as const;
  const buy = (
    amount: string,
    asset: string,
    createdAt: number,
    trigger: ScheduledTrigger,
  ): Omit<Action, 'id'> => ({
    type: 'buy',
    order: {
      spend: requireAsset('USD'),
      receive: requireAsset(asset),
      amount: new Decimal(amount),
      amountSide: 'spend',
    },
    trigger,
    payment: { method: 'balance' },
    trader: { world, customer },
    status: 'active',
    createdAt,
    dueAt: firstRunAfter(trigger, world.startedAt),
    misses: 0,
    runs: [],
  });
  const saved = entriesOf(world, customer)
    .filter(({ type }) => type === 'recurring_simple_order')
    .map((entry) => ({ time: entry.time, entry }));
  const savingSince = saved[0]?.time ?? world.startedAt;
  const dip = {
    type: 'price',
    target_price: '2400',
    quote_asset: 'USD',
    condition: 'lte',
  } as const;
  const seeds: Omit<Action, 'id'>[] = [
    { ...buy('150', 'BTC', savingSince, every('two_weeks', savingSince)), runs: saved },
    {
      ...buy('25', 'SOL', daysAgo(26), every('week', daysAgo(19))),
      payment: { method: 'creditCard', accountId: 'card-removed' },
      status: 'paused',
      error: 'missingPaymentMethod',
      runs: [{ time: daysAgo(19), error: 'missingPaymentMethod' }],
    },
    buy('500', 'ETH', daysAgo(4.2), dip),
  ];
  return seeds.map((seed, index) => ({ ...seed, id: createActionId(index) }));
}

export const actionsState = worldState(seedActions);

export const actionsOf = ({ world, customer }: Trader) =>
  actionsState(world).filter(({ trader }) => trader.customer.accountId === customer.accountId);

export const isListed = ({ status }: Action) => status === 'active' || status === 'paused';
