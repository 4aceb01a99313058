/*
 * Cancels a pre-order and tells the customer how it went, independently of the panel that started
 * it. The request goes out together with a check that reads the order back, and the result ends in
 * one of three announcements. Cached lists are marked stale on success and on failure.
 */
import { sendOnce, UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type IpoPreOrderReference, ipoKeys, useIposService } from '../../ipos/iposService';
import { filterActiveIpoPreOrders } from '../../ipos/rules';
import { announceCancelled, announceNotCancelled, announceUnknown } from './announcements';
import { t } from './texts';

/** Until the backend's lists know of a cancellation. */
const SETTLING_MS = 800;

export function useCancelIpoPreOrder() {
  const queryClient = useQueryClient();
  const { service } = useIposService();
  const invalidate = (queryKey: string[]) => queryClient.invalidateQueries({ queryKey });
  return useMutation({
    mutationFn: (reference: IpoPreOrderReference) =>
      sendOnce(
        () => service.cancelIpoPreOrder(reference),
        async () => {
          // No order at all, or one that is no longer active, both count as cancelled.
          const order = await service.getUserIpoPreOrderQueryOptions(reference.ipoId).queryFn();
          return order === null || filterActiveIpoPreOrders([order]).length === 0;
        },
      ),
    // The panel is gone by now, and with it any callback that was handed to `mutate`.
    async onSuccess(_order, { ipoId }) {
      // Refetching sooner could bring the cancelled order back into the lists. The toast waits for
      // the refetch as well, so it doesn't contradict what is on screen.
      await new Promise((resolve) => setTimeout(resolve, SETTLING_MS));
      await Promise.all([
        invalidate(ipoKeys.preOrders(service.assetClass)),
        invalidate(ipoKeys.preOrder(service.assetClass, ipoId)),
      ]);
      announceCancelled(t('EQUITIES.IPO.PRE_ORDER_CANCEL_SUCCESS_TOAST'));
    },
    // Not awaited, so the message comes at once. The list of offerings is refreshed here too, and
    // an unknown outcome is not reported as a failure.
    onError(error, { ipoId }) {
      void invalidate(ipoKeys.list(service.assetClass));
      void invalidate(ipoKeys.preOrders(service.assetClass));
      void invalidate(ipoKeys.preOrder(service.assetClass, ipoId));
      if (error instanceof UnknownOutcomeError) announceUnknown();
      else announceNotCancelled();
    },
  });
}
