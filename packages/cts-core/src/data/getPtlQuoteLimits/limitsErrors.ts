import { weakMapMemoize } from '@reduxjs/toolkit';
import { parseQuantityTooSmallError, parseRateLimitExceededError } from '../../tradeErrors';
import { createErrorParser } from '../../util';
import { errorKind, parserOf } from '../../util/errorKinds';

export {
  parseQuantityTooSmallError,
  parseRateLimitExceededError,
  QuantityTooSmallError,
  RateLimitExceededError,
} from '../../tradeErrors';

/** The order book cannot fill the amount. */
export class NotEnoughDepthOnBookError extends errorKind('NotEnoughDepthOnBookError') {}

export const parseNotEnoughDepthOnBookError = parserOf(
  'Not enough depth on book',
  NotEnoughDepthOnBookError,
);

export const parsePtlQuoteLimitsError = createErrorParser(
  parseNotEnoughDepthOnBookError,
  parseRateLimitExceededError,
  parseQuantityTooSmallError,
);

// The same failure stays the same object from one render to the next.
const parseOnce = weakMapMemoize(parsePtlQuoteLimitsError);

/** The query with its error as one of the three kinds, where it is one. */
export const withParsedError = <Query extends { error: Error | null }>(query: Query): Query => {
  const error = query.error && parseOnce(query.error);
  return error ? { ...query, error } : query;
};
