/*
 * Decides whether a trade may lead to an up-sell and which one the experiment assigns. A trade
 * must first pass the eligibility check; only then is experiment tracking started and the variant
 * returned.
 */
import { useGetStartExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { useCallback, useRef } from 'react';

export type UpSellVariant = 'recurring' | 'referrals';

export interface UpSellEligibilityInput {
  transferType: string;
  isEditing: boolean;
  isFirstOrder: boolean;
  isInstantOrder: boolean;
  spendAsset?: string;
  receiveAsset?: string;
  receiveAssetClass?: string;
  receiveAssetSubClass?: string;
}

/**
 * A value that isn't listed here gives no variant, which counts as not enabled.
 */
const VARIANTS = new Map<string, UpSellVariant>([
  ['A', 'recurring'],
  ['B', 'referrals'],
]);

/** A customer's first instant buy of a coin. */
export const isEligibleForUpSell = (trade: UpSellEligibilityInput): boolean =>
  trade.transferType === 'buy' &&
  !trade.isEditing &&
  trade.isFirstOrder &&
  trade.isInstantOrder &&
  !(trade.spendAsset === 'USD' && trade.receiveAsset === 'USDG') &&
  trade.receiveAssetClass === 'currency' &&
  trade.receiveAssetSubClass === 'crypto';

export function useProductsUpSellExperiment() {
  const { value, startExperimentTracking } = useGetStartExperiment('productUpSellExperiment');
  const variant = VARIANTS.get(value);
  return { variant, enabled: variant !== undefined, startExperimentTracking };
}

export function useProductsUpSellEnabledCallback() {
  const { variant, startExperimentTracking } = useProductsUpSellExperiment();
  // A ref remembers the start without causing a render, so tracking is started at most once for
  // each mounted component.
  const hasStarted = useRef(false);
  return useCallback(
    (trade: UpSellEligibilityInput): UpSellVariant | undefined => {
      // This check must come before tracking, or customers who could never see the offer would be
      // counted in the experiment.
      if (!isEligibleForUpSell(trade)) return undefined;
      if (!hasStarted.current) startExperimentTracking();
      hasStarted.current = true;
      return variant;
    },
    [variant, startExperimentTracking],
  );
}

/**
 * The callback is called while rendering, so the first render with an eligible trade already
 * starts the tracking.
 */
export const useProductsUpSellEnabled = (trade: UpSellEligibilityInput) =>
  useProductsUpSellEnabledCallback()(trade);
