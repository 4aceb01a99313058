export interface MarketCondition {
  reason: 'notOffered' | 'sellOnly' | 'halted' | 'holiday' | 'closed';
  /** The order is taken and waits; otherwise none can be placed. */
  isQueued: boolean;
}

export interface MarketFacts {
  isBuy: boolean;
  canTrade: boolean;
  isSellOnly: boolean;
  isHalted: boolean;
  isMarketOpen: boolean;
  isMarketHoliday: boolean;
  queuesWhenHalted: boolean;
}

/** What stands between a stock order and the market; nothing while it trades. */
export function getMarketCondition(facts: MarketFacts): MarketCondition | undefined {
  if (!facts.canTrade) return { reason: 'notOffered', isQueued: false };
  if (facts.isBuy && facts.isSellOnly) return { reason: 'sellOnly', isQueued: false };
  if (facts.isHalted)
    return { reason: 'halted', isQueued: facts.queuesWhenHalted || !facts.isMarketOpen };
  if (facts.isMarketOpen) return undefined;
  return { reason: facts.isMarketHoliday ? 'holiday' : 'closed', isQueued: true };
}
