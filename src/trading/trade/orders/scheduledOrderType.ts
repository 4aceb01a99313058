/*
 * Settles whether a tokenized order runs as the customer chose or is queued, and for a queued one
 * names the reason.
 */
import type { ScheduledOrderType } from '@frontend/cts-core';

export type QueuedOrderReason = 'halted' | 'holiday' | 'closed';

export interface OrderTiming {
  /** Nothing for an instant trade. */
  scheduledOrderType?: ScheduledOrderType;
  queuedOrderReason?: QueuedOrderReason;
}

export interface TokenizedMarket {
  canQueueOrders: boolean;
  isQueueingWhenMarketIsHaltedEnabled: boolean;
  isMarketOpen: boolean;
  isMarketHoliday: boolean;
  isHalted: boolean;
}

function getQueuedOrderReason(market: TokenizedMarket): QueuedOrderReason | undefined {
  // The order ranks the reasons: a halted market on a holiday gives 'halted', not 'holiday'.
  if (market.isHalted) return 'halted';
  if (market.isMarketHoliday) return 'holiday';
  return market.isMarketOpen ? undefined : 'closed';
}

/** While a tokenized asset can't be traded its order is queued, whatever the customer chose. */
export function getTokenizedOrderTiming(
  chosen: ScheduledOrderType | undefined,
  market: TokenizedMarket,
): OrderTiming {
  const waitsForHalt = market.isHalted && market.isQueueingWhenMarketIsHaltedEnabled;
  const mustWait = market.canQueueOrders && (waitsForHalt || !market.isMarketOpen);
  // An order that was chosen as queued stays queued in an open market, and its reason is then
  // undefined unless there is a halt or holiday.
  return mustWait || chosen === 'queued'
    ? { scheduledOrderType: 'queued', queuedOrderReason: getQueuedOrderReason(market) }
    : { scheduledOrderType: chosen };
}
