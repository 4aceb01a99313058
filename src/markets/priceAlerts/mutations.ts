import { getCommonPairName } from '@frontend/formatting-core';
import {
  createMarketAlertTrigger,
  getMarketAlertTriggersCacheKeys,
  invalidateOperations,
  setMarketAlertTriggerState,
  updateMarketAlertTrigger,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type PriceAlertInput, toTrigger } from './trigger';

interface Outcomes {
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

/** A success refreshes the list and the bell of every pair. */
function useAlertMutation<Input>(send: (input: Input) => Promise<unknown>, outcomes: Outcomes) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: send,
    onSuccess() {
      void invalidateOperations(queryClient, [getMarketAlertTriggersCacheKeys()]);
      outcomes.onSuccess?.();
    },
    onError: (error) => outcomes.onError?.(error),
  });
}

/** The caller learns of a failure through `onError` and `isError`. */
const settled = (request: Promise<unknown>): Promise<void> =>
  request.then(
    () => undefined,
    () => undefined,
  );

export function useCreatePriceAlert(options: Outcomes = {}) {
  const { mutateAsync, isPending, isError } = useAlertMutation(createMarketAlertTrigger, options);
  const addAlert = (input: PriceAlertInput) =>
    settled(
      mutateAsync({
        payload: toTrigger(getCommonPairName(`${input.asset}/${input.quote}`), input),
      }),
    );
  return { addAlert, isPending, isError };
}

export function useUpdatePriceAlert(options: Outcomes = {}) {
  const { mutateAsync, isPending, isError } = useAlertMutation(updateMarketAlertTrigger, options);
  const updateAlert = (id: string, input: PriceAlertInput) =>
    settled(mutateAsync({ payload: { id, ...toTrigger(`${input.asset}/${input.quote}`, input) } }));
  return { updateAlert, isPending, isError };
}

export const useArchivePriceAlertMutation = (options: Pick<Outcomes, 'onSuccess'> = {}) =>
  useAlertMutation(
    ({ id }: { id: string }) =>
      setMarketAlertTriggerState({ payload: { ids: [id], state: 'archived' } }),
    options,
  );
