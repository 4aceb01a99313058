import type { PtlQuoteBounds } from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import { MAX_USD_TRADE_AMOUNT } from './constants';
import { type EquitiesAmountCode, validateEquitiesBundleAmount } from './equitiesAmount';

export type AmountProblem =
  | {
      kind:
        | 'ABOVE_BALANCE'
        | 'ABOVE_BUYING_LIMIT'
        | 'ABOVE_MAXIMUM'
        | 'BELOW_MINIMUM'
        | 'SECURES_LOANS';
      amount: string;
    }
  | undefined;

interface Facts {
  bounds: Pick<PtlQuoteBounds, 'min' | 'max'> | undefined;
  /** What the customer has: money for a buy, the bundle's worth for a sale. */
  held: string | undefined;
  /** A card or a bank pays, up to its limit. */
  isLimited: boolean;
  /** What is sold is worth a little more or less with each tick, and "Max" must stay all of it. */
  isSale?: boolean;
  /** Of stocks, which have limits of their own. */
  isEquity?: boolean;
  /** The maximum is what the customer's loans don't need. */
  isCappedByLoans?: boolean;
  /** Paid when it runs, so that today's balance doesn't bind it. */
  isLater?: boolean;
}

/** The backend takes such an amount for everything there is. */
const SALE_MARGIN = 1.005;

/** Of what has no entry, the limits that the backend gives say more. */
const EQUITY_PROBLEMS: Partial<Record<EquitiesAmountCode, AmountProblem>> = {
  BUY_AMOUNT_EXCEEDS_MAX_USD_TRADE_AMOUNT: {
    kind: 'ABOVE_MAXIMUM',
    amount: String(MAX_USD_TRADE_AMOUNT),
  },
};

function checkEquities(amount: string, isSale = false): AmountProblem {
  const { error } = validateEquitiesBundleAmount({ amount, tradeType: isSale ? 'sell' : 'buy' });
  return error?.issues
    .map(({ message }) => EQUITY_PROBLEMS[message as EquitiesAmountCode])
    .find(Boolean);
}

/** What is wrong with an amount, as far as can be known before a quote. */
export function checkBundleAmount(
  amount: string,
  { bounds, held, isLimited, isSale, isEquity, isLater, isCappedByLoans }: Facts,
): AmountProblem {
  if (!amount || !bounds) return undefined;
  const ofEquities = isEquity && checkEquities(amount, isSale);
  if (ofEquities) return ofEquities;
  const typed = Decimal.div(amount, isSale ? SALE_MARGIN : 1);
  if (!isLimited && !isLater && held !== undefined && typed.gt(held)) {
    return { kind: 'ABOVE_BALANCE', amount: held };
  }
  if (typed.gt(bounds.max)) {
    if (isCappedByLoans) return { kind: 'SECURES_LOANS', amount: bounds.max };
    return { kind: isLimited ? 'ABOVE_BUYING_LIMIT' : 'ABOVE_MAXIMUM', amount: bounds.max };
  }
  return new Decimal(amount).lt(bounds.min)
    ? { kind: 'BELOW_MINIMUM', amount: bounds.min }
    : undefined;
}
