export * from './cms';
export * from './incentives/useUserIncentiveListCore';
export * from './operations';
export * from './referrals';
