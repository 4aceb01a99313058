/*
 * Defines the three kinds of orders that a list can hold, and how they are told apart, identified
 * and grouped. They share no common tag: a scheduled action is known by its trigger, a pre-order
 * by its kind, and a queued stock order by having neither. Grouping rests on these guards, so a
 * new kind of order would be treated as a stock order until it gets one.
 */
import type { QueuedEquityOrder, SanitizedScheduledAction } from '@frontend/cts-core';
import type { IpoPreOrder } from '../ipos/iposService';

export type IpoPreOrderItem = IpoPreOrder & { kind: 'ipo_preorder'; type: 'buy' };
export type OrderItem = SanitizedScheduledAction | IpoPreOrderItem | QueuedEquityOrder;
export type OrderSorting = 'default' | 'nextOccurrence';

export const isScheduledActionItem = (item: object): item is SanitizedScheduledAction =>
  'trigger' in item;

export const isIpoPreOrderItem = (item: object): item is IpoPreOrderItem =>
  'kind' in item && item.kind === 'ipo_preorder';

/**
 * Stock orders carry transaction_id, the other two kinds id.
 */
export const idOf = (item: OrderItem): string =>
  'transaction_id' in item ? item.transaction_id : item.id;

const GROUPS = ['buy', 'sell', 'convert'] as const;

/**
 * A stock order keeps its type one level down, in details.
 */
const groupOf = (item: OrderItem) =>
  isScheduledActionItem(item) || isIpoPreOrderItem(item) ? item.type : item.details.type;

const isPaused = (item: OrderItem) => isScheduledActionItem(item) && item.status === 'paused';

/** Only scheduled actions have a date, so they are sorted among their own places. */
function byNextOccurrence(items: readonly OrderItem[]): OrderItem[] {
  const dated = items
    .filter(isScheduledActionItem)
    .sort((one, other) => (one.nextOccurrence ?? 0) - (other.nextOccurrence ?? 0));
  // Each place of a scheduled action takes the next one by date, and the rest stay put: scheduled
  // 30, pre-order, scheduled 10 becomes 10, pre-order, 30. There are as many dated orders as such
  // places, so shift never runs dry. An order without a date counts as 0 and comes first.
  return items.map((item) => (isScheduledActionItem(item) && dated.shift()) || item);
}

/** Buys, sales and conversions, each with its paused orders last. Empty groups are left out. */
export const groupOrders = (orders: readonly OrderItem[], sortBy: OrderSorting) =>
  GROUPS.flatMap((type) => {
    // filter makes a new array, so the sorting below leaves the caller's list as it was.
    const members = orders.filter((item) => groupOf(item) === type);
    const items = sortBy === 'nextOccurrence' ? byNextOccurrence(members) : members;
    // Sorting is stable, so moving the paused orders to the end keeps the order by date within
    // both halves.
    items.sort((one, other) => Number(isPaused(one)) - Number(isPaused(other)));
    return items.length > 0 ? [{ type, items }] : [];
  });
