export * from './deposits';
export * from './plan';
export * from './status';
export * from './tiers';
export * from './useDepositMatchPlanNameMapping';
export * from './useGetDepositMatchGracePeriods';
