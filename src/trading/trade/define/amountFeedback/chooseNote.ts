import type { ValidationError } from '@frontend/cts-core';
import { isFiat } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { type AmountEntry, fundingTypeOf, runsLater, type Trade } from '../form/trade';
import type { TradeLimits } from '../form/useTradeLimits';

export type Note =
  | { kind: 'aboveBalance' | 'aboveBuyingLimit' | 'aboveMaximum' | 'belowMinimum'; amount: string }
  | { kind: 'securesLoans' | 'securesLoansNow'; amount: string }
  | { kind: 'tooPrecise'; decimals: number }
  | { kind: 'onlyDust' }
  | { kind: 'assetUnavailable' | 'pairUnavailable' | 'limitsFailed' }
  | { kind: 'notFundedYet' | 'balanceUnknown' }
  | { kind: 'tooSmall' | 'tooLarge' | 'tooOften' | 'quoteFailed' };

const REFUSALS: Record<string, Note | undefined> = {
  QuantityTooSmallError: { kind: 'tooSmall' },
  NotEnoughDepthOnBookError: { kind: 'tooLarge' },
  RateLimitExceededError: { kind: 'tooOften' },
};

interface Findings {
  trade: Trade;
  limits: Pick<TradeLimits, 'balance' | 'bounds' | 'isCappedByLoans' | 'pairErrors'> &
    Partial<Pick<TradeLimits, 'isBalanceMissing'>>;
  entry: AmountEntry;
  amountErrors?: ValidationError[];
  limitsError?: Error | null;
  quoteError?: Error | null;
}

function whatBinds({ trade, limits: { balance, bounds, isCappedByLoans } }: Findings) {
  if (runsLater(trade)) return 'aboveMaximum';
  if (fundingTypeOf(trade) !== 'balance') return 'aboveBuyingLimit';
  if (isCappedByLoans) return 'securesLoans';
  if (balance === undefined) return 'aboveMaximum';
  // A balance can have more decimals than a trade takes.
  const max = new Decimal(bounds?.max ?? 0);
  const spendable = new Decimal(balance).toDecimalPlaces(max.decimalPlaces(), Decimal.ROUND_DOWN);
  return spendable.gt(max) ? 'aboveMaximum' : 'aboveBalance';
}

function describe(error: ValidationError, findings: Findings): Note | undefined {
  switch (error.name) {
    case 'InvalidAssetValidationError':
      return { kind: 'assetUnavailable' };
    case 'InvalidAssetPairValidationError':
      return { kind: 'pairUnavailable' };
    case 'MaximumValidationError':
      return { kind: whatBinds(findings), amount: error.amount };
    case 'MinimumValidationError':
      return { kind: 'belowMinimum', amount: error.amount };
    case 'PrecisionValidationError':
      return { kind: 'tooPrecise', decimals: error.decimals };
    default:
      return undefined;
  }
}

/** Less of a coin than any trade takes. All such balances can be converted together. */
const isDust = ({ trade, limits: { balance = '0', bounds, isCappedByLoans } }: Findings) =>
  trade.tradeType !== 'buy' &&
  trade.spendAsset?.asset_class === 'currency' &&
  !isFiat(trade.spendAsset) &&
  !runsLater(trade) &&
  !isCappedByLoans &&
  bounds !== undefined &&
  new Decimal(balance).gt(0) &&
  new Decimal(balance).lt(bounds.min);

/** The one thing to say under the amount, if any. */
export function chooseNote(findings: Findings): Note | undefined {
  const { trade, limits, entry, amountErrors = [], limitsError, quoteError } = findings;
  // Said at once of what no amount would do for.
  const ofAmount = isDust(findings) ? undefined : amountErrors;
  for (const error of [...limits.pairErrors, ...(ofAmount ?? [])]) {
    const note = describe(error, findings);
    if (note) return note;
  }
  if (!ofAmount) return { kind: 'onlyDust' };
  if (limitsError) return REFUSALS[limitsError.name] ?? { kind: 'limitsFailed' };
  if (quoteError) return REFUSALS[quoteError.name] ?? { kind: 'quoteFailed' };
  const isFromBalance = fundingTypeOf(trade) === 'balance';
  if (isFromBalance && limits.isBalanceMissing) return { kind: 'balanceUnknown' };
  const { balance, isCappedByLoans } = limits;
  const exceedsBalance =
    isFromBalance &&
    entry.amountAsset === 'spend' &&
    balance !== undefined &&
    new Decimal(entry.amount || 0).gt(balance);
  if (!runsLater(trade) || !exceedsBalance) return undefined;
  return isCappedByLoans ? { kind: 'securesLoansNow', amount: balance } : { kind: 'notFundedYet' };
}
