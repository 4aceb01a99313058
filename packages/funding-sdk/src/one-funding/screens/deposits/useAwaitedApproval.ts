import { openProviderPage } from '@frontend/linking';
import { portfolioKeys } from '@frontend/money-action';
import { invalidateOperations, selectResult } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { FundingSDKTransactionStatus as Status } from '../../../core/constants';
import { useListDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingRouteParams } from '../../context';
import { FUNDING_QUERY_KEYS } from '../../data/fundingData/useInvalidateFundingSDK';
import { toDepositSuccess } from '../Confirmation/depositVerdict';
import { useOneFundingSend } from '../shared';

const POLL_INTERVAL_MS = 2000;

const isFinal = (status: string | undefined) =>
  status === Status.Success || status === Status.Failure;

/**
 * Follows the deposit that has just been made, while the customer approves it elsewhere, and sends
 * SUCCESS once it has arrived. Only the backend's word counts: not what the provider's page ends with.
 */
export function useAwaitedApproval(onNotOpened: () => void) {
  const send = useOneFundingSend();
  const queryClient = useQueryClient();
  const { transaction } = useOneFundingRouteParams();
  const { data, refetch } = useListDepositStatus({
    params: { query: { tx_ids: [transaction?.id] }, options: requestOptions },
    options: {
      enabled: transaction?.id !== undefined,
      refetchInterval: ({ state }) =>
        !isFinal(state.data && selectResult(state.data)?.[0]?.status) && POLL_INTERVAL_MS,
    },
  });
  const deposit = data?.find(({ id }) => id === transaction?.id) ?? transaction;
  const status = deposit?.status;

  useEffect(() => {
    if (!isFinal(status)) return;
    void invalidateOperations(queryClient, [...portfolioKeys(), ...FUNDING_QUERY_KEYS.MOVEMENTS]);
    if (deposit && status === Status.Success)
      send({ type: 'SUCCESS', ...toDepositSuccess(deposit) });
  }, [status, deposit, queryClient, send]);

  const url = deposit?.payment_url;
  return {
    hasFailed: status === Status.Failure,
    /** Missing where the provider has no page of its own. */
    openProvider: url
      ? () => void openProviderPage(url).then(() => refetch(), onNotOpened)
      : undefined,
  };
}
