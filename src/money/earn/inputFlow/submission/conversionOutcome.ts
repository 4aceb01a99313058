import { requestOptions } from '@frontend/earn-sdk';
import type { Reading, StatusReading } from '@frontend/money-action';
import { cancelPtlQuote, selectResult, statusPtlQuoteV2 } from '@frontend/zweb-internal-handlers';
import { isRefusal } from '@frontend/zweb-request';

const CONVERTED = ['OrderComplete', 'CreditTransferComplete'];

/** The money has been converted, waits in the balance, and must not be converted again. */
export class OnlyConvertedError extends Error {
  override name = 'OnlyConvertedError';
}

/** An allocation that has failed, or left no trace, may have converted the money all the same: the quote knows. */
export async function findOutWhetherConverted<Result, Reference>(
  verdict: Reading<Result, Reference>,
  quoteId: string | undefined,
  { isDecisive }: Pick<StatusReading, 'isDecisive'>,
): Promise<Reading<Result, Reference>> {
  // It may still be on its way, and needs its quote.
  const isAwaited = verdict.status === 'notMade' && !isDecisive;
  if (!('error' in verdict) || isAwaited || quoteId === undefined) return verdict;
  const request = { path: { quoteId }, options: requestOptions };
  let { status } = selectResult(await statusPtlQuoteV2(request));
  // A late request could still use it. Once it is cancelled, "nothing has moved" is true for good.
  if (status === 'QuoteOpen') ({ status } = selectResult(await cancelPtlQuote(request)));
  if (CONVERTED.includes(status)) return { ...verdict, error: new OnlyConvertedError() };
  return status === 'QuoteCancelled' ? verdict : { status: 'pending' };
}

/**
 * What to make of an error of the request that converts and allocates. Where the money was converted
 * before the rest was refused, that refusal doesn't tell how it ended.
 */
export async function toMoveError(error: unknown, quoteId: string | undefined): Promise<unknown> {
  if (quoteId === undefined || !isRefusal(error)) return error;
  const isUntouched = await statusPtlQuoteV2({ path: { quoteId }, options: requestOptions }).then(
    (answer) => ['QuoteOpen', 'QuoteCancelled'].includes(selectResult(answer).status),
    () => false,
  );
  return isUntouched ? error : new Error('The money may have been converted', { cause: error });
}
