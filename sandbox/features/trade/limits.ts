/*
 * Works out the smallest and largest amount that a customer can trade, for both sides of a pair.
 * The smallest comes from the minimums of both assets, the largest from the order book or from
 * what the customer can pay, whichever is less. Both are found in the spent asset first and then
 * priced into the received one, with the same `priceTrade` that prices orders, so fees and spread
 * are included.
 */
import type { QuoteLimits } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { type Asset, minimumTrade } from '../../seeds/assets';
import { dollarPrice } from '../market/prices';
import { availableBalance } from '../portfolio/positions';
import { checkPair, depthOf, readFundingType } from './orders';
import { remainingQuota, type Trader } from './payment';
import {
  isDollarSwap,
  type Pair,
  priceTrade,
  roundDown,
  roundUp,
  type TradeOrder,
} from './pricing';
import { isIn } from './situations';

/** Keeps the smallest and the largest amount tradable while the price moves on. */
const PRICE_MARGIN = 1.02;
const LOW_ALLOWANCE = 250;

export interface LimitsRequest extends Pair {
  fundingType: unknown;
  /** What the caller wants the balance to count as. */
  balance?: unknown;
}

export function meansOf(trader: Trader, request: LimitsRequest, fundingType: string): Decimal {
  if (fundingType !== 'balance') return remainingQuota(trader, fundingType);
  const { spend, balance } = request;
  // Only plain digits are taken from the caller. A missing value, "-5" or "1e3" falls back to the
  // balance that the ledger has available.
  const means = /^\d+(\.\d+)?$/.test(String(balance))
    ? new Decimal(String(balance))
    : availableBalance(trader.world, trader.customer, spend);
  // Exactly 250 still passes; 250.01 is refused.
  if (isDollarSwap(request) && isIn(trader, 'autoConvertAllowanceLow') && means.gt(LOW_ALLOWANCE)) {
    throw new Refusal('Allowance exceeded', { field: `allowance: ${LOW_ALLOWANCE}` });
  }
  return means;
}

const toSide = ({ decimals }: Asset, minimum: Decimal, maximum: Decimal) => ({
  minimum_tradable_amount: minimum.toFixed(),
  maximum: maximum.toFixed(),
  precision: decimals,
});

/** From what both assets allow at least, to what the order book and the means allow at most. */
export function limitsOf(trader: Trader, request: LimitsRequest): QuoteLimits {
  const { world } = trader;
  checkPair(world, request);
  const { spend, receive } = request;
  const fundingType = readFundingType(request.fundingType);
  const price = (amount: Decimal, amountSide: TradeOrder['amountSide']) =>
    priceTrade(world, { spend, receive, amount, amountSide, fundingType });
  // Priced backwards: what must be spent to receive the other asset's minimum. If that is 10, the
  // margin makes it 10.2.
  const forSmallest = price(minimumTrade(receive), 'receive').spend.amount.mul(PRICE_MARGIN);
  const smallest = roundUp(Decimal.max(minimumTrade(spend), forSmallest), spend);
  // For a depth of 250,000 dollars and an asset at 2 dollars this gives about 122,549, which is
  // then cut to two significant digits: 120,000.
  const depth = new Decimal(depthOf(request)).div(dollarPrice(world, spend)).div(PRICE_MARGIN);
  // Nothing lifts this to the smallest amount: a customer without means gets a maximum of 0, below
  // the minimum.
  const largest = roundDown(
    Decimal.min(
      depth.toSignificantDigits(2, Decimal.ROUND_DOWN),
      meansOf(trader, request, fundingType),
    ),
    spend,
  );
  return {
    spendLimits: toSide(spend, smallest, largest),
    receiveLimits: toSide(
      receive,
      roundUp(price(smallest, 'spend').receive.amount.mul(PRICE_MARGIN), receive),
      price(largest, 'spend').receive.amount,
    ),
  };
}
