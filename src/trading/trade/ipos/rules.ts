/*
 * Decides from plain status strings what a customer can still do with a listing or a pre-order,
 * and estimates how many shares an amount buys. The functions are pure and keep no state, so hooks
 * and query selectors can call them freely. The checks on a listing build on one another:
 * accepting orders is the narrowest, cancelling adds one status, and ongoing adds one more. An
 * undefined or unknown status answers false in each of them.
 */
import { Decimal } from 'decimal.js';
import type { IpoPreOrder } from './types';

/**
 * A pre-order whose cancellation has only been requested still counts as live. A status that isn't
 * listed here drops out of the active list, and usePreOrderIpo won't take such a pre-order as
 * proof that an order arrived.
 */
const LIVE_STATUSES = ['pending', 'accepted', 'cancel_requested_with_vendor'];

/**
 * Asks only for the status, so it also accepts objects that aren't complete pre-orders.
 */
export const isIpoPreOrderLive = ({ status }: Pick<IpoPreOrder, 'status'>): boolean =>
  LIVE_STATUSES.includes(status);

export const filterActiveIpoPreOrders = (orders: readonly IpoPreOrder[]) =>
  orders.filter(isIpoPreOrderLive);

export const isIpoAcceptingPreOrders = (status: string | undefined): boolean => status === 'open';

/**
 * With 'cancel_only' a customer can withdraw a pre-order but not place one, which is why this is
 * wider than isIpoAcceptingPreOrders.
 */
export const isIpoPreOrderCancellationAllowed = (status: string | undefined): boolean =>
  status === 'open' || status === 'cancel_only';

/**
 * Also covers the time after cancelling has ended and before the shares are listed. A listing can
 * therefore be ongoing while it allows neither a new pre-order nor a cancellation.
 */
export const isIpoOngoing = (status: string | undefined): boolean =>
  isIpoPreOrderCancellationAllowed(status) || status === 'awaiting_listing';

interface Estimate {
  amountValue: number;
  /** Above zero. */
  priceRangeMax: number;
  /**
   * In the same currency as amountValue, since the two are compared directly.
   */
  preorderMin: number;
}

/** At the highest price. Whoever orders enough is never told that it gives no share. */
export function calculateApproximateShares({
  amountValue,
  priceRangeMax,
  preorderMin,
}: Estimate): number {
  // Decimal keeps the quotient exact enough to floor: 0.3 / 0.1 gives 3, where plain numbers give
  // 2.9999999999999996 and so 2. Rounding goes down, so 60 at a highest price of 25 counts as 2
  // shares.
  const shares = new Decimal(amountValue).div(priceRangeMax).floor().toNumber();
  // 20 at a price of 25 floors to 0, but with a minimum of 10 it is a valid order and is shown as
  // 1. An amount of 5 is below that minimum and stays 0.
  return shares < 1 && amountValue >= preorderMin ? 1 : shares;
}
