/*
 * Turns whatever an order step throws into the key of a text that explains it. First
 * toOrderErrorMessage reduces the error to one string, then toReasonKey looks that string up.
 * VENUE_NAMES brings some refusals of the trade to the venue's wording, so both sources share an
 * entry in REASONS.
 */
import { parseExecuteQuoteError } from '@frontend/cts-core';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import type { orderTexts } from '../texts';

/** The trade's refusals that have a name at the venue too. */
const VENUE_NAMES: Record<string, string> = {
  InsufficientFundsError: 'Insufficient funds',
  InsufficientMarginError: 'Insufficient margin',
  RateLimitExceededError: 'Too many requests',
  UserLockedError: 'Account:Restricted',
};

/** The text by which a failed order is told apart, whichever of its steps has failed. */
export function toOrderErrorMessage(error: unknown): string {
  const name = parseExecuteQuoteError(error)?.name;
  // InsufficientFundsError becomes 'Insufficient funds', while QuoteExpiredError has no venue name
  // and passes on unchanged.
  if (name) return VENUE_NAMES[name] ?? name;
  return error instanceof Error ? error.message : String(error);
}

/**
 * Taken from the keys of the texts, so a reason without a text does not compile.
 */
type Reason = Extract<TextKey<typeof orderTexts>, `FUTURES.REVIEW.REASON.${string}`>;

/**
 * Keys must match the whole message, case included.
 */
const REASONS: Record<string, Reason> = {
  'Order:Insufficient liquidity': 'FUTURES.REVIEW.REASON.THIN_BOOK',
  'Order:Post only': 'FUTURES.REVIEW.REASON.MAINTENANCE',
  'Service:Maintenance': 'FUTURES.REVIEW.REASON.MAINTENANCE',
  'Order:Invalid stop price': 'FUTURES.REVIEW.REASON.PRICE_MOVED',
  'Order:Position too large': 'FUTURES.REVIEW.REASON.TOO_LARGE',
  'Order:Opposite position': 'FUTURES.REVIEW.REASON.OPPOSITE',
  'Order:Below minimum': 'FUTURES.REVIEW.REASON.TOO_SMALL',
  'Order:Invalid leverage': 'FUTURES.REVIEW.REASON.LEVERAGE',
  'Account:Restricted': 'FUTURES.REVIEW.REASON.RESTRICTED',
  FUTURES_RESTRICTED_ERROR: 'FUTURES.REVIEW.REASON.RESTRICTED',
  'Insufficient funds': 'FUTURES.REVIEW.REASON.FUNDS',
  'Insufficient margin': 'FUTURES.REVIEW.REASON.LOANS',
  'Too many requests': 'FUTURES.REVIEW.REASON.TOO_OFTEN',
  QuoteExpiredError: 'FUTURES.REVIEW.REASON.PRICE_EXPIRED',
  QuoteCancelledError: 'FUTURES.REVIEW.REASON.PRICE_EXPIRED',
  InvalidQuoteError: 'FUTURES.REVIEW.REASON.PRICE_EXPIRED',
  UnclearPaymentError: 'FUTURES.REVIEW.REASON.UNCLEAR_PAYMENT',
  WorldPayError: 'FUTURES.REVIEW.REASON.CARD',
  InvalidFundingMethodError: 'FUTURES.REVIEW.REASON.CARD',
  DeclinesExceededError: 'FUTURES.REVIEW.REASON.CARD',
  DepositsExceededError: 'FUTURES.REVIEW.REASON.CARD',
  'Order:Queued': 'FUTURES.REVIEW.REASON.MARKET_CLOSED',
  'Invalid session': 'FUTURES.REVIEW.REASON.SESSION',
  'Activate Vorlan Transfers failed': 'FUTURES.REVIEW.REASON.SESSION',
  'Balance:Late': 'FUTURES.REVIEW.REASON.LATE',
};

/**
 * Tried only after the exact lookup, so a message with such a prefix can still get its own entry.
 * 'Session:Session expired' matches here; 'Order:Something new' does not and becomes OTHER.
 */
const ENDED_SESSION = /^(API|General|Session|Risk):/;

export const toReasonKey = (message: string): Reason =>
  REASONS[message] ??
  (ENDED_SESSION.test(message) ? 'FUTURES.REVIEW.REASON.SESSION' : 'FUTURES.REVIEW.REASON.OTHER');
