import { Decimal } from 'decimal.js';
import { announceBalances } from '../../core/announcements';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { type Asset, isFiat, minimumTrade } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { dollarPrice } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { addEntry, entriesOf } from '../portfolio/ledger';
import { availableOf, positionsOf } from '../portfolio/positions';
import { checkPayment, type Payment } from './payment';
import { priceTrade, type TradeOrder, type TradeTerms } from './pricing';

const LIFETIME_MS = 30_000;
/** Long enough for the app to show that the order is under way. */
const COMPLETION_MS = 700;
/** What the order book can take at once, in US dollars. */
export const DEPTH = 250_000;

export interface Quote extends TradeTerms {
  id: string;
  accountId: string;
  spend: Asset;
  receive: Asset;
  createdAt: number;
  /** Set once the customer has executed the quote. */
  entry?: Entry;
}

const quotesState = worldState(() => new Map<string, Quote>());

/** Three groups of letters and digits: the app's error reports tell quote ids by this form. */
function createQuoteId(count: number): string {
  const digits = (Math.imul(count + 1, 0x9e3779b1) >>> 0).toString(36).toUpperCase();
  return `Q${String(count).padStart(5, '0')}-${digits.padStart(7, '0')}-VORLAN`;
}

function checkAmount(asset: Asset, amount: Decimal): void {
  const minimum = minimumTrade(asset);
  if (amount.gte(minimum)) return;
  throw new Refusal('Quantity is too small for asset', {
    msg: null,
    field: `${asset.asset}:${minimum.toFixed()}`,
  });
}

export function priceOrder(world: World, order: TradeOrder): TradeTerms {
  const { spend, receive } = order;
  for (const asset of [spend, receive]) {
    if (asset.tradeStatus) throw new Refusal('Asset is not tradable', { field: asset.asset });
  }
  if (spend === receive) throw new Refusal('Invalid asset pair');
  const terms = priceTrade(world, order);
  checkAmount(spend, terms.spent);
  checkAmount(receive, terms.received);
  if (terms.spent.mul(dollarPrice(world, spend)).gt(DEPTH)) {
    throw new Refusal('Not enough depth on book');
  }
  return terms;
}

export function openQuote(world: World, { accountId }: Customer, order: TradeOrder): Quote {
  const quotes = quotesState(world);
  const { spend, receive } = order;
  const quote: Quote = {
    ...priceOrder(world, order),
    id: createQuoteId(quotes.size),
    accountId,
    spend,
    receive,
    createdAt: Date.now(),
  };
  quotes.set(quote.id, quote);
  return quote;
}

export function findQuote(world: World, { accountId }: Customer, id: string | undefined): Quote {
  const quote = quotesState(world).get(id ?? '');
  if (quote?.accountId !== accountId) throw new Refusal('Invalid quote', { status: 404 });
  return quote;
}

const isExpired = ({ entry, createdAt }: Quote) => !entry && createdAt + LIFETIME_MS <= Date.now();

export function statusOf(quote: Quote): string {
  if (quote.entry) return quote.entry.status === 'successful' ? 'OrderComplete' : 'OrderPending';
  return isExpired(quote) ? 'QuoteCancelled' : 'QuoteOpen';
}

export function availableBalance(world: World, customer: Customer, asset: Asset): Decimal {
  const position = positionsOf(world, customer).find((candidate) => candidate.asset === asset);
  return position ? availableOf(world, customer, position) : new Decimal(0);
}

/** A repeat finds the quote executed and changes nothing. */
export function executeQuote(
  world: World,
  customer: Customer,
  quote: Quote,
  payment: Payment,
): void {
  if (quote.entry) return;
  if (isExpired(quote)) throw new Refusal('Quote expired');
  const { id, spend, receive, spent, fee, received } = quote;
  const isFromBalance = payment.method === 'balance';
  if (!isFromBalance) checkPayment(world, customer, payment, { asset: spend, amount: spent });
  else if (availableBalance(world, customer, spend).lt(spent)) {
    throw new Refusal('Insufficient funds', { field: spend.asset });
  }
  const isEquityTrade = [spend, receive].some(({ assetClass }) => assetClass === 'equity');
  const orderType = isEquityTrade ? 'trade' : 'simple_order';
  const entry = addEntry(world, customer, {
    type: isFromBalance ? orderType : 'simple_order_with_deposit',
    status: 'in_progress',
    spend: { asset: spend, amount: spent, fee },
    receive: { asset: receive, amount: received },
    fundingType: payment.method,
    quoteId: id,
  });
  quote.entry = entry;
  setTimeout(() => {
    // The world may have been reset meanwhile, and know nothing of this order.
    if (!entriesOf(world, customer).includes(entry)) return;
    entry.status = 'successful';
    announceBalances(world, customer.accountId);
  }, COMPLETION_MS).unref();
}

/** The traded asset is the one that isn't money; of two, the one that is bought. */
export const tradedSide = ({ spend, receive }: Pick<TradeOrder, 'spend' | 'receive'>) =>
  isFiat(receive) ? { traded: spend, other: receive } : { traded: receive, other: spend };
