import type { Verdict } from '@frontend/money-action';
import { type FundingStatusEntry, selectResult } from '@frontend/zweb-internal-handlers';
import { FundingSDKTransactionStatus } from '../../core/constants';
import { getWithdrawalStatus, listDepositStatus } from '../../operations';
import { requestOptions } from '../../requestOptions';

/** A transfer that the backend has on record has been made, though it may take days to arrive. */
export function toTransferVerdict(
  entry: FundingStatusEntry | undefined,
): Verdict<FundingStatusEntry> {
  if (!entry) return { status: 'pending' };
  return entry.status === FundingSDKTransactionStatus.Failure
    ? { status: 'failed', error: new Error('The transfer failed') }
    : { status: 'succeeded', result: entry };
}

/** One that isn't found may still be on its way to the backend. */
export async function readWithdrawalVerdict(request_id: string) {
  const answer = await getWithdrawalStatus({ query: { request_id }, options: requestOptions });
  return toTransferVerdict(selectResult(answer)?.find((each) => each.request_id === request_id));
}

export async function findDeposit(request_id: string) {
  const answer = await listDepositStatus({ query: { request_id }, options: requestOptions });
  return selectResult(answer)?.find((each) => each.request_id === request_id);
}

export async function readDepositVerdict(request_id: string): Promise<Verdict<FundingStatusEntry>> {
  const entry = await findDeposit(request_id);
  const isUnapproved = entry?.payment_url && entry.status === FundingSDKTransactionStatus.Pending;
  return isUnapproved ? { status: 'pending' } : toTransferVerdict(entry);
}
