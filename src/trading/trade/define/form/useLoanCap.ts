/*
 * Lowers a trade's limits to the amount that `useFreeOfLoans` reports, and returns them untouched
 * when the cap doesn't apply. Only trades paid from the balance ask for that amount.
 */
import {
  capStringAmountBounds,
  hasStringAmountBoundsCap,
  useFreeOfLoans,
} from '@frontend/consumer-loans';
import { Decimal } from 'decimal.js';
import { fundingTypeOf, runsLater, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

/** Who owes money can't trade what secures their loans for what secures none. */
export function useLoanCap(trade: Trade, limits: TradeLimits): TradeLimits {
  const { spendAsset, receiveAsset } = trade;
  const enabled = fundingTypeOf(trade) === 'balance' && receiveAsset !== undefined;
  const free = useFreeOfLoans({ spendAsset, receiveAsset, enabled });
  const { bounds, balance } = limits;
  if (free === undefined) return limits;
  if (runsLater(trade)) {
    // An order that runs later has only its balance lowered; its bounds stay. `toFixed` keeps
    // small or large numbers out of exponent notation.
    const isCappedByLoans = balance !== undefined && new Decimal(balance).gt(free);
    return isCappedByLoans
      ? { ...limits, balance: new Decimal(free).toFixed(), isCappedByLoans }
      : limits;
  }
  if (!bounds || !hasStringAmountBoundsCap(bounds, free)) return limits;
  const capped = { ...bounds, ...capStringAmountBounds(bounds, free) };
  // `maxAmount` must follow the capped bounds, or the two would disagree.
  return { ...limits, bounds: capped, maxAmount: capped.max, isCappedByLoans: true };
}
