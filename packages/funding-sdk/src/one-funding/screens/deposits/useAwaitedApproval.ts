import { openProviderPage } from '@frontend/linking';
import { useEffect } from 'react';
import { FundingSDKTransactionStatus as Status } from '../../../core/constants';
import { useOneFundingRouteParams } from '../../context';
import { toDepositSuccess } from '../Confirmation/depositVerdict';
import { useOneFundingSend } from '../shared';
import { useFollowedDeposit } from './useFollowedDeposit';

const POLL_INTERVAL_MS = 2000;

/**
 * Follows the deposit that has just been made, while the customer approves it elsewhere, and sends
 * SUCCESS once it has arrived. Only the backend's word counts: not what the provider's page ends with.
 */
export function useAwaitedApproval(onNotOpened: () => void) {
  const send = useOneFundingSend();
  const { transaction } = useOneFundingRouteParams();
  const followed = useFollowedDeposit(transaction?.id, POLL_INTERVAL_MS);
  const deposit = followed.deposit ?? transaction;
  const status = deposit?.status;

  useEffect(() => {
    if (deposit && status === Status.Success)
      send({ type: 'SUCCESS', ...toDepositSuccess(deposit) });
  }, [status, deposit, send]);

  const url = deposit?.payment_url;
  return {
    hasFailed: status === Status.Failure,
    /** Missing where the provider has no page of its own. */
    openProvider: url
      ? () => void openProviderPage(url).then(() => followed.refetch(), onNotOpened)
      : undefined,
  };
}
