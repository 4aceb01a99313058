import type { ApiError } from '@frontend/zweb-request';
import { createErrorParser } from '../../util';

/** The order book cannot fill the amount. */
export class NotEnoughDepthOnBookError extends Error {
  override readonly name = 'NotEnoughDepthOnBookError';
}

export class RateLimitExceededError extends Error {
  override readonly name = 'RateLimitExceededError';
}

export class QuantityTooSmallError extends Error {
  override readonly name = 'QuantityTooSmallError';

  constructor(
    readonly asset: string,
    readonly min: string,
  ) {
    super();
  }
}

export const parseNotEnoughDepthOnBookError = ({ type }: ApiError) =>
  type === 'Not enough depth on book' ? new NotEnoughDepthOnBookError() : undefined;

export const parseRateLimitExceededError = ({ type }: ApiError) =>
  type === 'Too many requests' ? new RateLimitExceededError() : undefined;

/** "BTC:0.0001" comes in one of the two fields, and null in the other. */
export function parseQuantityTooSmallError({ type, msg, field }: ApiError) {
  if (type !== 'Quantity is too small for asset' || ![msg, field].includes(null)) return undefined;
  const [asset, min] = (msg ?? field)?.split(':') ?? [];
  return asset === undefined || min === undefined
    ? undefined
    : new QuantityTooSmallError(asset, min);
}

export const parsePtlQuoteLimitsError = createErrorParser(
  parseNotEnoughDepthOnBookError,
  parseRateLimitExceededError,
  parseQuantityTooSmallError,
);
