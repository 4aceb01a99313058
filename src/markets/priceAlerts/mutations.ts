import { getCommonPairName } from '@frontend/formatting-core';
import {
  createMarketAlertTrigger,
  getMarketAlertTriggers,
  getMarketAlertTriggersCacheKeys,
  invalidateOperations,
  type NewMarketAlertTrigger,
  selectResult,
  sendOnce,
  setMarketAlertTriggerState,
  updateMarketAlertTrigger,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type PriceAlertInput, toTrigger } from './trigger';

interface Outcomes {
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

const MOST_ALERTS = 100;

/** Whether an alert waits for the same price. Sent again, it might be there twice. */
async function isWaiting({ condition }: NewMarketAlertTrigger): Promise<boolean> {
  const query = { market_pair_name: condition.left.pair_name, limit: MOST_ALERTS };
  const { items } = selectResult(
    await getMarketAlertTriggers({ query: { ...query, alert_type: 'consumer' } }),
  );
  return items.some(
    ({ condition: { predicate, right } }) =>
      predicate === condition.predicate && Number(right.value) === Number(condition.right.value),
  );
}

const createOnce = (request: { payload: NewMarketAlertTrigger }) =>
  sendOnce(
    () => createMarketAlertTrigger(request),
    () => isWaiting(request.payload),
  );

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
  const { mutateAsync, isPending, isError } = useAlertMutation(createOnce, options);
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
