import {
  type KycFlow,
  type KycFlowsOptions,
  useKycFlows as useFlowsQuery,
} from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';

const NO_FLOWS: KycFlow[] = [];

/** Empty until loaded, and for a visitor who is not signed in. */
export function useKycFlows({ enabled = true, ...options }: KycFlowsOptions = {}) {
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { kycFlows, isLoading, error, refresh } = useFlowsQuery({
    ...options,
    enabled: enabled && isSignedIn,
  });
  return {
    kycFlows: kycFlows ?? NO_FLOWS,
    isLoading,
    kycFlowsError: error,
    refetchKycFlows: refresh,
  };
}

/** The same, in the shape that the flows package asks of a source. */
export function useKycFlowsSource(options?: KycFlowsOptions) {
  const { kycFlows, isLoading, kycFlowsError, refetchKycFlows } = useKycFlows(options);
  return { kycFlows, isLoading, error: kycFlowsError, refresh: refetchKycFlows };
}

export const useKycFlow = (
  predicate: (flow: KycFlow) => boolean,
  { includeAllFlows = false } = {},
) => useKycFlows({ includeAllFlows }).kycFlows.find(predicate);
