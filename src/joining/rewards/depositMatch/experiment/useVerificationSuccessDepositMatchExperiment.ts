/*
 * Reads the experiment's variant without starting it, so a caller can decide whether to show the
 * offer before the customer is tracked.
 */
import { useExperiment } from '@frontend/statsig';

/**
 * Merges the experiment's name into a global interface, so the type checker knows it.
 */
declare global {
  interface DeclaredExperiments {
    verification_success_deposit_match_cta_v1: 'experiment';
  }
}

/** Whoever shows the offer says so with `startExperimentTracking`. */
export function useVerificationSuccessDepositMatchExperiment() {
  const { startExperimentTracking, variant } = useExperiment(
    'verification_success_deposit_match_cta_v1',
    { autoStartExperiment: false },
  );
  // Only variant A turns the offer on; another value, or none, leaves it off.
  return { startExperimentTracking, variant, isEnabled: variant === 'A' };
}
