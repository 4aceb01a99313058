import Decimal from 'decimal.js';
import type { FundingMaxMinLimits } from '../../../core/types';
import { getBig } from '../../../core/utils';

export interface AmountFormValues {
  /** As typed. */
  amount: string;
  isUsingDisplayCurrency: boolean;
  /** What was typed in the other currency, while `amount` only tells its worth. */
  worthOf?: string;
}

export const roundAmount = (
  amount: Decimal,
  decimals: number,
  rounding: Decimal.Rounding = Decimal.ROUND_HALF_DOWN,
) => amount.toDecimalPlaces(decimals, rounding);

/** "5." is what the keypad leaves between two keys. */
export const parseTyped = (text: string) => getBig(text.replace(/\.$/, ''));

export interface AmountConversion {
  fromDisplayCurrencyToOriginalAsset: (text: string) => Decimal | undefined;
  fundingDecimals: number;
}

/** The typed amount in the asset; nothing for what is no number. */
export function toInputAmount(
  { amount, isUsingDisplayCurrency, worthOf }: AmountFormValues,
  { fromDisplayCurrencyToOriginalAsset, fundingDecimals }: AmountConversion,
): Decimal | undefined {
  const typed = worthOf ?? amount;
  if (isUsingDisplayCurrency === (worthOf !== undefined)) return parseTyped(typed);
  const converted = fromDisplayCurrencyToOriginalAsset(typed);
  return converted && roundAmount(converted, fundingDecimals);
}

export type AmountProblem =
  | { type: 'incomplete' }
  | { type: 'tooPrecise' | 'belowMinimum' | 'aboveBalance' | 'aboveLimit'; bound: number };

/** "incomplete" has no words: nothing is typed yet, or the limits are still on their way. */
export function getAmountProblem(
  amount: Decimal | undefined,
  limits: FundingMaxMinLimits | undefined,
  fundingDecimals: number,
): AmountProblem | undefined {
  if (!amount?.isFinite() || !amount.gt(0) || !limits) return { type: 'incomplete' };
  const { minAmount, maxAmount, maxAmountCapReason } = limits;
  if (amount.decimalPlaces() > fundingDecimals)
    return { type: 'tooPrecise', bound: fundingDecimals };
  if (maxAmount !== undefined && amount.gt(maxAmount)) {
    const isBalance = maxAmountCapReason?.key === 'availableBalance';
    return { type: isBalance ? 'aboveBalance' : 'aboveLimit', bound: maxAmount };
  }
  if (minAmount !== undefined && amount.lt(minAmount))
    return { type: 'belowMinimum', bound: minAmount };
  return undefined;
}
