export * from './eligibility';
export * from './referrerPlan';
export * from './useReferrerData';
export * from './useRewardAmountFormatted';
