export { DepositMatchExperiment } from './depositMatch/experiment/DepositMatchExperiment';
export { useFebDepositMatchIncentive } from './depositMatch/experiment/useFebDepositMatchIncentive';
export { useVerificationSuccessDepositMatchExperiment } from './depositMatch/experiment/useVerificationSuccessDepositMatchExperiment';
export { RouteTabs } from './RouteTabs';
export { handleReferralCodeDeeplink } from './rewardsSlice';
