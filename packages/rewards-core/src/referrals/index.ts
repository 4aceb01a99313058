export * from './changeType';
export * from './planConditions';
export * from './planModel';
export * from './referralTransactions';
export * from './revShare';
export * from './revShareTerms';
export {
  getReferrerRewardProgress,
  mapReferralReward,
  paysAmount,
  summarizePlansReward,
} from './rewards';
export * from './useReferralIncentivesCodes';
export * from './useReferralsPreferences';
export * from './useReferrerRewardsToSpin';
export * from './useRewardAmountFormatted';
