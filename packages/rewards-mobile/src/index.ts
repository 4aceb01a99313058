import './rewardsModule';

export * from './components';
export * from './depositMatch/getPlansRequiringNotification';
export * from './depositMatch/useDepositMatchStorage';
export * from './depositMatch/useGracePeriodSheetLogic';
export * from './hub/useIsRewardsHubHot';
export * from './hub/useRewardsHubPill';
export * from './incentives/lossProtection';
export * from './incentives/useIncentiveTradeGetDetailsData';
export * from './incentives/useUserIncentiveList';
export * from './navigation';
export * from './referrals/data';
export * from './referrals/feedback';
export * from './referrals/sharing';
export * from './rewardsHub';
export * from './store/rewardSlice';
export * from './utils/handleReferralsDeeplink';
export * from './utils/lookupFriendlyCode';
