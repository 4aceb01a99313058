/*
 * Picks the one message and remedy for a repayment that is held up. The first match wins: closing
 * comes before the sale, and the sale before the quote, so an expired price doesn't hide a failed
 * closing.
 */
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { isNotEnoughDepthOnBookError } from './repayQuote';

interface Situation {
  quoteError: unknown;
  isExpired: boolean;
  isShort: boolean;
  saleError: unknown;
  closeError: unknown;
}

interface Problem {
  text: 'DEPTH' | 'QUOTE' | 'EXPIRED' | 'SALE' | 'CLOSE' | 'SHORT';
  remedy: 'confirm' | 'newQuote' | 'chooseAgain';
}

/** What stands in the way of the repayment, while nothing has been sold for it. */
export function getRepayProblem(situation: Situation): Problem | undefined {
  const { quoteError, isExpired, isShort, saleError, closeError } = situation;
  if (closeError) {
    return getApiErrorCode(closeError) === 'Insufficient funds'
      ? { text: 'SHORT', remedy: 'chooseAgain' }
      : { text: 'CLOSE', remedy: 'confirm' };
  }
  if (saleError) return { text: 'SALE', remedy: 'newQuote' };
  // Has to come before the general quote error, which would match too and offer a new quote
  // instead of another choice.
  if (isNotEnoughDepthOnBookError(quoteError)) return { text: 'DEPTH', remedy: 'chooseAgain' };
  if (quoteError) return { text: 'QUOTE', remedy: 'newQuote' };
  if (isExpired) return { text: 'EXPIRED', remedy: 'newQuote' };
  return isShort ? { text: 'SHORT', remedy: 'chooseAgain' } : undefined;
}
