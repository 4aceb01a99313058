/*
 * Holds stock orders placed while their market was closed and fills them once it trades. The entry
 * given to `queueOrder` is shared with its order: filling or cancelling changes that object in
 * place, and its status alone tells whether the order still waits. Orders are not taken off the
 * list, so lookups for a customer also find those that have ended. Every change of an entry is
 * followed by an announcement of the balances.
 */
import type { QueuedEquityOrder } from '@frontend/zweb-internal-handlers';
import { announceBalances } from '../../core/announcements';
import { Refusal } from '../../core/refusal';
import { isUnkind } from '../../core/unkind';
import { type World, worldState } from '../../core/world';
import { canTradeNow } from '../market/stockMarket';
import type { Entry } from '../portfolio/entries';
import { priceOrder, toAmount } from './orders';
import type { Trader } from './payment';
import { type Pair, type TradeTerms, toBooked, tradedSide } from './pricing';

/** A stock order that waits for the bell. Its entry holds the money or the shares meanwhile. */
interface QueuedOrder extends Pair {
  trader: Trader;
  entry: Entry;
  terms: TradeTerms;
}

const ordersState = worldState<QueuedOrder[]>(() => []);

const isWaiting = ({ entry }: QueuedOrder) => entry.status === 'in_progress';

/**
 * Compares account ids, since the trader object differs from one call to the next.
 */
const ordersOf = ({ world, customer }: Trader) =>
  ordersState(world).filter(({ trader }) => trader.customer.accountId === customer.accountId);

function toQueuedOrder(order: QueuedOrder): QueuedEquityOrder {
  const { entry, terms } = order;
  const { traded, other } = tradedSide(order);
  return {
    transaction_id: entry.id,
    details: {
      type: traded === order.spend ? 'sell' : 'buy',
      pair: `${traded.asset}/${other.asset}`,
    },
    // It is filled for what was set aside: money for a purchase, shares for a sale.
    order_flags: traded === order.spend ? ['fciq'] : ['viqc', 'fciq'],
    spend: toAmount(terms.spend),
    estimated_receive: toAmount(terms.receive),
    open_time: Math.floor(entry.time / 1000),
  };
}

export function queueOrder(trader: Trader, entry: Entry, terms: TradeTerms) {
  // `spend` and `receive` are the assets alone, which makes the order a `Pair`; the amounts stay
  // in `terms`.
  const order = { trader, entry, terms, spend: terms.spend.asset, receive: terms.receive.asset };
  ordersState(trader.world).push(order);
  return { id: entry.id, type: toQueuedOrder(order).details.type };
}

export const queuedOrdersOf = (trader: Trader) =>
  ordersOf(trader).filter(isWaiting).map(toQueuedOrder).reverse();

/** At the opening, the customer would be trading with themselves. */
export const hasOppositeOrder = (trader: Trader, { spend, receive }: Pair) =>
  ordersOf(trader).some(
    (order) => isWaiting(order) && order.spend === receive && order.receive === spend,
  );

/** Cancelling again changes nothing, or is refused. */
export function cancelQueuedOrder(trader: Trader, id: string | undefined): object {
  // Looks only through the customer's own orders, so another's id is refused like an unknown one.
  const entry = ordersOf(trader).find((order) => order.entry.id === id)?.entry;
  if (!entry) throw new Refusal('Unknown order', { status: 404 });
  if (entry.status === 'successful') throw new Refusal('Order already filled');
  if (isUnkind(trader.world) && entry.state === 'cancelled')
    throw new Refusal('Order already cancelled');
  // The failed status takes the order out of `isWaiting`, so a later opening passes over it.
  Object.assign(entry, { status: 'failed', state: 'cancelled' });
  announceBalances(trader.world, trader.customer.accountId);
  return {};
}

/** At the opening's price, and for no more than was set aside. */
function fill(world: World, order: QueuedOrder): Partial<Entry> {
  try {
    const amount = order.terms.spend.amount;
    // The spent amount is fixed and the rest priced anew. In whole shares, 90 dollars set aside at
    // 30 a share buy 2 shares at 40; `toBooked` then puts 80 dollars on the entry in place of the
    // 90.
    const terms = priceOrder(world, { ...order, amount, amountSide: 'spend' });
    return { ...toBooked(terms), status: 'successful' };
  } catch (error) {
    // A refusal, say for a price now too high for one share, fails this order alone; other errors
    // stop the run.
    if (!(error instanceof Refusal)) throw error;
    return { status: 'failed' };
  }
}

export function fillQueuedOrders(world: World): void {
  for (const order of ordersState(world).filter(isWaiting)) {
    // A stock that can't trade yet keeps its order waiting for the next run.
    if (!canTradeNow(world, tradedSide(order).traded)) continue;
    Object.assign(order.entry, fill(world, order));
    announceBalances(world, order.trader.customer.accountId);
  }
}
