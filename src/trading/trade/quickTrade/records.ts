/*
 * Defines the quick trades that are stored, their storage keys, and the checks they pass when read
 * back. A draft names its two assets, while a recent trade has an amount for both. The parsers
 * share one shallow check, so optional fields come through unchecked.
 */
import type { RecurringInterval } from '@frontend/cts-core';
import { type AssetAmount, type AssetReference, getAssetKey } from '@frontend/trading-utils';
import type { StoredPaymentMethod } from '../ptlSlice';
import type { CustomSchedule } from '../review/params';
import type { TradeSide, TradeType } from '../router/params';

interface QuickTrade<Side> {
  tradeType: TradeType;
  amountAsset: TradeSide;
  spend: Side;
  receive: Side;
  /** Of a buy. */
  paymentMethod?: StoredPaymentMethod;
}

/** The trade that the customer last began to define. */
export interface QuickTradeDraft extends QuickTrade<AssetReference> {
  amount?: string;
  orderType?: 'instant' | 'custom' | 'recurring' | 'queued';
  targetPrice?: CustomSchedule['targetPrice'];
  interval?: RecurringInterval;
  startDate?: Date;
}

export interface RecentInstantTrade extends QuickTrade<AssetAmount> {
  orderType?: 'instant' | 'other';
}

const MAX_RECENT_TRADES = 3;

/**
 * An unknown customer yields a key that starts with 'undefined', which is why `useQuickTrades`
 * writes nothing until the customer is known.
 */
export const getDraftKey = (customer: string | undefined) => `${customer}_quickTradeDraft2`;
export const getRecentKey = (customer: string | undefined) =>
  `${customer}_quickTradeRecentInstantTrades2`;

/**
 * `new Date('x')` is still a `Date`, but its time is NaN, so both tests are needed.
 */
export const isValidDate = (date: unknown): date is Date =>
  date instanceof Date && !Number.isNaN(date.getTime());

/**
 * Only the amount on the side that `amountAsset` names counts. Spending 50 on the same asset twice
 * is one trade, even if the amounts received differ. `Number` makes '50' and '50.00' equal.
 */
export const getRecentTradeKey = (trade: RecentInstantTrade): string =>
  [
    trade.tradeType,
    getAssetKey(trade.spend),
    getAssetKey(trade.receive),
    trade.amountAsset,
    Number(trade[trade.amountAsset].amount),
  ].join();

/** The newest first. A trade that was repeated moves up, and is not listed twice. */
export const withRecentTrade = (
  trades: readonly RecentInstantTrade[],
  trade: RecentInstantTrade,
): RecentInstantTrade[] =>
  [trade, ...trades.filter((other) => getRecentTradeKey(other) !== getRecentTradeKey(trade))].slice(
    0,
    MAX_RECENT_TRADES,
  );

function isQuickTrade(stored: unknown): boolean {
  const { amountAsset, spend, receive } = (stored ?? {}) as Partial<QuickTradeDraft>;
  return (
    (amountAsset === 'spend' || amountAsset === 'receive') &&
    [spend, receive].every((side) => typeof side?.asset === 'string')
  );
}

export function parseDraft(stored: unknown): QuickTradeDraft | null {
  if (!isQuickTrade(stored)) return null;
  const draft = stored as QuickTradeDraft;
  // Makes a `Date` of whatever form the storage returned. Unreadable text gives an invalid date
  // rather than an error, which `isValidDate` can detect.
  return draft.startDate ? { ...draft, startDate: new Date(draft.startDate) } : draft;
}

/**
 * Entries are judged one by one, so a broken one is dropped and the rest are kept.
 */
export const parseRecentTrades = (stored: unknown): RecentInstantTrade[] =>
  Array.isArray(stored) ? stored.filter(isQuickTrade) : [];
