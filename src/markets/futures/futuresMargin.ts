import { flow$, useTap } from '@frontend/app-core';
import { Decimal } from 'decimal.js';
import { FUTURES_PAYMENT_CURRENCY } from './constants';
import { hasNonIsolatedPosition$ } from './futuresPositions';
import { isConsumerFuturesUser$ } from './futuresStore';

/** Idle margin counts as the customer's dollars, unless a position may draw on all of it. */
export const shouldIncludeFuturesMargin$ = flow$(
  () => isConsumerFuturesUser$.get() && !hasNonIsolatedPosition$.get(),
);

export const useShouldIncludeFuturesMargin = (): boolean => useTap(shouldIncludeFuturesMargin$);

interface CashLine {
  asset: string;
  totalCashValue?: number;
  totalCashBalance?: number;
  futuresAvailableMargin?: number;
}

/** The margin is converted at the rate between the line's own value and balance. */
export function calculateValueWithFuturesMargin({
  asset,
  totalCashValue,
  totalCashBalance,
  futuresAvailableMargin,
}: CashLine): number | undefined {
  const isIncluded = asset === FUTURES_PAYMENT_CURRENCY && shouldIncludeFuturesMargin$.peek();
  if (!isIncluded || !futuresAvailableMargin || futuresAvailableMargin < 0) return totalCashValue;
  const value = new Decimal(totalCashValue ?? 0);
  const rate = value.div(totalCashBalance || 1);
  return value.plus(rate.mul(futuresAvailableMargin)).toNumber();
}
