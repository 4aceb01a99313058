/*
 * Turns the backend's status records into verdicts on whether a transfer was made. The read
 * functions fetch by request_id, pick the matching entry and pass it through toReading, which
 * reports an absent entry as missing. toTransferVerdict judges an entry that exists. Nothing is
 * caught here, so a request that rejects also rejects the reading.
 */
import type { Reading, Verdict } from '@frontend/money-action';
import { type FundingStatusEntry, selectResult } from '@frontend/zweb-internal-handlers';
import { FundingSDKTransactionStatus } from '../../core/constants';
import { getWithdrawalStatus, listDepositStatus } from '../../operations';
import { requestOptions } from '../../requestOptions';

/** A transfer that the backend has on record has been made, though it may take days to arrive. */
export function toTransferVerdict(
  entry: FundingStatusEntry | undefined,
): Verdict<FundingStatusEntry> {
  if (!entry) return { status: 'pending' };
  // Failure is the one status that counts as failed. Any other, Pending included, is a success,
  // because being on record is what matters.
  return entry.status === FundingSDKTransactionStatus.Failure
    ? { status: 'failed', error: new Error('The transfer failed') }
    : { status: 'succeeded', result: entry };
}

/** A transfer that isn't on record may still be on its way to the backend. */
export const toReading = (
  entry: FundingStatusEntry | undefined,
  toVerdict: (entry: FundingStatusEntry) => Verdict<FundingStatusEntry>,
): Reading<FundingStatusEntry> => (entry ? toVerdict(entry) : { status: 'missing' });

export async function readWithdrawalVerdict(
  request_id: string,
): Promise<Reading<FundingStatusEntry>> {
  const answer = await getWithdrawalStatus({ query: { request_id }, options: requestOptions });
  // The answer is a list, so the entry is matched by its id again and not taken by position.
  const entry = selectResult(answer)?.find((each) => each.request_id === request_id);
  return toReading(entry, toTransferVerdict);
}

/**
 * Gives the bare entry, or undefined where none matches, for callers that need more than a
 * verdict.
 */
export async function findDeposit(request_id: string) {
  const answer = await listDepositStatus({ query: { request_id }, options: requestOptions });
  return selectResult(answer)?.find((each) => each.request_id === request_id);
}

export async function readDepositVerdict(request_id: string): Promise<Reading<FundingStatusEntry>> {
  const entry = await findDeposit(request_id);
  // An entry with a payment_url that is still Pending is the exception to the rule that a recorded
  // transfer has been made: it reads as pending. With the same url and another status, the usual
  // verdict applies.
  const isUnapproved = entry?.payment_url && entry.status === FundingSDKTransactionStatus.Pending;
  return isUnapproved ? { status: 'pending' } : toReading(entry, toTransferVerdict);
}
