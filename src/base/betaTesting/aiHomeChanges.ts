/*
 * Turns the landing experiment into a yes or no, lets a beta tester's stored choice override it,
 * and passes the loading state on to callers.
 */
import { useExperiment } from '@frontend/statsig';
import { useBetaTestingUserOverride } from './useBetaTestingUserOverride';

declare global {
  interface DeclaredExperiments {
    consumer_mobile_landing_v1: 'experiment';
  }
}

export function useAiHomeChangesExperiment() {
  const { variant, isLoading } = useExperiment('consumer_mobile_landing_v1');
  return { isAiHomeChangesExperimentEnabled: variant === 'A', isLoading };
}

/** A beta tester's own choice wins over the experiment. */
export function useIsConsumerMobileLandingEnabled() {
  const { isAiHomeChangesExperimentEnabled: value, isLoading } = useAiHomeChangesExperiment();
  // `!isLoading` keeps a provisional value from being held as the feature's value for the rest of
  // the run.
  const { isEnabled } = useBetaTestingUserOverride('aiHomeChanges', value, !isLoading);
  return { isConsumerMobileLandingEnabled: isEnabled, isLoading };
}
