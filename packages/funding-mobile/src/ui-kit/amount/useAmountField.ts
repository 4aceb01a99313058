import { type AmountInput, useAmountInput } from '@frontend/amount-input';
import type { AmountJumboInputProps } from '@frontend/funding-sdk';
import { useLayoutEffect } from 'react';

const FALLBACK_DECIMALS = 2;

/** A form's field as the keypad edits it. A key that comes before the next render is not lost. */
export function useAmountField({ value, assetInfo, onChange }: AmountJumboInputProps) {
  const typed = useAmountInput(value);
  useLayoutEffect(() => typed.set(value), [typed, value]);
  const input: AmountInput = {
    ...typed,
    set(amount) {
      typed.set(amount);
      onChange?.(amount);
    },
  };
  return { input, maxDecimals: assetInfo?.fundingDecimals ?? FALLBACK_DECIMALS };
}
