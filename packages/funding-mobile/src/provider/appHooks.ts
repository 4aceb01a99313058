import { useRequiredContext } from '@frontend/hooks';
import type { KycFlow } from '@frontend/kyc-flows';
import { createContext } from 'react';

export interface FundingMobileAppHooks {
  useCanGetHigherLimits: (options?: { enabled?: boolean }) => {
    canApplyForHigherLimits: boolean;
    flow?: KycFlow;
  };
}

export const FundingMobileAppHooksContext = createContext<FundingMobileAppHooks | null>(null);

export const useFundingMobileAppHooks = () =>
  useRequiredContext(
    FundingMobileAppHooksContext,
    'useFundingMobileAppHooks must be used within FundingProvider (pass app-injected hooks).',
  );

export function useFundingMobileCanGetHigherLimits(options?: { enabled?: boolean }) {
  const { useCanGetHigherLimits } = useFundingMobileAppHooks();
  return useCanGetHigherLimits(options);
}
