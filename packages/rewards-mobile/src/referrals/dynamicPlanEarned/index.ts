export * from './buttons';
export * from './ReferralsDynamicPlanEarnedPanel';
export * from './RewardAnimatedText';
export * from './useReferralsDynamicPlanEarnedPanel';
export * from './useReferralsPayoutsToSpin';
