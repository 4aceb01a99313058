import { useFeatureOnboarding } from '@frontend/kyc-flows';
import { useCallback } from 'react';
import { type NavigateToOptions, useSchemaDrivenKycFlows } from './navigation/openFlow';
import { useKycFlowsSource } from './useKycFlows';

const doNothing = () => {};

/** Without a feature, it follows the verification of the account itself. */
export function useOnboarding({ feature }: { feature?: string } = {}) {
  'use no memo'; // The compiler refuses a hook that is handed on as a value.
  const { isLoading, isComplete, isPending, hasError, nextRequiredFlow, refresh } =
    useFeatureOnboarding({ feature, useKycFlows: useKycFlowsSource });
  const { navigateTo } = useSchemaDrivenKycFlows();
  const startOnboarding = useCallback(
    (options: NavigateToOptions = {}) => {
      if (!isComplete) navigateTo({ flow: nextRequiredFlow, ...options });
    },
    [isComplete, navigateTo, nextRequiredFlow],
  );
  return {
    isLoading,
    isComplete,
    isPending,
    hasError,
    nextRequiredFlow,
    startOnboarding,
    refresh: refresh ?? doNothing,
  };
}
