/*
 * Reads the last successful deposit from two sources. The stored amount is written into the field
 * for one experiment variant, after checks of mode, asset and value, by an effect that waits for
 * the limits. The status query instead returns its amount with a loading flag and leaves the use
 * of it to the caller.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FundingMode, LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import {
  isPositiveFiniteNumber,
  parseNumber,
  stringifyNumber,
  useExperimentVariantWithTracking,
} from '../../../core/utils';
import { useListDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKLocalStorage } from '../../context';

interface PrefilledField {
  getAmount: () => string;
  setAmount: (amount: string) => void;
  isDirty: boolean;
  limitsReady: boolean;
  maxAmount?: number;
  minAmount?: number;
}

/** Acts once, on an untouched field, and only with an amount that could be deposited as it is. */
function usePrefillLastSuccessfulDepositAmount({
  enabled,
  lastSuccessfulAmount: amount,
  limitsReady,
  ...field
}: PrefilledField & { enabled: boolean; lastSuccessfulAmount?: number }) {
  // A ref, since noting the attempt needs no render. It is set before the checks in prefill, so an
  // amount refused once isn't tried again when the limits change later.
  const hasActed = useRef(false);
  // An effect event sees the field's latest values without listing them as dependencies, so typing
  // doesn't run the effect again.
  const prefill = useEffectEvent((last: number) => {
    // A missing maximum falls back to the amount itself, which then passes the upper check.
    const { minAmount = 0, maxAmount = last } = field;
    if (field.isDirty || field.getAmount() || last < minAmount || last > maxAmount) return;
    field.setAmount(stringifyNumber(last));
  });
  useEffect(() => {
    if (!enabled || !limitsReady || amount === undefined || hasActed.current) return;
    hasActed.current = true;
    prefill(amount);
  }, [enabled, limitsReady, amount]);
}

export function useLastSuccessfulDepositPrefill({
  sdkMethod,
  ...field
}: PrefilledField & { sdkMethod: FundingSDKMethod | undefined }): void {
  const { variant } = useExperimentVariantWithTracking('prefill_last_deposit_amount_v1', {
    autoStartExperiment: true,
  });
  const [stored] = useFundingSDKLocalStorage(LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY);
  // Earlier releases kept a number alone, which is of no asset.
  const last = stored?.asset === sdkMethod?.asset ? parseNumber(stored?.amount) : undefined;
  // A value that is not positive and finite is passed on as undefined. The effect then returns
  // early without using up its one attempt.
  usePrefillLastSuccessfulDepositAmount({
    ...field,
    enabled: sdkMethod?.mode === FundingMode.Deposit && variant === 'A',
    lastSuccessfulAmount: isPositiveFiniteNumber(last) ? last : undefined,
  });
}

/**
 * Asks for a single successful currency deposit and takes the amount of the first entry. The query
 * stays disabled until an asset is given.
 */
export function useLastSuccessfulDeposit(asset: string | undefined) {
  const { data, isLoading } = useListDepositStatus({
    params: {
      query: { asset, asset_class: 'currency', status: 'Success', limit: 1 },
      options: requestOptions,
    },
    options: { enabled: asset !== undefined },
  });
  return { lastDepositAmount: parseNumber(data?.[0]?.amount), isLoading };
}
