/**
 * Lists the coins promoted for a first buy and the buyer count shown with each.
 */
export const ONBOARDING_ENGAGE_FLOW_PROMOTED_ASSETS = ['BTC', 'ETH', 'XRP', 'SOL'] as const;

export const ONBOARDING_ENGAGE_FLOW_BUYER_STATISTIC: Record<string, number> = {
  BTC: 18853,
  ETH: 9226,
  SOL: 7480,
  XRP: 13108,
};
