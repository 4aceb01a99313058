import type {
  QueuedEquityOrder,
  SanitizedScheduledAction,
  ScheduledOrderFilter,
} from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';

export type ScheduledOrdersParams = {
  orderType?: ScheduledOrderFilter;
  /** Goes on to the order that the customer has just placed. */
  openNewestAction?: boolean;
};

export type QueuedEquityOrderParams = { order: QueuedEquityOrder; asset: AssetReference };

/** Without `fromSwipe`, the order's details stand under the panel. */
export type ConfirmCancelParams = { fromSwipe: boolean } & (
  | { queuedEquityOrder: QueuedEquityOrder; assetSymbol: string }
  | { ipoId: string; orderId: string }
  | { action: SanitizedScheduledAction }
);
