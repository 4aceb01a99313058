/*
 * Finds the order that the customer has probably just placed, by comparing the times of the orders
 * with the given clock. Scheduled orders are tried first, queued stock orders next, and pre-orders
 * are passed over. The result is undefined when nothing is recent enough.
 */
import type { QueuedEquityOrder } from '@frontend/cts-core';
import { isIpoPreOrderItem, isScheduledActionItem, type OrderItem } from '../orderItems';

const JUST_NOW_MS = 60_000;

const isQueuedEquityOrder = (item: OrderItem): item is QueuedEquityOrder =>
  !isScheduledActionItem(item) && !isIpoPreOrderItem(item);

/** The order that was placed within the last minute; a scheduled one before a stock's. */
export function findJustPlaced(orders: readonly OrderItem[], nowMs: number) {
  // Sorting in place is harmless here, because both callers pass a fresh array made by filter.
  function latestOf<Order>(candidates: Order[], secondsOf: (order: Order) => number) {
    const [latest] = candidates.sort((one, other) => secondsOf(other) - secondsOf(one));
    // The order's time is in seconds and the clock in milliseconds. An order placed at second
    // 1,000 counts at 1,059,999 ms, being 59,999 ms old, but no longer at 1,060,000 ms. A stock
    // order without open_time counts as placed at 0 and so is far too old.
    return latest && nowMs - secondsOf(latest) * 1000 < JUST_NOW_MS ? latest : undefined;
  }
  return (
    latestOf(orders.filter(isScheduledActionItem), ({ createdAt }) => createdAt) ??
    latestOf(orders.filter(isQueuedEquityOrder), ({ open_time = 0 }) => open_time)
  );
}
