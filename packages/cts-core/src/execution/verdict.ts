import type { Verdict } from '@frontend/money-action';
import type { QuoteStatus } from '@frontend/zweb-internal-handlers';
import { isTerminalQuoteStatus } from '../quoteStatus';
import {
  parseExecuteQuoteError,
  UnclearPaymentError,
  UnknownQuoteCancellationError,
} from '../tradeErrors';

/** The quote's id is also the reference of its receipt. */
export type ExecutedQuote = QuoteStatus & { quoteId: string };

/**
 * What the status of an executed quote says of the customer's money. What is paid from outside and comes
 * too late for the price goes to the balance, which the backend needn't say.
 */
export function toVerdict(
  quoteId: string,
  answer: QuoteStatus,
  { mayBePaid }: { mayBePaid: boolean },
): Verdict<ExecutedQuote> {
  if (!isTerminalQuoteStatus(answer.status)) return { status: 'pending' };
  if (answer.status !== 'QuoteCancelled') {
    return { status: 'succeeded', result: { ...answer, quoteId } };
  }
  const Unexplained = mayBePaid ? UnclearPaymentError : UnknownQuoteCancellationError;
  return { status: 'failed', error: parseExecuteQuoteError(answer.reason) ?? new Unexplained() };
}

/** A failure as one of the trade's error kinds; any other stays the error that it is. */
export const toTradeError = (error: unknown): Error =>
  parseExecuteQuoteError(error) ?? (error instanceof Error ? error : new Error(String(error)));
