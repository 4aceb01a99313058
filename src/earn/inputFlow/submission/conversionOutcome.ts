import { requestOptions } from '@frontend/earn-sdk';
import type { Verdict } from '@frontend/money-action';
import { selectResult, statusPtlQuoteV2 } from '@frontend/zweb-internal-handlers';

const CONVERTED = ['OrderComplete', 'CreditTransferComplete'];

/** The money has been converted, waits in the balance, and must not be converted again. */
export class OnlyConvertedError extends Error {
  override name = 'OnlyConvertedError';
}

/** An allocation that has failed may have converted the money all the same: the quote knows. */
export async function findOutWhetherConverted<Result, Reference>(
  verdict: Verdict<Result, Reference>,
  quoteId: string | undefined,
): Promise<Verdict<Result, Reference>> {
  if (verdict.status !== 'failed' || quoteId === undefined) return verdict;
  const { status } = selectResult(
    await statusPtlQuoteV2({ path: { quoteId }, options: requestOptions }),
  );
  return CONVERTED.includes(status)
    ? { status: 'failed', error: new OnlyConvertedError() }
    : verdict;
}
