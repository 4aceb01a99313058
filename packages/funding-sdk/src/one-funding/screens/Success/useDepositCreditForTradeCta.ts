/*
 * Looks up the status of one deposit for a short while to decide whether a trade can be offered.
 * React Query calls refetchInterval with the state of the query, and that callback both schedules
 * the second fetch and records in local state that the looking is over.
 */
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { FundingSDKTransactionStatus as Status } from '../../../core/constants';
import { useListDepositStatus } from '../../../operations';
import { isFinal, toStatusParams } from '../deposits/useFollowedDeposit';

const SECOND_LOOK_AFTER_MS = 5000;
const MAX_FETCHES = 2;

/** Whether a deposit can be traded with already. It is looked for twice at most. */
export function useDepositCreditForTradeCta({
  transactionId,
  shouldPoll,
}: {
  transactionId?: string;
  shouldPoll: boolean;
}) {
  const enabled = shouldPoll && Boolean(transactionId);
  const [isFinished, setIsFinished] = useState(false);
  const { data, isError, isFetching } = useListDepositStatus({
    params: toStatusParams(transactionId),
    options: {
      enabled,
      refetchInterval({ state }) {
        if (!enabled) return false;
        const status = state.data && selectResult(state.data)?.[0]?.status;
        // The count belongs to the query and not to this hook, so answers fetched for another user
        // of the same query use up the two looks as well.
        if (!isFinal(status) && state.dataUpdateCount < MAX_FETCHES) return SECOND_LOOK_AFTER_MS;
        setIsFinished(true);
        return false;
      },
    },
  });

  // With polling off or after an error, the status reads as Failure, which makes the deposit
  // neither pending nor credited.
  const status = enabled && !isError ? data?.[0]?.status : Status.Failure;
  const isDepositCredited = status === Status.Success;
  // A status that is still undefined, before the first answer, counts as open.
  const isOpen = !isDepositCredited && status !== Status.Failure;
  return { isDepositCreditPending: isOpen && (!isFinished || isFetching), isDepositCredited };
}
