import { useQuery } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';
import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import {
  type FxRateParams,
  getFxRateParamsForMethod,
  isMoneyGramFxRateParams,
} from '../../../core/utils';
import { getFxRateOptions } from '../flowSpecificInfo/fetchers';
import { useFxBaseCurrency, useStablecoinFlags } from './useFxBaseCurrency';

/** The rate is renewed well before it expires, for as long as anything shows it. */
export function useFxRate(params: FxRateParams | undefined, enabled = true) {
  const { asset = '', method = '' } = params ?? {};
  const base = useFxBaseCurrency(asset);
  const direction = params && 'direction' in params ? params.direction : undefined;
  const request = isMoneyGramFxRateParams(params)
    ? params
    : {
        asset,
        method,
        ...(direction && { direction }),
        ...(base && { payload: { currency: asset, fx_currency: base } }),
      };
  return useQuery({
    ...getFxRateOptions(request),
    enabled: enabled && Boolean(asset && method),
  });
}

/** What one unit of the method's asset is worth in the currency that it is converted from or into. */
export function useFiatFxMethodSecondaryCurrencyAndRate({
  sdkMethod,
  enabled,
}: {
  sdkMethod: FundingSDKMethod | undefined;
  enabled?: boolean;
}) {
  const fxBaseCurrencyOptions = useStablecoinFlags();
  const params = sdkMethod && getFxRateParamsForMethod(sdkMethod, { fxBaseCurrencyOptions });
  const { data: rate, isLoading: isFxRateLoading, error } = useFxRate(params, enabled);
  const price = sdkMethod?.mode === FundingMode.Withdraw ? rate?.fx_ask : rate?.fx_bid;
  const { fx_base: secondaryCurrency, fx_quote_id: fxQuoteID } = rate ?? {};
  return useMemo(
    () => ({
      secondaryCurrency,
      assetRateInSecondaryCurrency: price ? new Decimal(1).div(price).toNumber() : undefined,
      fxQuoteID,
      isFxRateLoading,
      fxRateError: error ?? undefined,
    }),
    [secondaryCurrency, price, fxQuoteID, isFxRateLoading, error],
  );
}
