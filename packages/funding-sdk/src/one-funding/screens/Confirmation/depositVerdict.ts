import type { Verdict } from '@frontend/money-action';
import { type FundingStatusEntry, selectResult } from '@frontend/zweb-internal-handlers';
import { FundingSDKTransactionStatus } from '../../../core/constants';
import { listDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

/** Of a deposit that its provider ends within moments. */
export function toDepositVerdict(entry?: FundingStatusEntry): Verdict<FundingStatusEntry> {
  if (entry?.status === FundingSDKTransactionStatus.Success)
    return { status: 'succeeded', result: entry };
  return entry?.status === FundingSDKTransactionStatus.Failure
    ? { status: 'failed', error: new Error('The deposit failed') }
    : { status: 'pending' };
}

export async function findDeposit(request_id: string) {
  const answer = await listDepositStatus({ query: { request_id }, options: requestOptions });
  return selectResult(answer)?.find((each) => each.request_id === request_id);
}

export const toDepositSuccess = ({ id, amount, status }: FundingStatusEntry) => ({
  routeParams: {
    transactionId: id,
    amount: amount?.toString(),
    isPending: status !== FundingSDKTransactionStatus.Success,
  },
});
