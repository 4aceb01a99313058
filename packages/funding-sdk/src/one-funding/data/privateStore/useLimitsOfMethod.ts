import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingLimitsRecord, FundingSDKMethod } from '../../../core/types';
import { convertLimits, getFxPrice } from '../../../core/utils';
import { useAssetSources } from '../assetLists/AssetSources';
import { useFundingLimits } from '../fundingData/useFundingLimits';
import { useFxBaseCurrency } from '../fxRate/useFxBaseCurrency';
import { useFxRateOfMethod } from '../fxRate/useFxRate';

/** A withdrawal is bounded by the balance at least, also where the limits don't tell how much that is. */
function useBoundByBalance(limits: FundingLimitsRecord | undefined, asset: string | undefined) {
  const { holdings } = useAssetSources().data;
  const held =
    holdings && (holdings[asset ?? '']?.avail_trade ?? holdings[asset ?? '']?.cash_balance);
  return useMemo(() => {
    if (!limits || limits.limit || !holdings) return limits;
    const balance = held ?? '0';
    return { ...limits, limit: { limit: balance, balance } };
  }, [limits, holdings, held]);
}

/** In the method's asset, also where the balance is in another: then they wait for the rate. */
export function useLimitsOfMethod(sdkMethod: FundingSDKMethod | undefined) {
  const { mode, asset, assetClass } = sdkMethod ?? {};
  const limits = useFundingLimits(mode, { asset, asset_class: assetClass });
  const rate = useFxRateOfMethod(sdkMethod);
  const heldIn = useFxBaseCurrency(asset);
  const isWithdrawal = mode === FundingMode.Withdraw;
  const isConverted = heldIn !== undefined && isWithdrawal;

  const price = getFxPrice(mode, rate.data);
  const withBalance = useBoundByBalance(limits.data, heldIn ?? asset);
  const ofBalance = isWithdrawal ? withBalance : limits.data;
  const data = useMemo(() => {
    if (!isConverted) return ofBalance;
    return ofBalance && price ? convertLimits(ofBalance, price) : undefined;
  }, [isConverted, ofBalance, price]);
  const { isLoading, isSuccess, isError, error } = limits;
  /** In the currency that the money leaves in. */
  const leaving = ofBalance?.limit;
  if (!isConverted) return { data, leaving, isLoading, isSuccess, isError, error };
  return {
    data,
    leaving,
    isLoading: isLoading || rate.isLoading,
    isSuccess: isSuccess && data !== undefined,
    isError: isError || (rate.isError && !data),
    error: error ?? (data ? null : rate.error),
  };
}
