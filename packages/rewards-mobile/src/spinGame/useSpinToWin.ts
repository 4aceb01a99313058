import { getLogger } from '@frontend/logger';
import { getSpinHistoryCacheKeys, spinToWin } from '@frontend/rewards-core';
import { watchCustomer } from '@frontend/storage';
import {
  invalidateOperations,
  type SpinRecord,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { requestOptions } from '../referrals/data/initiator';

const logger = getLogger('useSpinToWin');

/** Gets the coin that was won, or nothing. */
export type OnSpinSuccess = (asset: string | undefined) => void;

/** What goes wrong in the callback costs no spin. */
export function reportSpin(onSuccess: OnSpinSuccess | undefined, readSpin: () => SpinRecord): void {
  try {
    onSuccess?.(readSpin().prize?.payed_reward.asset);
  } catch (error) {
    logger.error('Error in onSuccess callback', { error });
  }
}

export function useSpinToWin(onSuccess?: OnSpinSuccess) {
  const queryClient = useQueryClient();
  const { mutateAsync, ...mutation } = useMutation({
    mutationFn: () => spinToWin({ query: { spin_version: 'V1' }, options: requestOptions }),
    onMutate: watchCustomer,
    onSuccess(answer, _, hasCustomerLeft) {
      // The coin would join the favourites of whoever has signed in since.
      if (!hasCustomerLeft()) reportSpin(onSuccess, () => selectResult(answer).spin);
    },
    onSettled: () => void invalidateOperations(queryClient, [getSpinHistoryCacheKeys()]),
  });
  return { ...mutation, spin: () => mutateAsync() };
}
