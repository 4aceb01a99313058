/*
 * Allows beta testing when the gate is on and the config has at least one visible feature.
 */
import { useGate } from '@frontend/statsig';
import { BETA_TESTING_CONFIG } from '../betaTestingStore';

declare global {
  interface DeclaredExperiments {
    enable_beta_testing: 'gate';
  }
}

/**
 * Worked out once when the module loads, as the config is constant.
 */
const hasVisibleFeature = Object.values(BETA_TESTING_CONFIG).some(
  ({ isVisibleInBetaTesting }) => isVisibleInBetaTesting,
);

export function useBetaTestingEnabled(): boolean {
  const { value } = useGate('enable_beta_testing');
  return hasVisibleFeature && value;
}
