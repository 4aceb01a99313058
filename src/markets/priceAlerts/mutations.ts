/*
 * Creates, changes and archives alerts and keeps the cached list in step. Each request is paired
 * with a check that reads the alerts back, so an unclear answer can be settled by what the backend
 * really holds. The three hooks share `useAlertMutation`, which updates the list and then calls
 * the outcomes of the caller.
 */
import { getCommonPairName } from '@frontend/formatting-core';
import {
  createMarketAlertTrigger,
  GoneError,
  getMarketAlertTriggers,
  getMarketAlertTriggersCacheKeys,
  invalidateOperations,
  type MarketAlertTrigger,
  type NewMarketAlertTrigger,
  removeOnce,
  selectResult,
  sendOnce,
  setMarketAlertTriggerState,
  showChange,
  unlessGone,
  updateMarketAlertTrigger,
} from '@frontend/zweb-internal-handlers';
import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';
import { type PriceAlertInput, toTrigger } from './trigger';

interface Outcomes {
  onSuccess?: () => void;
  onError?: (error: Error) => void;
}

/** Fails where the backend tells only some of them, and it isn't among those. */
async function hasAlert(isMeant: (alert: MarketAlertTrigger) => boolean, pair?: string) {
  // Reads a single page of at most 100 alerts. With a pair only its alerts count towards that;
  // `isGone` knows just an id and searches them all.
  const query = { market_pair_name: pair, limit: 100, alert_type: 'consumer' };
  const { items, next_offset } = selectResult(await getMarketAlertTriggers({ query }));
  const isThere = items.some(isMeant);
  // If more alerts follow, not finding one proves nothing, and a plain false would make `isGone`
  // call a living alert gone. A hit is certain either way, so it is returned even when there are
  // more.
  if (!isThere && Number(next_offset) > 0) throw new Error('There are more alerts than were told');
  return isThere;
}

/**
 * The values are compared as numbers, so "210" and "210.0" are the same price. The direction has
 * to match too: rising to 210 and falling to 210 are different alerts.
 */
const haveSamePrice = (one: NewMarketAlertTrigger, other: NewMarketAlertTrigger) =>
  one.condition.predicate === other.condition.predicate &&
  Number(one.condition.right.value) === Number(other.condition.right.value);

/** Whether an alert waits for the same price. */
const isWaiting = (sent: NewMarketAlertTrigger & { id?: string }) =>
  hasAlert(
    (alert) => (sent.id === undefined || alert.id === sent.id) && haveSamePrice(alert, sent),
    sent.condition.left.pair_name,
  );

/** Sent again, it might be there twice. */
const createOnce = (request: { payload: NewMarketAlertTrigger }) =>
  sendOnce(
    () => createMarketAlertTrigger(request),
    () => isWaiting(request.payload),
  );

/**
 * If the alerts can't be read, this rejects and doesn't answer that the alert is gone.
 */
const isGone = async (id: string) => !(await hasAlert((alert) => alert.id === id));

/**
 * The payload carries an id here, so `isWaiting` accepts only this alert and not another that
 * waits for the same price.
 */
const update = (request: { payload: MarketAlertTrigger }) =>
  unlessGone(
    () =>
      sendOnce(
        () => updateMarketAlertTrigger(request),
        () => isWaiting(request.payload),
      ),
    () => isGone(request.payload.id),
  );

/**
 * Deleting sets the state to `archived`. The check counts on archived alerts being absent from
 * what `hasAlert` reads.
 */
const archive = ({ id }: { id: string }) =>
  removeOnce(
    () => setMarketAlertTriggerState({ payload: { ids: [id], state: 'archived' } }),
    () => isGone(id),
  );

/** The backend doesn't tell the id of a new one, so that comes with the list. */
const rereadAlerts = (queryClient: QueryClient) =>
  invalidateOperations(queryClient, [getMarketAlertTriggersCacheKeys()]);

/** A success shows in the list and at the bell of every pair. */
function useAlertMutation<Input>(
  send: (input: Input) => Promise<unknown>,
  outcomes: Outcomes,
  show: (queryClient: QueryClient, input: Input) => Promise<void>,
) {
  const queryClient = useQueryClient();
  // Callbacks given to `useMutation` itself, unlike those given to `mutate`, still run when the
  // component has unmounted. A row that has left the list can therefore still report its deletion.
  return useMutation({
    mutationFn: send,
    onSuccess(_answer, input) {
      // Not awaited, so the toast and the navigation don't wait for the list.
      void show(queryClient, input);
      outcomes.onSuccess?.();
    },
    onError(error) {
      // The cached list may still hold the alert that is gone, so it is read again; other errors
      // leave the list as it is.
      if (error instanceof GoneError) void rereadAlerts(queryClient);
      outcomes.onError?.(error);
    },
  });
}

/**
 * Lays the payload over the alert with the same id and keeps the fields that the payload lacks. An
 * alert that already has the new price stays the same object.
 */
const showUpdate = (queryClient: QueryClient, { payload }: { payload: MarketAlertTrigger }) =>
  showChange(queryClient, getMarketAlertTriggers, ({ items, ...page }) => ({
    ...page,
    items: items.map((alert) =>
      alert.id === payload.id && !haveSamePrice(alert, payload) ? { ...alert, ...payload } : alert,
    ),
  }));

const showWithout = (queryClient: QueryClient, { id }: { id: string }) =>
  showChange(queryClient, getMarketAlertTriggers, ({ items, ...page }) => ({
    ...page,
    items: items.filter((alert) => alert.id !== id),
  }));

/** The caller learns of a failure through `onError` and `isError`. */
const settled = (request: Promise<unknown>): Promise<void> =>
  request.then(
    () => undefined,
    () => undefined,
  );

export function useCreatePriceAlert(options: Outcomes = {}) {
  const { mutateAsync, isPending, isError } = useAlertMutation(createOnce, options, rereadAlerts);
  // The returned promise resolves after a failure as well, so the mutex of the creation screen can
  // wait for it without a catch.
  const addAlert = (input: PriceAlertInput) =>
    settled(
      mutateAsync({
        payload: toTrigger(getCommonPairName(`${input.asset}/${input.quote}`), input),
      }),
    );
  return { addAlert, isPending, isError };
}

export function useUpdatePriceAlert(options: Outcomes = {}) {
  const { mutateAsync, isPending, isError } = useAlertMutation(update, options, showUpdate);
  // The id travels in the payload because `isWaiting`, `isGone` and `showUpdate` all find the
  // alert by it.
  const updateAlert = (id: string, input: PriceAlertInput) =>
    settled(mutateAsync({ payload: { id, ...toTrigger(`${input.asset}/${input.quote}`, input) } }));
  return { updateAlert, isPending, isError };
}

/**
 * Returns the whole mutation: the row starts it with `mutate`, which doesn't throw on failure, and
 * reads `isPending` for its spinner.
 */
export const useArchivePriceAlertMutation = (options: Outcomes = {}) =>
  useAlertMutation(archive, options, showWithout);
