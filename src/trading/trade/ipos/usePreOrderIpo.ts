/*
 * Places a pre-order through useMoneyAction and brings the cached queries up to date afterwards. A
 * request goes to the service in submit; if its answer is lost, readStatus looks for the pre-order
 * under the company's id instead. Both ways give the same shape of result, so onOutcome can treat
 * them alike. It refreshes the list of companies after a failure, and the customer's pre-orders
 * after a success before it calls onSuccess.
 */
import { useMoneyAction } from '@frontend/money-action';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useRefusalCheck } from '../router/useRefusalCheck';
import { ipoKeys, useIposService } from './iposService';
import { isIpoPreOrderLive } from './rules';
import type { IpoPreOrderRequest, IpoPreOrderResult } from './types';

interface Options {
  /** Once the customer's pre-orders are known to be out of date. */
  onSuccess: (result: IpoPreOrderResult) => void;
}

/** A customer has one pre-order of a company, so a lost answer is found by the company. */
export function usePreOrderIpo({ onSuccess }: Options) {
  const queryClient = useQueryClient();
  const { service } = useIposService();
  // Part of the query keys used below. They have to be built with the same class as in the hooks
  // that read these queries, or the refresh would miss them.
  const { assetClass } = service;
  const { checkRefusal } = useRefusalCheck();
  const invalidate = (...keys: string[][]) => invalidateOperations(queryClient, keys);
  return useMoneyAction<IpoPreOrderRequest, { ipoId: string; order: IpoPreOrderResult }>({
    // The id is known before anything is sent, so it can still identify the order when no answer
    // comes back. It is the value that readStatus receives.
    referenceOf: ({ ipoId }) => ipoId,
    async submit(request) {
      const order = await service.preOrderIpo(request);
      // The ipoId travels with the result because onOutcome sees only the outcome, not the
      // request, and needs the id for the query key.
      return { status: 'succeeded', result: { ipoId: request.ipoId, order } };
    },
    async readStatus(ipoId) {
      // Calls queryFn directly, so React Query can't answer with a cached result from before the
      // order was sent.
      const preOrder = await service.getUserIpoPreOrderQueryOptions(ipoId).queryFn();
      // An earlier pre-order that was cancelled or has expired is still returned as the latest
      // one. Without the check for live ones it would pass for the order that was just sent.
      if (preOrder && isIpoPreOrderLive(preOrder)) {
        // IpoPreOrder carries no external id, so a result found this way can be identified only by
        // its preOrderId.
        const order = { preOrderId: preOrder.id, externalId: '' };
        return { status: 'succeeded', result: { ipoId, order } };
      }
      // Reached when the customer has no pre-order of this company, or only one that is no longer
      // live.
      return { status: 'notMade', error: new Error('The pre-order did not arrive') };
    },
    onOutcome(outcome) {
      if (outcome.status === 'failed') {
        // The list holds each company's status, which may have changed since it was loaded, for
        // example when the company has stopped taking pre-orders.
        void invalidate(ipoKeys.list(assetClass));
        if (getApiErrorCode(outcome.error) === 'Permission denied') checkRefusal();
      }
      // A failure ends here too, once its refresh has been started. The lines below rely on
      // outcome.result, which belongs to a success.
      if (outcome.status !== 'succeeded') return;
      const { ipoId, order } = outcome.result;
      const preOrder = ipoKeys.preOrder(assetClass, ipoId);
      // Its page waits for it, and no longer knows of none.
      void queryClient.resetQueries({ queryKey: preOrder });
      // Marks both the customer's list and the single pre-order as stale. Neither refresh is
      // awaited, so onSuccess runs at once and the fresh data may arrive after it.
      void invalidate(ipoKeys.preOrders(assetClass), preOrder);
      onSuccess(order);
    },
  });
}
