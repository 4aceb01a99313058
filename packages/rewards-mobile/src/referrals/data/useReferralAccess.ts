import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSelector } from 'react-redux';

/** Whether either side of the programme may be read. */
export function useReferralAccess(blockQuery: boolean): boolean {
  const isFlowEnabled = useBooleanFlag('isReferralFlowEnabled');
  return useSelector(isAuthenticatedSelector) && isFlowEnabled && !blockQuery;
}

/** The query cache would run even a disabled query on demand, and so ask for nobody. */
export const refetchWhile =
  (isEnabled: boolean, refetch: () => Promise<unknown>) => async (): Promise<void> => {
    if (isEnabled) await refetch();
  };
