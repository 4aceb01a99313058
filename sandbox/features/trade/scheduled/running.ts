import { later } from '../../../core/clock';
import { Refusal } from '../../../core/refusal';
import type { World } from '../../../core/world';
import { rateOf } from '../../market/prices';
import { canTradeNow } from '../../market/stockMarket';
import { addEntry } from '../../portfolio/ledger';
import { checkRestrictions } from '../execution';
import { priceOrder } from '../orders';
import { checkPayment } from '../payment';
import { priceTrade, tradedSide } from '../pricing';
import { type Action, actionsOf, actionsState, firstRunAfter, isListed, type Run } from './actions';

const MISSES_BEFORE_PAUSE = 3;

const ENTRY_TYPES = {
  time: 'recurring_simple_order',
  price: 'custom_simple_order',
  market_open: 'simple_order',
} as const;

const FAILED_TYPES = {
  time: 'recurring_simple_order_failed',
  price: 'custom_simple_order_failed',
  market_open: 'simple_order',
} as const;

/** What the app is told of a refusal; any other is a matter for support. */
const REASONS: Record<string, string> = {
  'Insufficient funds': 'balanceMissing',
  'Invalid funding method': 'missingPaymentMethod',
  'Card payment failed': 'refusedByProcessor',
  'Declines exceeded': 'refusedByProcessor',
  'Deposits exceeded': 'fundingProviderIssue',
  'Bank payment failed': 'fundingProviderIssue',
  ITEM_LOGIN_REQUIRED: 'reauthorizationRequired',
};

/** The same in the words of the transaction history. */
const FAILURE_REASONS: Record<string, string> = {
  balanceMissing: 'insufficient_funds',
  missingPaymentMethod: 'payment',
  refusedByProcessor: 'card_declined_by_issuer',
  fundingProviderIssue: 'payment',
  reauthorizationRequired: 'payment',
};

function isDue(world: World, { status, trigger, order, dueAt }: Action): boolean {
  const { spend, receive } = order;
  if (status !== 'active' || !canTradeNow(world, spend) || !canTradeNow(world, receive))
    return false;
  if (trigger.type !== 'price') return (dueAt ?? 0) <= world.now();
  const price =
    trigger.quote_asset === spend.asset
      ? rateOf(world, receive, spend)
      : rateOf(world, spend, receive);
  return price[trigger.condition](trigger.target_price);
}

function trade({ id, trader, order, payment, trigger }: Action): Run {
  const { world, customer } = trader;
  const interval = trigger.type === 'time' ? trigger.interval : undefined;
  const core = { scheduled_action: { id, trigger_type: trigger.type, interval } };
  try {
    checkRestrictions(trader, order);
    const { spend, receive } = priceOrder(world, { ...order, fundingType: payment.method });
    checkPayment(trader, payment, spend);
    const type = ENTRY_TYPES[trigger.type];
    const entry = addEntry(world, customer, {
      type: payment.method === 'balance' ? type : `${type}_with_deposit`,
      status: 'successful',
      spend,
      receive,
      fundingType: payment.method,
      core,
    });
    return { time: world.now(), entry };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const reason = REASONS[error.errors[0]?.field ?? ''] ?? REASONS[error.message];
    const { spend, receive } = priceTrade(world, order);
    addEntry(world, customer, {
      type: FAILED_TYPES[trigger.type],
      status: 'failed',
      spend,
      receive,
      fundingType: payment.method,
      core: {
        ...core,
        failure_reason: FAILURE_REASONS[reason ?? ''] ?? 'user_temporarily_restricted',
      },
    });
    return { time: world.now(), error: reason ?? 'accountIssue' };
  }
}

/** Lets the clock stop at the order's time, so that each run has the price of its own day. */
export function wakeAt(world: World, { dueAt }: Action): void {
  if (dueAt !== undefined) later(world, dueAt - world.now(), () => runDueActions(world));
}

function run(world: World, action: Action): void {
  const { trigger, parent, runs } = action;
  const result = trade(action);
  runs.push(result);
  action.error = result.error;
  if (trigger.type === 'time') {
    // Dates that passed while a stock market was closed are made up for only once.
    const isAlwaysOpen = tradedSide(action.order).traded.assetClass === 'currency';
    action.dueAt = firstRunAfter(trigger, (isAlwaysOpen && action.dueAt) || world.now());
    wakeAt(world, action);
    // A balance may be topped up by the next time; nothing else mends itself.
    const misses = runs
      .slice(-MISSES_BEFORE_PAUSE)
      .filter(({ error }) => error === 'balanceMissing');
    if (misses.length === MISSES_BEFORE_PAUSE) action.error = 'pausedFromMissedPayment';
    if (action.error && action.error !== 'balanceMissing') action.status = 'paused';
    return;
  }
  action.status = result.error ? 'paused' : 'completed';
  if (result.error || !parent) return;
  // Take-profit and stop-loss are for the same coins: the first to run ends the other.
  for (const other of actionsOf(action.trader).filter(isListed)) {
    if (other.parent?.quote_id === parent.quote_id) other.status = 'cancelled';
  }
}

export function runDueActions(world: World): void {
  for (const action of actionsState(world)) {
    while (isDue(world, action)) run(world, action);
  }
}
