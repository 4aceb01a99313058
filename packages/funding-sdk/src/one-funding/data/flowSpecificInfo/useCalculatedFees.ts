/*
 * Works out the fees for the amount being entered, and reshapes a withdrawal's limits for display.
 * All inputs of the fees are closed over by one memoized `compute`, and `useAsyncValue` runs it
 * again whenever one of them is another reference. Callers therefore have to pass stable functions
 * and records. The last fees stay in view while newer ones load, except when the method itself has
 * changed.
 */
import { useCallback, useMemo, useState } from 'react';
import type {
  FundingMaxMinLimits,
  FundingSDKMethod,
  FundingSDKPublicState,
  TranslateFn,
  WithdrawalSpecificInfo,
} from '../../../core/types';
import { calculateFundingFees, type FundingFeesInputs } from '../../../core/utils';
import { useAsyncValue } from './useAsyncValue';

/** True in the render that brings another method; a new record of the same method is no change. */
export function useIsMethodChanged(sdkMethod: FundingSDKMethod | undefined): boolean {
  // A refetched record with the same three values gives the same string. Without a method it is
  // undefined, so going from none to one counts as a change too.
  const identity = sdkMethod && [sdkMethod.mode, sdkMethod.asset, sdkMethod.name].join(' ');
  const [last, setLast] = useState(identity);
  // Set while rendering, so React renders again at once and that second pass already returns
  // false.
  if (identity !== last) setLast(identity);
  return identity !== last;
}

interface FeeSources {
  sdkMethod: FundingSDKMethod | undefined;
  calculatedLimits: FundingMaxMinLimits | undefined;
  userInputs: FundingSDKPublicState;
  fetchWithdrawalFees: FundingFeesInputs['fetchWithdrawalFees'];
  fetchDepositFees?: FundingFeesInputs['fetchDepositFees'];
  translateFn: TranslateFn;
}

/** While it is loading, `data` is still that of the amount before: see its `inputAmount`. */
export function useCalculatedFees({
  sdkMethod,
  calculatedLimits,
  userInputs,
  fetchWithdrawalFees,
  fetchDepositFees,
  translateFn,
}: FeeSources) {
  // Taken apart so that `compute` depends on the two amounts and not on the record around them.
  const { maxAmount, minAmount } = calculatedLimits ?? {};
  const { mode, asset, method, inputAmount, flowSpecific } = userInputs;
  const compute = useCallback(async () => {
    if (!sdkMethod) return undefined;
    const { models } = sdkMethod;
    return calculateFundingFees({
      userInputs: { mode, asset, method, inputAmount, flowSpecific },
      inputAmountType: sdkMethod.inputAmountType,
      mode: sdkMethod.mode,
      asset: sdkMethod.asset,
      assetClass: sdkMethod.assetClass,
      flowKey: sdkMethod.flowKey,
      methodModel: models.method,
      isFiat: models.assetInfo.isFiat,
      fundingDecimals: models.assetInfo.fundingDecimals,
      staticOnly: false,
      maxAmount,
      minAmount,
      fetchWithdrawalFees,
      fetchDepositFees,
      sendFeeToken: true,
      translateFn,
    });
  }, [
    sdkMethod,
    mode,
    asset,
    method,
    inputAmount,
    flowSpecific,
    maxAmount,
    minAmount,
    fetchWithdrawalFees,
    fetchDepositFees,
    translateFn,
  ]);
  // A single pass with `false` is enough: `sdkMethod` is a dependency of `compute`, so
  // `useAsyncValue` sees a new function in that very pass and drops the former method's fees.
  return useAsyncValue(compute, sdkMethod !== undefined, !useIsMethodChanged(sdkMethod));
}

export function useWithdrawalSpecificInfo(
  calculatedLimits: FundingMaxMinLimits | undefined,
): WithdrawalSpecificInfo {
  const { maxAmount, maxAmountCapReason, maxAmountWithoutLimits } = calculatedLimits ?? {};
  return useMemo(
    () => ({
      availableToWithdraw: maxAmountWithoutLimits,
      availableNow: maxAmount,
      diffReason: maxAmountCapReason,
    }),
    [maxAmount, maxAmountCapReason, maxAmountWithoutLimits],
  );
}
