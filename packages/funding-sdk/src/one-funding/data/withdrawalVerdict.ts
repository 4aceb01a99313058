import type { Verdict } from '@frontend/money-action';
import { type FundingStatusEntry, selectResult } from '@frontend/zweb-internal-handlers';
import { FundingSDKTransactionStatus } from '../../core/constants';
import { getWithdrawalStatus } from '../../operations';
import { requestOptions } from '../../requestOptions';

/** A withdrawal that the backend has on record has been made, though it may take days to arrive. */
export function toWithdrawalVerdict(
  entry: FundingStatusEntry | undefined,
): Verdict<FundingStatusEntry> {
  if (!entry) return { status: 'pending' };
  return entry.status === FundingSDKTransactionStatus.Failure
    ? { status: 'failed', error: new Error('The withdrawal failed') }
    : { status: 'succeeded', result: entry };
}

/** One that isn't found may still be on its way to the backend. */
export async function readWithdrawalVerdict(request_id: string) {
  const answer = await getWithdrawalStatus({ query: { request_id }, options: requestOptions });
  return toWithdrawalVerdict(selectResult(answer)?.find((each) => each.request_id === request_id));
}
