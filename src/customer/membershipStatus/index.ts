export * from './membershipStatus';
export * from './useOpenSubscriptionPlan';
