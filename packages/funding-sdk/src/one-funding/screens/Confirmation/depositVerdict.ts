/*
 * Translates a deposit's status entry into a verdict on whether it went through, and into the
 * parameters of the success screen.
 */
import type { Verdict } from '@frontend/money-action';
import type { FundingStatusEntry } from '@frontend/zweb-internal-handlers';
import { FundingSDKTransactionStatus } from '../../../core/constants';

export { findDeposit, toReading } from '../../data/transferVerdict';

/** Of a deposit that its provider ends within moments. */
export function toDepositVerdict(entry?: FundingStatusEntry): Verdict<FundingStatusEntry> {
  // A missing entry, like any status other than success or failure, counts as pending rather than
  // failed.
  if (entry?.status === FundingSDKTransactionStatus.Success)
    return { status: 'succeeded', result: entry };
  return entry?.status === FundingSDKTransactionStatus.Failure
    ? { status: 'failed', error: new Error('The deposit failed') }
    : { status: 'pending' };
}

/**
 * Also takes an entry that hasn't succeeded yet; `isPending` then tells the screen so.
 */
export const toDepositSuccess = ({ id, amount, credited, status }: FundingStatusEntry) => ({
  routeParams: {
    transactionId: id,
    amount: amount?.toString(),
    credited,
    isPending: status !== FundingSDKTransactionStatus.Success,
  },
});
