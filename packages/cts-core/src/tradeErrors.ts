import { isObject } from '@frontend/guards';
import { type ApiError, isZwebRequestError } from '@frontend/zweb-request';
import { errorKind, firstMatch, KnownError, parserOf } from './util/errorKinds';

export class RateLimitExceededError extends errorKind('RateLimitExceededError') {}
export class UserLockedError extends errorKind('UserLockedError') {}
export class InsufficientFundsError extends errorKind('InsufficientFundsError') {}
/** What pays secures a loan. */
export class InsufficientMarginError extends errorKind('InsufficientMarginError') {}
export class DepositsExceededError extends errorKind('DepositsExceededError') {}
export class DeclinesExceededError extends errorKind('DeclinesExceededError') {}
export class InvalidFundingMethodError extends errorKind('InvalidFundingMethodError') {}
export class QuoteCancelledError extends errorKind('QuoteCancelledError') {}
export class CanadianAcquisitionLimitsError extends errorKind('CanadianAcquisitionLimitsError') {}
export class CanadianSuitabilityLimitsError extends errorKind('CanadianSuitabilityLimitsError') {}
export class InvalidQuoteError extends errorKind('InvalidQuoteError') {}
export class IllegalOrderTypeAfterMarketHoursError extends errorKind(
  'IllegalOrderTypeAfterMarketHoursError',
) {}
export class PatternDayTradingProtectionError extends errorKind(
  'PatternDayTradingProtectionError',
) {}
export class PotentialWashTradeError extends errorKind('PotentialWashTradeError') {}
/** A quote was cancelled, and the backend gave no reason that is known here. */
export class UnknownQuoteCancellationError extends errorKind('UnknownQuoteCancellationError') {}
/** The same, of an order that was paid from outside: its money may be in the customer's balance. */
export class UnclearPaymentError extends errorKind('UnclearPaymentError') {}

export class QuoteExpiredError extends errorKind('QuoteExpiredError') {
  /** The payment came too late for the price: its money is in the customer's balance. */
  readonly isDeposit = this.field === 'deposit';
}

export class TfaError extends errorKind('TfaError') {
  /** The backend's word on a code that it has refused, such as "Used two-factor code". */
  readonly reason: string | undefined;

  constructor(entry?: ApiError) {
    super(entry);
    this.reason = entry?.msg ?? undefined;
  }
}

export class PlaidError extends errorKind('PlaidError') {
  /** The bank-linking service's own, such as "ITEM_LOGIN_REQUIRED". */
  readonly errorCode = this.field ?? 'GENERIC';
}

export class WorldPayError extends errorKind('WorldPayError') {
  /** The issuer's reason, to be compared with the `API_FUNDING_ISSUER_*` codes. */
  readonly code = this.field;
  /** The customer left the issuer's check. */
  readonly isCancelled = this.code === 'Authentication cancelled';
}

export class QuantityTooSmallError extends errorKind('QuantityTooSmallError') {
  constructor(
    readonly asset: string,
    readonly min: string,
  ) {
    super();
  }
}

export const parseRateLimitExceededError = parserOf('Too many requests', RateLimitExceededError);
export const parseUserLockedError = parserOf('User Locked', UserLockedError);
export const parseInsufficientFundsError = parserOf('Insufficient funds', InsufficientFundsError);
export const parseInsufficientMarginError = parserOf(
  'Insufficient margin',
  InsufficientMarginError,
);
export const parseDepositsExceededError = parserOf('Deposits exceeded', DepositsExceededError);
export const parseDeclinesExceededError = parserOf('Declines exceeded', DeclinesExceededError);
export const parseInvalidFundingMethodError = parserOf(
  'Invalid funding method',
  InvalidFundingMethodError,
);
export const parseQuoteExpiredError = parserOf('Quote expired', QuoteExpiredError);
export const parseQuoteCancelledError = parserOf('Quote cancelled', QuoteCancelledError);
export const parseTfaError = parserOf('Permission denied', TfaError);
export const parseCanadianAcquisitionLimitsError = parserOf(
  'Acquisition limit exceeded',
  CanadianAcquisitionLimitsError,
);
export const parseCanadianSuitabilityLimitsError = parserOf(
  'Suitability limit exceeded',
  CanadianSuitabilityLimitsError,
);
export const parseInvalidQuoteError = parserOf('Invalid quote', InvalidQuoteError);
export const parsePlaidError = parserOf('Bank payment failed', PlaidError);
export const parseWorldPayError = parserOf('Card payment failed', WorldPayError);
export const parseIllegalOrderTypeAfterMarketHoursError = parserOf(
  'Order type not allowed after market hours',
  IllegalOrderTypeAfterMarketHoursError,
);
export const parsePatternDayTradingProtectionError = parserOf(
  'Pattern day trading protection',
  PatternDayTradingProtectionError,
);
export const parsePotentialWashTradeError = parserOf(
  'Potential wash trade',
  PotentialWashTradeError,
);

/** "BTC:0.0001" comes in one of the two fields, and null in the other. */
export function parseQuantityTooSmallError({ type, msg, field }: ApiError = {}) {
  if (type !== 'Quantity is too small for asset' || ![msg, field].includes(null)) return undefined;
  const [asset, min] = (msg ?? field)?.split(':') ?? [];
  return asset === undefined || min === undefined
    ? undefined
    : new QuantityTooSmallError(asset, min);
}

const parseEntry = firstMatch(
  parseRateLimitExceededError,
  parseUserLockedError,
  parseInsufficientFundsError,
  parseInsufficientMarginError,
  parseDepositsExceededError,
  parseDeclinesExceededError,
  parseInvalidFundingMethodError,
  parseQuoteExpiredError,
  parseQuoteCancelledError,
  parseTfaError,
  parseCanadianAcquisitionLimitsError,
  parseCanadianSuitabilityLimitsError,
  parseInvalidQuoteError,
  parsePlaidError,
  parseWorldPayError,
  parseIllegalOrderTypeAfterMarketHoursError,
  parsePatternDayTradingProtectionError,
  parsePotentialWashTradeError,
);

export type TradeError =
  NonNullable<ReturnType<typeof parseEntry>> | UnknownQuoteCancellationError | UnclearPaymentError;

/** Takes a request's failure, an entry of the backend's error list, or what it has given before. */
export function parseExecuteQuoteError(error: unknown): TradeError | undefined {
  if (error instanceof KnownError) return error as TradeError;
  const entry = isZwebRequestError(error) ? error.zwebErrors?.[0] : error;
  return isObject(entry) ? parseEntry(entry) : undefined;
}

/** What has become of the payment for an order that bought nothing, where it may have gone through. */
export function findStrayPayment(error: unknown): 'deposited' | 'unclear' | undefined {
  if (error instanceof UnclearPaymentError) return 'unclear';
  return error instanceof QuoteExpiredError && error.isDeposit ? 'deposited' : undefined;
}
