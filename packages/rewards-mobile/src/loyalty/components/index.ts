export { LoyaltyNavigationHeader } from '../dashboard/LoyaltyNavigationHeader';
export * from './CompetitionProgressArc';
export * from './LoyaltyBoostCardLoading';
export * from './LoyaltyError';
export * from './LoyaltyFaqContent';
export * from './LoyaltyGradientText';
export * from './LoyaltyInfoCard';
