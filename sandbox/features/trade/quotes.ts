import type { QuoteStatus } from '@frontend/zweb-internal-handlers';
import { announceBalances } from '../../core/announcements';
import { later } from '../../core/clock';
import { type ErrorEntry, Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { isEquity } from '../../seeds/assets';
import { canTradeNow } from '../market/stockMarket';
import { type Entry, spentLegsOf } from '../portfolio/entries';
import { addEntry } from '../portfolio/ledger';
import { spend } from '../portfolio/wayOut';
import { checkPayment, type Payment, refusePayment, type Trader } from './payment';
import type { TradeTerms } from './pricing';
import { queueOrder } from './queuedOrders';
import { isIn } from './situations';

const LIFETIME_MS = 30_000;
/** Long enough for the app to show that the order is under way. */
const COMPLETION_MS = 700;

/** A line that the ledger gets when the quote is executed. */
export type Draft = Pick<
  Entry,
  | 'type'
  | 'spend'
  | 'receive'
  | 'swept'
  | 'bought'
  | 'core'
  | 'fundingType'
  | 'feeWaiver'
  | 'rate'
  | 'paymentFee'
>;

export interface Quote {
  id: string;
  trader: Trader;
  fundingType: string;
  drafts: readonly Draft[];
  /** Of a quote for one asset. */
  terms?: TradeTerms;
  expiresAt: number;
  status: QuoteStatus;
  /** Set once the order is placed. */
  entries?: readonly Entry[];
  placedAt?: number;
}

const quotesState = worldState(() => new Map<string, Quote>());

/**
 * Three groups of letters and digits: the app's error reports tell quote ids by this form. No id
 * comes again after a reset, since the app may still remember the last one.
 */
const createQuoteId = (count: number) =>
  `Q${String(count).padStart(5, '0')}-${newSecret().slice(0, 7).toUpperCase()}-VORLAN`;

export function openQuote(
  { world, customer }: Trader,
  details: Pick<Quote, 'fundingType' | 'drafts' | 'terms'>,
): Quote {
  const quotes = quotesState(world);
  const quote: Quote = {
    ...details,
    id: createQuoteId(quotes.size),
    trader: { world, customer },
    expiresAt: world.now() + LIFETIME_MS,
    status: { status: 'QuoteOpen' },
  };
  quotes.set(quote.id, quote);
  return quote;
}

export const isLive = ({ status, entries }: Quote) =>
  !entries && status.status !== 'QuoteCancelled';

/** An order that is placed can't be taken back. */
export function cancelQuote(quote: Quote, reason?: ErrorEntry): void {
  if (isLive(quote)) quote.status = { status: 'QuoteCancelled', reason };
}

export function expireIfDue(quote: Quote): Quote {
  if (quote.expiresAt <= quote.trader.world.now()) cancelQuote(quote, { type: 'Quote expired' });
  return quote;
}

export function expireQuotes(world: World): void {
  for (const quote of quotesState(world).values()) cancelQuote(quote, { type: 'Quote expired' });
}

export function findQuote({ world, customer }: Trader, id: unknown): Quote {
  const quote = quotesState(world).get(String(id));
  if (quote?.trader.customer.accountId !== customer.accountId) {
    throw new Refusal('Invalid quote', { status: 404 });
  }
  return expireIfDue(quote);
}

/** The ledger judges the balance, as the order is placed. */
export function checkFunds({ trader, fundingType, drafts }: Quote, payment: Payment): void {
  // The fee was worked out for one way to pay.
  if (payment.method !== fundingType) throw refusePayment(payment.method);
  for (const leg of drafts.flatMap(spentLegsOf)) checkPayment(trader, payment, leg);
}

function settle(quote: Quote): void {
  const { trader, fundingType, entries = [] } = quote;
  const { world, customer } = trader;
  if (quote.status.status !== 'OrderPending' || isIn(trader, 'ordersHang')) return;
  const isLate = fundingType !== 'balance' && isIn(trader, 'paymentTooLate');
  const fails = isLate || isIn(trader, 'ordersFail');
  for (const entry of entries) entry.status = fails ? 'failed' : 'successful';
  quote.status = { status: fails ? 'QuoteCancelled' : 'OrderComplete' };
  const paid = entries[0]?.spend;
  if (isLate && paid) {
    const { asset, amount } = paid;
    addEntry(world, customer, {
      type: 'deposit',
      status: 'successful',
      receive: { asset, amount },
    });
    quote.status.reason = { type: 'Quote expired', field: 'deposit' };
  }
  announceBalances(world, customer.accountId);
}

/** Ends the orders that were held up. */
export function settleOverdueOrders(world: World): void {
  for (const quote of quotesState(world).values()) {
    if (quote.placedAt && quote.placedAt + COMPLETION_MS < world.now()) settle(quote);
  }
}

/** Sets the money aside at once; a stock whose market is closed waits for it to open. */
export function placeOrder(quote: Quote): void {
  const { id: quoteId, trader, fundingType, drafts, terms } = quote;
  const { world, customer } = trader;
  quote.entries = spend(
    trader,
    ...drafts.map((draft) => ({ ...draft, status: 'in_progress', fundingType, quoteId }) as const),
  );
  quote.placedAt = world.now();
  const [entry] = quote.entries;
  const stock = [terms?.spend.asset, terms?.receive.asset].find(
    (asset) => asset && isEquity(asset),
  );
  if (entry && terms && stock && !canTradeNow(world, stock)) {
    quote.status = { status: 'OrderComplete', queued_order: queueOrder(trader, entry, terms) };
  } else {
    quote.status = { status: 'OrderPending' };
    later(world, COMPLETION_MS, () => settle(quote));
  }
  announceBalances(world, customer.accountId);
}
