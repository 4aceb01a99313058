import type { PtlQuote } from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import { FUTURES_PAYMENT_CURRENCY } from '../../../markets/futures';
import { shouldShowInDefaultCurrency } from './payment/paymentMethods';
import { calculateFuturesSpotFundingAmount } from './spotFunding';
import type { FuturesOrderForm, FuturesOrderLimits } from './types';

type Draft = Pick<FuturesOrderForm, 'initialMargin' | 'paymentMethod'>;

/** Whether the typed amount is the margin itself. */
export const isTypedInDollars = (method: FuturesOrderForm['paymentMethod']): boolean =>
  !method?.instant &&
  (!method ||
    method.asset.asset === FUTURES_PAYMENT_CURRENCY ||
    shouldShowInDefaultCurrency(method));

/** The margin in dollars; empty while its price is not known. */
export function toDollarMargin(
  { initialMargin, paymentMethod }: Draft,
  quote: Pick<PtlQuote, 'receive'> | null,
): string {
  if (isTypedInDollars(paymentMethod) || new Decimal(initialMargin).isZero()) return initialMargin;
  return quote?.receive.amount ?? '';
}

/**
 * The margin that an order is going to have, by the firm price of what pays it. More may come than
 * was typed in dollars, and stays in the balance.
 */
export function toReviewedMargin(
  { initialMargin, paymentMethod }: Draft,
  priced: { quote: Pick<PtlQuote, 'receive'> | undefined } | undefined,
): string {
  if (!priced) return initialMargin;
  const received = priced.quote?.receive.amount;
  if (received === undefined) return '';
  return isTypedInDollars(paymentMethod)
    ? calculateFuturesSpotFundingAmount(initialMargin, Number(received)).fundedAmount
    : received;
}

/** What a move of the price brings or costs, in dollars. */
export const getMoveResult = (margin: string, leverage: number, move: number | null): number =>
  move === null || !Number.isFinite(move) || margin === ''
    ? 0
    : new Decimal(margin).mul(leverage).mul(move).div(100).toNumber();

export const getLimitResults = (
  margin: string,
  leverage: number,
  { stopLoss, takeProfit }: Pick<FuturesOrderLimits, 'stopLoss' | 'takeProfit'>,
) => ({
  stopLoss: getMoveResult(margin, leverage, stopLoss),
  takeProfit: getMoveResult(margin, leverage, takeProfit),
});
