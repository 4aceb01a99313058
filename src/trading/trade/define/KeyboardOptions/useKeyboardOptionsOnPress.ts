/*
 * Turns a tapped option into an amount string and enters it in the form. Fractions are multiplied
 * by the maximum and trimmed to the input's decimals, while absolute sums are taken as they are.
 * The handler then reports failure if the amount can't be used.
 */
import { type ScheduledOrderType, util } from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import type { TradeType } from '../../router/params';

/** An amount of the asset that is spent, or a fraction of the most that can be. */
export interface TradeOptionValue {
  type: 'absolute' | 'fraction';
  /**
   * For a fraction, 1 stands for the whole maximum.
   */
  amount: number;
}

// The default of 20 digits would round a large balance with many decimals.
const Exact = Decimal.clone({ precision: 50 });

export function amountOfOption(
  { type, amount }: TradeOptionValue,
  maxAmount: string,
  decimals: number | undefined,
): string {
  // toFixed without an argument keeps all digits and avoids exponent notation.
  if (type === 'absolute') return new Decimal(amount).toFixed();
  const part = Exact.mul(maxAmount, amount).toFixed();
  return decimals === undefined ? part : util.trimDecimals(part, { decimals });
}

interface Options {
  inputDecimals?: number;
  isTradingEnabled: boolean;
  /** Empty while it is not known. */
  maxAmount: string;
  onFail?: () => void;
  onPress?: (index: number, label: string, value: TradeOptionValue) => void;
  orderType?: ScheduledOrderType;
  paymentMethodType?: string;
  setAmount: (amount: string) => void;
  setAmountAsset?: (side: 'spend') => void;
  tradeType: TradeType;
}

export function useKeyboardOptionsOnPress(options: Options) {
  const { maxAmount, onFail, setAmountAsset } = options;
  return (value: TradeOptionValue, label: string, index: number) => {
    // Must come before amountOfOption, where Decimal would throw on the empty maximum. Absolute
    // sums don't need it and go on.
    if (!maxAmount && value.type === 'fraction') return;
    options.onPress?.(index, label, value);
    const amount = amountOfOption(value, maxAmount, options.inputDecimals);
    options.setAmount(amount);

    if (value.type === 'absolute') {
      // Only a balance caps an absolute sum, and not for a custom order. With a maximum of 30, a
      // tap on 50 still enters 50 but then fails; a sum equal to the maximum passes.
      const isBound = options.paymentMethodType === 'balance' && options.orderType !== 'custom';
      if (isBound && maxAmount && new Decimal(maxAmount).lt(amount)) {
        setAmountAsset?.('spend');
        return onFail?.();
      }
    } else if (amount === '0') return onFail?.();

    if (options.isTradingEnabled) setAmountAsset?.('spend');
    else onFail?.();
  };
}
