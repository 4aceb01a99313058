import {
  clearStartedExperimentsCache,
  isOpenStateValue,
  useExperimentVariantWithTracking,
  useFundingSDKContext,
} from '@frontend/funding-sdk';
import { useCallback, useEffect, useSyncExternalStore } from 'react';

declare global {
  interface DeclaredExperiments {
    aa_test: 'experiment';
    funding_aa_test_instant: 'experiment';
  }
}

/** Both arms of either are alike: they test the measuring, not the product. */
export function useFundingExperiments({
  source,
  enabled = true,
}: {
  source: 'one-funding' | 'instant';
  enabled?: boolean;
}): void {
  useExperimentVariantWithTracking('aa_test', {
    autoStartExperiment: enabled && source === 'one-funding',
  });
  useExperimentVariantWithTracking('funding_aa_test_instant', {
    autoStartExperiment: enabled && source === 'instant',
  });
}

function FundingExperimentsContent() {
  useFundingExperiments({ source: 'one-funding' });
  return null;
}

export function FundingExperiments() {
  const { isAuthenticated, oneFunding } = useFundingSDKContext();
  const machine = oneFunding.machineActorRef;
  const isOpen = useSyncExternalStore(
    useCallback((listener) => machine.subscribe(listener).unsubscribe, [machine]),
    () => isOpenStateValue(machine.getSnapshot().value),
  );
  useEffect(() => {
    if (!isAuthenticated) clearStartedExperimentsCache();
  }, [isAuthenticated]);
  return isAuthenticated && isOpen ? <FundingExperimentsContent /> : null;
}
