import {
  isOpenStateValue,
  useExperimentVariantWithTracking,
  useFundingSDKContext,
} from '@frontend/funding-sdk';
import { clearTrackedExperimentsCache } from '@frontend/statsig';
import { useCallback, useEffect, useSyncExternalStore } from 'react';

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
    if (!isAuthenticated) clearTrackedExperimentsCache();
  }, [isAuthenticated]);
  return isAuthenticated && isOpen ? <FundingExperimentsContent /> : null;
}
