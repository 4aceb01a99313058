import { getCommonPairName } from '@frontend/formatting-core';
import {
  createMarketAlertTrigger,
  getMarketAlertTriggers,
  getMarketAlertTriggersCacheKeys,
  invalidateOperations,
  type MarketAlertTrigger,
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

const PAGE_SIZE = 100;
const MOST_PAGES = 10;

/** The backend may give fewer at once than it is asked for. What isn't on the first page is no less there. */
async function listAlerts(pair?: string): Promise<MarketAlertTrigger[]> {
  const query = { market_pair_name: pair, limit: PAGE_SIZE, alert_type: 'consumer' };
  const alerts: MarketAlertTrigger[] = [];
  let offset: string | number | undefined;
  for (let page = 0; page < MOST_PAGES; page += 1) {
    const answer = selectResult(await getMarketAlertTriggers({ query: { ...query, offset } }));
    alerts.push(...answer.items);
    offset = answer.next_offset;
    if (!(Number(offset) > 0)) return alerts;
  }
  throw new Error('There are more alerts than can be looked through');
}

/** Whether an alert waits for the same price. */
async function isWaiting({ condition, id }: NewMarketAlertTrigger & { id?: string }) {
  const alerts = await listAlerts(condition.left.pair_name);
  return alerts.some(
    ({ condition: { predicate, right }, ...alert }) =>
      (id === undefined || alert.id === id) &&
      predicate === condition.predicate &&
      Number(right.value) === Number(condition.right.value),
  );
}

/** Sent again, it might be there twice. */
const createOnce = (request: { payload: NewMarketAlertTrigger }) =>
  sendOnce(
    () => createMarketAlertTrigger(request),
    () => isWaiting(request.payload),
  );

const update = (request: { payload: MarketAlertTrigger }) =>
  sendOnce(
    () => updateMarketAlertTrigger(request),
    () => isWaiting(request.payload),
  );

const archive = ({ id }: { id: string }) =>
  sendOnce(
    () => setMarketAlertTriggerState({ payload: { ids: [id], state: 'archived' } }),
    async () => !(await listAlerts()).some((alert) => alert.id === id),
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
  const { mutateAsync, isPending, isError } = useAlertMutation(update, options);
  const updateAlert = (id: string, input: PriceAlertInput) =>
    settled(mutateAsync({ payload: { id, ...toTrigger(`${input.asset}/${input.quote}`, input) } }));
  return { updateAlert, isPending, isError };
}

export const useArchivePriceAlertMutation = (options: Outcomes = {}) =>
  useAlertMutation(archive, options);
