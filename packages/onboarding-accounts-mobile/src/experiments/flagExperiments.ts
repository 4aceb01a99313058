import {
  NOT_IN_EXPERIMENT,
  useExperiment,
  useGetStartExperiment,
  useIsLdSynchronized,
} from '@frontend/monorepo-feature-flags-legacy';
import { useEffect, useState } from 'react';

const READY_TIMEOUT_MS = 3000;

export const useActivationScreenExperimentEnabled = () =>
  useExperiment('activationScreenExperiment') === 'variantA';

export const useOnboardingSpinToWinExperiment = () =>
  useExperiment('onboardingSpinToWinExperiment');

export const useOnboardingSpinToWinExperimentEnabled = () =>
  ['A', 'B'].includes(useOnboardingSpinToWinExperiment());

/** A service that was never asked for anybody's flags is off; one that is slow may yet answer. */
export function useLaunchDarklyReadyWithTimeout(): 'pending' | 'ready' | 'disabled' | 'failed' {
  const synchronization = useIsLdSynchronized();
  const [hasGivenUp, setHasGivenUp] = useState(false);
  useEffect(() => {
    if (synchronization === 'success') return;
    const timer = setTimeout(() => setHasGivenUp(true), READY_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [synchronization]);

  if (synchronization === 'success') return 'ready';
  if (synchronization !== 'error' && !hasGivenUp) return 'pending';
  return synchronization === 'idle' ? 'disabled' : 'failed';
}

/** Keeps the first variant that is known, so that the screen doesn't change under its reader. */
function useFixedExperiment(
  key: 'welcomeScreenExperiment' | 'welcomeScreenNonSpinToWinExperiment',
): string | undefined {
  const status = useLaunchDarklyReadyWithTimeout();
  const { value, startExperimentTracking } = useGetStartExperiment(key);
  const [fixed, setFixed] = useState<string>();
  useEffect(() => {
    if (fixed !== undefined) return;
    if (status === 'ready') startExperimentTracking();
    if (status === 'ready' && value) setFixed(value);
    else if (status === 'disabled') setFixed(NOT_IN_EXPERIMENT);
  }, [fixed, status, value, startExperimentTracking]);

  if (status === 'pending') return undefined;
  return fixed ?? (status === 'ready' ? value : NOT_IN_EXPERIMENT);
}

export const useWelcomeScreenExperiment = () => useFixedExperiment('welcomeScreenExperiment');

export const useWelcomeScreenNonSpinToWinExperiment = () =>
  useFixedExperiment('welcomeScreenNonSpinToWinExperiment');

export function useProWelcomeScreenExperiment(): string | undefined {
  const status = useLaunchDarklyReadyWithTimeout();
  const { value, startExperimentTracking } = useGetStartExperiment(
    'proSingleWelcomeScreenExperiment',
  );
  const isInExperiment = status === 'ready' && value !== NOT_IN_EXPERIMENT;
  useEffect(() => {
    if (isInExperiment) startExperimentTracking();
  }, [isInExperiment, startExperimentTracking]);

  if (status === 'pending') return undefined;
  return isInExperiment ? value : NOT_IN_EXPERIMENT;
}
