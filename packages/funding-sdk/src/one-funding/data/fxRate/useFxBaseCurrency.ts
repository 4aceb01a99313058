/*
 * Reads the two stablecoin conversion flags and finds from them the FX base currency of an asset.
 * Undefined means that callers here convert nothing.
 */
import { useMemo } from 'react';
import { getFxBaseCurrency } from '../../../core/utils';
import { useFundingSDKFeatureFlagTyped } from '../experiments/useFundingExperiment';

export function useStablecoinFlags() {
  const brl = useFundingSDKFeatureFlagTyped('enableBrlStablecoinConversion', 'v-flags');
  const mxn = useFundingSDKFeatureFlagTyped('enableMxnStablecoinConversion', 'v-flags');
  // The same object is kept while neither flag changes, because other memos, such as that of the
  // method sources, depend on it.
  return useMemo(
    () => ({ enableBrlStablecoinConversion: brl, enableMxnStablecoinConversion: mxn }),
    [brl, mxn],
  );
}

export function useFxBaseCurrency(asset: string | undefined): string | undefined {
  const flags = useStablecoinFlags();
  return asset ? getFxBaseCurrency(asset, flags) : undefined;
}
