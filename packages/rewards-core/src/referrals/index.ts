export * from './eligibility';
export * from './referrerPlan';
export * from './useReferralsCMS';
export * from './useReferrerData';
export * from './useRewardAmountFormatted';
