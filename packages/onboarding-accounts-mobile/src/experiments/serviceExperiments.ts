import {
  type ExperimentName,
  onExperimentStarted,
  useExperimentVariant,
  useGate,
} from '@frontend/statsig';
import { useEffect } from 'react';

export const useStatSigExperiment = (
  name: ExperimentName,
  options?: { enabled?: boolean; autoStartExperiment?: boolean },
) => useExperimentVariant(name, { autoStartExperiment: true, ...options, onExperimentStarted });

export function useSocialSignUpPrimingExperiment() {
  const { variant = 'CONTROL', isLoading } = useStatSigExperiment('sso_kyc_priming_v1');
  return { variant, isLoading };
}

/** The service loads anew for each customer, and the screens must not flicker meanwhile. */
let lastPhase1Variant: string | undefined;

const rememberPhase1Variant = (variant: string) => {
  lastPhase1Variant = variant;
};

export function usePhase1RedesignExperiment() {
  const { variant: current, isLoading } = useStatSigExperiment('pro_mobile_phase1_redesign');
  useEffect(() => {
    if (!isLoading && current) rememberPhase1Variant(current);
  }, [isLoading, current]);
  const variant = (isLoading ? lastPhase1Variant : current) || 'CONTROL';
  return { variant, isEnabled: variant === 'A', isLoading };
}

export const useIsAutoEarnEnabled = (): boolean => useGate('enable_auto_earn_consent').value;
