import { useQuery } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';
import { useMemo } from 'react';
import { METHOD_NAMES } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import {
  type FxRateParams,
  getFxPrice,
  getFxRateParamsForMethod,
  isFxSDKMethod,
  isMoneyGramFxRateParams,
} from '../../../core/utils';
import { getFxRateOptions } from './getFxRateOptions';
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
  // Where MoneyGram hands out no cash, nobody has a rate for it.
  const isServed = method !== METHOD_NAMES.MONEYGRAM || isMoneyGramFxRateParams(params);
  return useQuery({
    ...getFxRateOptions(request),
    enabled: enabled && isServed && Boolean(asset && method),
  });
}

function useFxRateParams(sdkMethod: FundingSDKMethod | undefined) {
  const fxBaseCurrencyOptions = useStablecoinFlags();
  return sdkMethod && getFxRateParamsForMethod(sdkMethod, { fxBaseCurrencyOptions });
}

/** Idle for a method that doesn't convert. */
export const useFxRateOfMethod = (sdkMethod: FundingSDKMethod | undefined) =>
  useFxRate(useFxRateParams(sdkMethod), isFxSDKMethod(sdkMethod));

/** Once a rate was refused, the next try waits for another: the former one stays at hand meanwhile. */
export const useIsRateRenewing = (sdkMethod: FundingSDKMethod | undefined, wasRefused: boolean) =>
  useFxRateOfMethod(sdkMethod).isFetching && wasRefused;

/** What one unit of the method's asset is worth in the currency that it is converted from or into. */
export function useFiatFxMethodSecondaryCurrencyAndRate({
  sdkMethod,
  enabled,
}: {
  sdkMethod: FundingSDKMethod | undefined;
  enabled?: boolean;
}) {
  const result = useFxRate(useFxRateParams(sdkMethod), enabled);
  const { data: rate, isLoading: isFxRateLoading, error } = result;
  const price = getFxPrice(sdkMethod?.mode, rate);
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
