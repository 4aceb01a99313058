/*
 * Takes pre-orders from placing to cancellation or allotment. An order joins two things that must
 * change together: the record that the app sees, and the ledger entry that holds the money. Its
 * status starts as "accepted" and moves once, to "cancelled" or "allotted"; only accepted orders
 * are live. Orders are kept for each world in one list, from which none is removed, so repeated
 * requests and later lookups still find them.
 */
import { roundCharge, roundCredit } from '@frontend/trading-utils/moneyRounding';
import type { IpoOrder } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { announceBalances } from '../../core/announcements';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { isFiat } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { hasStockAccount } from '../market/equities';
import { requireAsset } from '../market/prices';
import { addNotification } from '../notifications/store';
import type { Entry } from '../portfolio/entries';
import { addEntry } from '../portfolio/ledger';
import { spend } from '../portfolio/wayOut';
import { mayTrade } from '../verification/standing';
import { COMPANIES, type Company, finalPriceOf, shareOf, statusOf } from './companies';
import { isIn } from './situations';

const MINIMUM = 10;
/** More is asked for than there is: each customer gets this part of what they want. */
const ALLOTTED = '0.8';

export interface Caller {
  world: World;
  customer: Customer;
}

/**
 * The nonce recognises a repeated request; the record is what the routes give out.
 */
interface PreOrder {
  customer: Customer;
  company: Company;
  nonce: string;
  record: IpoOrder;
  /** Holds the money until the listing. */
  entry: Entry;
}

const preOrdersState = worldState((): PreOrder[] => []);

/**
 * Gives the very object in COMPANIES, which is why orders can compare companies with ===.
 */
export const findCompany = (id: string | undefined): Company => {
  const company = COMPANIES.find((one) => one.id === id);
  if (!company) throw new Refusal('Unknown offering', { status: 404 });
  return company;
};

const isLive = ({ record }: PreOrder) => record.status === 'accepted';

const isOf =
  ({ customer }: Caller, assetClass: string) =>
  (order: PreOrder) =>
    order.customer.accountId === customer.accountId && order.record.asset_class === assetClass;

interface Request {
  company: Company;
  assetClass: string;
  amount: Decimal;
  currency: string;
  nonce: string;
}

/** Sets the money aside until the listing. */
function toEntry({ company, assetClass, amount, currency }: Request) {
  // Reckoned at the top of the range, which gives the fewest shares that the full amount could
  // buy: 250 dollars at 28 is about 8.93. The allotment later replaces both sides of the entry.
  const share = shareOf(company, assetClass);
  return {
    type: assetClass === 'equity' ? 'trade' : 'simple_order',
    status: 'in_progress',
    spend: { asset: requireAsset(currency), amount },
    receive: { asset: share, amount: amount.div(company.range[1]).toDecimalPlaces(share.decimals) },
  } as const;
}

/**
 * The record takes its id and its time from the ledger entry, so the entry has to exist first.
 */
function add({ world, customer }: Caller, request: Request, entry: Entry): PreOrder {
  const { company, assetClass, amount, currency, nonce } = request;
  const share = shareOf(company, assetClass);
  const record: IpoOrder = {
    id: entry.id,
    ipo_id: company.id,
    symbol: share.asset,
    asset_class: assetClass,
    name: share.name,
    status: 'accepted',
    quote_amount: amount.toFixed(),
    quote_currency: currency,
    created_at: new Date(entry.time).toISOString(),
  };
  const order = { customer, company, nonce, record, entry };
  preOrdersState(world).push(order);
  return order;
}

export function placePreOrder(
  caller: Caller,
  request: Omit<Request, 'amount'> & { amount: unknown },
) {
  const { world } = caller;
  const { company, assetClass, currency, nonce } = request;
  // Read before any check, because this also brings in a seeded order, which then counts as an
  // existing one.
  const orders = preOrdersOf(caller, assetClass);
  const repeated = orders.find((order) => order.nonce === nonce);
  // A request sent twice gets its first order back, even a cancelled one, and no money is set
  // aside again.
  if (repeated) return repeated;

  // Plain digits with at most two decimals: "250" and "250.5" pass, while "-5", "1e3" and ".5"
  // don't. Testing the text first also keeps Decimal from throwing on it.
  if (!/^\d+(\.\d{1,2})?$/.test(String(request.amount))) {
    throw new Refusal('Invalid arguments', { field: 'amount' });
  }
  const amount = new Decimal(String(request.amount));
  // Dollars pay for either class, USDG only for tokenized shares.
  const isAccepted = currency === 'USD' || (currency === 'USDG' && assetClass !== 'equity');
  if (!isAccepted || amount.lt(MINIMUM))
    throw new Refusal('Invalid arguments', { field: 'amount' });
  if (!mayTrade(caller) || (assetClass === 'equity' && !hasStockAccount(caller)))
    throw new Refusal('Permission denied', { status: 403 });
  if (statusOf(world, company) !== 'open') throw new Refusal('Offering closed');
  // One live order for each company and asset class; a cancelled one doesn't stand in the way of
  // another.
  if (orders.some((order) => order.company === company && isLive(order)))
    throw new Refusal('Pre-order exists');
  const order = { ...request, amount };
  // The money goes first: if spend throws, no order is left behind without an entry.
  const [entry] = spend(caller, toEntry(order));
  return add(caller, order, entry);
}

/** The latest first. */
export function preOrdersOf(caller: Caller, assetClass: string): PreOrder[] {
  // Reading can write. For a customer in the ipoPreOrder situation who has no orders of this
  // class, a seeded one is added, straight to the ledger and without the checks of placePreOrder.
  // It stays in the list after a cancellation, so it is added only once.
  const orders = preOrdersState(caller.world).filter(isOf(caller, assetClass));
  if (orders.length > 0 || !isIn(caller, 'ipoPreOrder')) return orders.toReversed();
  const seeded = {
    company: findCompany('lumara'),
    assetClass,
    amount: new Decimal(250),
    currency: 'USD',
    nonce: 'seeded',
  };
  return [add(caller, seeded, addEntry(caller.world, caller.customer, toEntry(seeded)))];
}

/**
 * For callers that know an order only by its id, or that count across both classes.
 */
const allPreOrdersOf = (caller: Caller) =>
  ['equity', 'tokenized_asset'].flatMap((assetClass) => preOrdersOf(caller, assetClass));

/**
 * Cancelling outlasts ordering by two days: with six days left, no order can be placed, but an
 * existing one can still be cancelled.
 */
const canBeCancelled = (caller: Caller, { company }: PreOrder) =>
  !isIn(caller, 'ipoBookClosed') &&
  ['open', 'cancel_only'].includes(statusOf(caller.world, company));

export const countCancellablePreOrders = (caller: Caller) =>
  allPreOrdersOf(caller).filter((order) => isLive(order) && canBeCancelled(caller, order)).length;

export function cancelPreOrder(caller: Caller, ipoId: string | undefined, id: string | undefined) {
  // Both ids must match, so an order can't be cancelled under another company's path. Only the
  // caller's own orders are searched.
  const order = allPreOrdersOf(caller).find(
    ({ record }) => record.id === id && record.ipo_id === ipoId,
  );
  if (!order) throw new Refusal('Unknown order', { status: 404 });
  // Comes before the test of the offering, so that a repeated cancellation still succeeds after
  // the book has closed.
  if (order.record.status === 'cancelled') return order.record;
  if (!canBeCancelled(caller, order)) throw new Refusal('Offering closed');
  order.record.status = 'cancelled';
  // The entry is changed in place along with the record, before the new balances are announced.
  Object.assign(order.entry, { status: 'failed', state: 'cancelled' });
  announceBalances(caller.world, caller.customer.accountId);
  return order.record;
}

/** The rest of the money is free again. */
function allot(world: World, { company, customer, entry, record }: PreOrder, price: string): void {
  // An order of 250 dollars at a final price of 25 wants 200 after the cut, which buys 8 shares
  // for 200. The entry then spends 200 instead of 250.
  const share = shareOf(company, record.asset_class);
  const wanted = new Decimal(record.quote_amount).mul(ALLOTTED);
  const shares = roundCredit(wanted.div(price), share.decimals);
  const money = requireAsset(record.quote_currency);
  // The cost is worked out again from the rounded shares, so that it matches what is handed out
  // and not the amount wanted.
  const cost = roundCharge(shares.mul(price), isFiat(money) ? 2 : money.decimals);
  Object.assign(entry, {
    status: 'successful',
    spend: { asset: money, amount: cost },
    receive: { asset: share, amount: shares },
  });
  // Ends the order's life: the next run passes over it, and the customer isn't given shares or
  // told of them twice.
  record.status = 'allotted';
  record.allotment = { shares: shares.toFixed(), cost: cost.toFixed() };
  announceBalances(world, customer.accountId);
  addNotification(world, customer.email, {
    scope: 'order-filled',
    title: `${share.name} is listed`,
    body: `You got ${shares.toFixed()} ${share.asset} for ${cost.toFixed(2)} ${money.asset}.`,
    data: { deeplink: `vorlan://asset/${share.asset}` },
  });
}

/**
 * Made to be run again and again. Orders whose company isn't listed yet have no final price and
 * wait for a later run.
 */
export function allotListedShares(world: World): void {
  for (const order of preOrdersState(world).filter(isLive)) {
    const price = finalPriceOf(world, order.company);
    if (price) allot(world, order, price);
  }
}
