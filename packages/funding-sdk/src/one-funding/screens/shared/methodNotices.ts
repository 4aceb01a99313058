/*
 * Two effects that screens run beside their content. One reports fiat methods that have no
 * processing time, the other leaves the screen by itself when the selected Plaid account bears a
 * mismatching name.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';
import type { FundingSDKMethod } from '../../../core/types';
import { useExperimentVariantWithTracking } from '../../../core/utils';
import { useOneFundingSend } from './screenActions';

const NAME_MISMATCH_DELAY_MS = 300;

/**
 * Kept at module level, so it outlasts every mount. The key is the name alone, whatever the asset
 * or mode.
 */
const reportedMethods = new Set<string>();

/** Once for each method while the app runs. */
export function useTrackMissingProcessingTime(sdkMethods: readonly FundingSDKMethod[] | undefined) {
  useEffect(() => {
    for (const { name, asset, mode, models, texts } of sdkMethods ?? []) {
      if (!name || !models.assetInfo.isFiat || texts.processingTime) continue;
      if (reportedMethods.has(name)) continue;
      // Marked before the event goes out, so a new `sdkMethods` array that reruns the effect
      // doesn't report the method again.
      reportedMethods.add(name);
      const transaction = mode === 'deposit' ? 'DEPOSIT' : 'WITHDRAWAL';
      void trackingPlan.fundingProcessingTimeNotFound({
        methodName: name,
        funding: { method: name, asset, transaction, type: 'FIAT' },
      });
    }
  }, [sdkMethods]);
}

export function usePlaidUSNameMismatchNavigation({
  isPlaidUSDeposit,
  selectedAccountNameMismatch,
  isFocused,
}: Record<'isPlaidUSDeposit' | 'selectedAccountNameMismatch' | 'isFocused', boolean>) {
  const send = useOneFundingSend();
  useExperimentVariantWithTracking('plaid_us_bad_name_account_linking_v1', {
    autoStartExperiment: isPlaidUSDeposit,
  });
  const isDue = isFocused && isPlaidUSDeposit && selectedAccountNameMismatch;
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => send({ type: 'AUTO_NAME_MISMATCH' }), NAME_MISMATCH_DELAY_MS);
    // If focus, deposit type or mismatch changes within the 300 ms, the pending event is cancelled
    // and the wait starts anew once all three hold again.
    return () => clearTimeout(timer);
  }, [isDue, send]);
}
