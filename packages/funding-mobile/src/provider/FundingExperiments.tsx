import {
  clearStartedExperimentsCache,
  isOpenStateValue,
  selectPlaidBanksInfo,
  useExperimentVariantWithTracking,
  useFundingSDKContext,
  usePlaidUSBanksFullInfo,
  v1Helpers,
} from '@frontend/funding-sdk';
import { useCallback, useEffect, useSyncExternalStore } from 'react';
import { useFundingMethodByFlowKey } from '../hooks/useFundingMethodByFlowKey';

declare global {
  interface DeclaredExperiments {
    aa_test: 'experiment';
    plaid_us_account_balances_prefetch: 'experiment';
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

/** A bank is slow to tell its balances: they are asked for before the customer gets that far. */
function usePrefetchPlaidUSAccountBalancesExperiment(): void {
  const { variant } = useExperimentVariantWithTracking('plaid_us_account_balances_prefetch');
  const enabled = variant === 'varianta';
  const { data: method } = useFundingMethodByFlowKey('PlaidUSDeposit', { enabled });
  const asset = method && v1Helpers.getMethodAsset(method);
  usePlaidUSBanksFullInfo(asset, selectPlaidBanksInfo(method), enabled);
}

function FundingExperimentsContent() {
  usePrefetchPlaidUSAccountBalancesExperiment();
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
