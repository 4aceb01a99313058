export * from './DepositMatchIncentiveDetails';
export { DepositMatchIncentiveDetailsTerms } from './Footer';
export * from './panels';
export type { GradientTextComponent } from './pieces';
export * from './useDepositMatchAutoEarn';
export * from './useDepositMatchEnrollment';
