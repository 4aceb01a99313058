/*
 * Runs the scheduled orders of a world once they come due. `runDueActions` goes through them,
 * `isDue` decides by status, date, market and price, and `trade` books either a buy or sale or a
 * failed entry. `run` then records the result on the action and sets what comes next: a new date,
 * a pause or the end. Dated orders have the clock stop for them through `wakeAt`; the others are
 * looked at whenever `runDueActions` is called.
 */
import { later } from '../../../core/clock';
import { Refusal } from '../../../core/refusal';
import type { World } from '../../../core/world';
import type { Asset } from '../../../seeds/assets';
import { bundleFor } from '../../bundles/offer';
import { nameOf, priceBundleBuy } from '../../bundles/pricing';
import { rateOf } from '../../market/prices';
import { canTradeNow } from '../../market/stockMarket';
import { feeShareOf, toWaiver } from '../../membership/freeTrading';
import { spentLegsOf } from '../../portfolio/entries';
import { addEntry } from '../../portfolio/ledger';
import { spend } from '../../portfolio/wayOut';
import { checkDrafts } from '../execution';
import { priceOrder, readAsset } from '../orders';
import { checkPayment } from '../payment';
import { priceTrade, toBooked } from '../pricing';
import type { Draft } from '../quotes';
import { type Action, actionsOf, actionsState, firstRunAfter, isListed, type Run } from './actions';

const MISSES_BEFORE_PAUSE = 3;

const ENTRY_TYPES = {
  time: 'recurring_simple_order',
  price: 'custom_simple_order',
  market_open: 'simple_order',
} as const;

/**
 * A market_open order has the same type here as when it succeeds; the entry's status tells the two
 * apart.
 */
const FAILED_TYPES = {
  time: 'recurring_simple_order_failed',
  price: 'custom_simple_order_failed',
  market_open: 'simple_order',
} as const;

/** What the app is told of a refusal; any other is a matter for support. */
const REASONS: Record<string, string> = {
  'Insufficient funds': 'balanceMissing',
  'Insufficient margin': 'securesLoans',
  'Invalid funding method': 'missingPaymentMethod',
  'Card payment failed': 'refusedByProcessor',
  'Declines exceeded': 'refusedByProcessor',
  'Deposits exceeded': 'fundingProviderIssue',
  'Bank payment failed': 'fundingProviderIssue',
  ITEM_LOGIN_REQUIRED: 'reauthorizationRequired',
  'Asset is not tradable': 'assetNotTradable',
  'Permission denied': 'accountRestricted',
  'User Locked': 'accountRestricted',
};

/** The same in the words of the transaction history. */
const FAILURE_REASONS: Record<string, string> = {
  balanceMissing: 'insufficient_funds',
  securesLoans: 'insufficient_margin',
  missingPaymentMethod: 'payment',
  refusedByProcessor: 'card_declined_by_issuer',
  fundingProviderIssue: 'payment',
  reauthorizationRequired: 'payment',
  assetNotTradable: 'asset_not_tradable',
};

/** What has to be traded for an order, and has a market that may be closed. */
function assetsOf({ trader, order, bundle }: Action): Asset[] {
  const { spend, receive } = order;
  if (!bundle) return [spend, receive];
  // Read from the bundle's current allocations, so one part with a closed market holds back the
  // whole order.
  return bundleFor(trader, bundle).allocations.map(({ asset }) => readAsset(asset));
}

function isDue(world: World, action: Action): boolean {
  const { status, trigger, order, dueAt } = action;
  const { spend, receive } = order;
  // Price and market_open orders have no date; the 0 lets them past this test.
  if (status !== 'active' || (dueAt ?? 0) > world.now()) return false;
  // For market_open this is the whole condition. A dated order waits here with its date in the
  // past until the market opens.
  if (!assetsOf(action).every((asset) => canTradeNow(world, asset))) return false;
  if (trigger.type !== 'price') return true;
  // The price of the other asset in the quote asset. For ETH bought with USD and quoted in USD,
  // that is USD per ETH.
  const price =
    trigger.quote_asset === spend.asset
      ? rateOf(world, receive, spend)
      : rateOf(world, spend, receive);
  // The condition is the name of the Decimal method: with `lte` and a target of 2400, a rate of
  // 2390 is due and 2410 is not.
  return price[trigger.condition](trigger.target_price);
}

/** What the order comes to now, unless the market can't take it. */
function draftRun({ trader, type: trade_type, order, bundle, payment, trigger }: Action): Draft {
  const fundingType = payment.method;
  if (bundle) {
    const money = order.spend;
    const { draft } = priceBundleBuy(trader, { ...order, symbol: bundle, money, fundingType });
    // A bundle plan can have no trigger but time, so its trade type is fixed.
    return { ...draft, core: { ...draft.core, trade_type: 'recurring_buy' } };
  }
  // The asset is taken from the side the amount is given in, so the two belong together.
  const feeShare = feeShareOf(trader, { asset: order[order.amountSide], amount: order.amount });
  const terms = priceOrder(trader.world, { ...order, fundingType, feeShare });
  const { spend, feeDiscount } = terms;
  const type = ENTRY_TYPES[trigger.type];
  // A recurring order paid by card, for example, is booked as
  // `recurring_simple_order_with_deposit`.
  return {
    ...toBooked(terms),
    type: fundingType === 'balance' ? type : `${type}_with_deposit`,
    fundingType,
    core: { trade_type },
    feeWaiver: feeDiscount && toWaiver(trader, spend, feeDiscount),
  };
}

/** What the history tells of a run that came to nothing. */
function draftFailure({ trader, order, bundle, payment, trigger }: Action): Draft {
  const fundingType = payment.method;
  // Called from the catch block of `trade`, so an error thrown here is not turned into a failed
  // run but goes up to the caller.
  const { spend, receive } = priceTrade(trader.world, order);
  if (!bundle) return { type: FAILED_TYPES[trigger.type], fundingType, spend, receive };
  const core = {
    bundle: { id: bundle, name: nameOf(bundle) },
    trade_type: 'recurring_buy',
  } as const;
  return {
    type: 'bundle_trade',
    fundingType,
    core,
    spend: { asset: order.spend, amount: order.amount },
  };
}

function trade(action: Action): Run {
  const { id, trader, payment, trigger } = action;
  const { world, customer } = trader;
  const interval = trigger.type === 'time' ? trigger.interval : undefined;
  const scheduled_action = { id, trigger_type: trigger.type, interval };
  try {
    const draft = draftRun(action);
    // Both checks come before `spend`, so an order refused by them has moved no money.
    checkDrafts(trader, [draft]);
    for (const leg of spentLegsOf(draft)) checkPayment(trader, payment, leg);
    const core = { ...draft.core, scheduled_action };
    const [entry] = spend(trader, { ...draft, core, status: 'successful' });
    return { time: world.now(), entry };
  } catch (error) {
    // Other errors are faults of the program, not outcomes of an order, and must not end up in the
    // history as one.
    if (!(error instanceof Refusal)) throw error;
    // The field of the first error is looked up before the message, as some refusals are known by
    // one and some by the other.
    const reason = REASONS[error.errors[0]?.field ?? ''] ?? REASONS[error.message];
    const draft = draftFailure(action);
    // `accountRestricted` has no entry in the table, so it gets the fallback, as an unknown reason
    // does.
    const failure_reason = FAILURE_REASONS[reason ?? ''] ?? 'user_temporarily_restricted';
    const core = { ...draft.core, scheduled_action, failure_reason };
    addEntry(world, customer, { ...draft, core, status: 'failed' });
    return { time: world.now(), error: reason ?? 'accountIssue' };
  }
}

/** Lets the clock stop at the order's time, so that each run has the price of its own day. */
export function wakeAt(world: World, { dueAt }: Action): void {
  // The wake-up looks at all orders and is never taken back. If this one has been moved, paused or
  // cancelled by then, `isDue` passes it over.
  if (dueAt !== undefined) later(world, dueAt - world.now(), () => runDueActions(world));
}

function run(world: World, action: Action): void {
  const { trigger, parent } = action;
  const result = trade(action);
  action.runs.push(result);
  action.error = result.error;
  if (trigger.type === 'time') {
    // Dates that passed while a stock market was closed are made up for only once.
    const isAlwaysOpen = assetsOf(action).every(({ assetClass }) => assetClass === 'currency');
    // Counting from `dueAt` makes up for each missed date: three days late, a daily currency order
    // is due again at once in the caller's loop. Counting from now skips them.
    action.dueAt = firstRunAfter(trigger, (isAlwaysOpen && action.dueAt) || world.now());
    wakeAt(world, action);
    // A balance may be topped up by the next time; nothing else mends itself.
    action.misses = result.error === 'balanceMissing' ? action.misses + 1 : 0;
    // Misses one and two leave the order active with `balanceMissing`. The third changes the error
    // first, so that the next line pauses it.
    if (action.misses === MISSES_BEFORE_PAUSE) action.error = 'pausedFromMissedPayment';
    if (action.error && action.error !== 'balanceMissing') action.status = 'paused';
    return;
  }
  // Must come before the loop below: once completed, this order is no longer listed and can't
  // cancel itself.
  action.status = result.error ? 'paused' : 'completed';
  // A failed order leaves its counterpart active, so the position may still be closed by that one.
  if (result.error || !parent) return;
  // Take-profit and stop-loss are for the same coins: the first to run ends the other.
  for (const other of actionsOf(action.trader).filter(isListed)) {
    if (other.parent?.quote_id === parent.quote_id) other.status = 'cancelled';
  }
}

export function runDueActions(world: World): void {
  for (const action of actionsState(world)) {
    // Ends because each run either moves `dueAt` to a later date or takes the order out of
    // `active`. The status is read anew each time, so an order cancelled by an earlier one in this
    // pass doesn't run.
    while (isDue(world, action)) run(world, action);
  }
}
