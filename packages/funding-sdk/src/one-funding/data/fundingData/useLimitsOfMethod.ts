/*
 * Gives the limits of a method together with one query state for them. They pass through unchanged
 * unless the method is a withdrawal of an asset that has an FX base currency; then the price from
 * the method's rate converts them.
 */
import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { convertLimits, getFxPrice } from '../../../core/utils';
import { useFxBaseCurrency } from '../fxRate/useFxBaseCurrency';
import { useFxRateOfMethod } from '../fxRate/useFxRate';
import { useFundingLimits } from './useFundingLimits';

/** In the method's asset, also where the balance is in another: then they wait for the rate. */
export function useLimitsOfMethod(sdkMethod: FundingSDKMethod | undefined) {
  const { mode, asset, assetClass } = sdkMethod ?? {};
  const limits = useFundingLimits(mode, { asset, asset_class: assetClass });
  const rate = useFxRateOfMethod(sdkMethod);
  const isConverted = useFxBaseCurrency(asset) !== undefined && mode === FundingMode.Withdraw;

  const price = getFxPrice(mode, rate.data);
  const ofBalance = limits.data;
  const data = useMemo(() => {
    if (!isConverted) return ofBalance;
    // Until there is a price the data stays undefined, since unconverted amounts would be read as
    // amounts of the wrong currency.
    return ofBalance && price ? convertLimits(ofBalance, price) : undefined;
  }, [isConverted, ofBalance, price]);
  const { isLoading, isSuccess, isError, error } = limits;
  if (!isConverted) return { data, isLoading, isSuccess, isError, error };
  // Limits that arrive before the rate aren't a success yet. A rate error counts only without
  // data: when a renewal fails, the former rate still gives usable limits.
  return {
    data,
    isLoading: isLoading || rate.isLoading,
    isSuccess: isSuccess && data !== undefined,
    isError: isError || (rate.isError && !data),
    error: error ?? (data ? null : rate.error),
  };
}
