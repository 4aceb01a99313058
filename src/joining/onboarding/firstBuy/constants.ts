export const ONBOARDING_ENGAGE_FLOW_PROMOTED_ASSETS = ['BTC', 'ETH', 'XRP', 'SOL'] as const;

export const ONBOARDING_ENGAGE_FLOW_BUYER_STATISTIC: Record<string, number> = {
  BTC: 18853,
  ETH: 9226,
  SOL: 7480,
  XRP: 13108,
};

/** What a first buy starts with, in the currency that pays for it. */
export const FIRST_BUY = { amount: '100', amountAsset: 'spend' } as const;
