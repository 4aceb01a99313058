import './rewardsModule';

export * from './incentives/useUserIncentiveList';
export * from './utils/handleReferralsDeeplink';
export * from './utils/lookupFriendlyCode';
