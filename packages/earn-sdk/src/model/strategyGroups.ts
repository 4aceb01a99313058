/** What a strategy is to the customer. */
export const EARN_STRATEGY_GROUP_KIND = {
  NOW_EARNING: 'nowEarning',
  HAS_PROMOTIONS: 'hasPromotions',
  AVAILABLE_TO_EARN: 'availableToEarn',
  BUY_TO_EARN: 'buyToEarn',
  PREVIOUSLY_EARNING: 'previouslyEarning',
} as const;
export type EarnStrategyGroupKind =
  (typeof EARN_STRATEGY_GROUP_KIND)[keyof typeof EARN_STRATEGY_GROUP_KIND];
