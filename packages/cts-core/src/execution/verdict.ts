import type { Verdict } from '@frontend/money-action';
import type { QuoteStatus } from '@frontend/zweb-internal-handlers';
import { isTerminalQuoteStatus } from '../quoteStatus';
import { parseExecuteQuoteError, UnknownQuoteCancellationError } from '../tradeErrors';

/** The quote's id is also the reference of its receipt. */
export type ExecutedQuote = QuoteStatus & { quoteId: string };

/** What the status of an executed quote says of the customer's money. */
export function toVerdict(quoteId: string, answer: QuoteStatus): Verdict<ExecutedQuote> {
  if (!isTerminalQuoteStatus(answer.status)) return { status: 'pending' };
  if (answer.status !== 'QuoteCancelled') {
    return { status: 'succeeded', result: { ...answer, quoteId } };
  }
  const error = parseExecuteQuoteError(answer.reason) ?? new UnknownQuoteCancellationError();
  return { status: 'failed', error };
}

/** A failure as one of the trade's error kinds; any other stays the error that it is. */
export const toTradeError = (error: unknown): Error =>
  parseExecuteQuoteError(error) ?? (error instanceof Error ? error : new Error(String(error)));
