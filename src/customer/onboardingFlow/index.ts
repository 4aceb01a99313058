export type { EngageFlowModule } from './modules';
export { dueModule, questionPlace, useDoneOnLeaving } from './progress';
export { useIsSpinToWinCountry } from './useIsSpinToWinCountry';
export { useOnboardingFlowIdentityVerified } from './useOnboardingFlowIdentityVerified';
