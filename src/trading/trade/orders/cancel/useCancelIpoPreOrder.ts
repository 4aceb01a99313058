import { isRefusal } from '@frontend/zweb-request';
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
    mutationFn: (reference: IpoPreOrderReference) => service.cancelIpoPreOrder(reference),
    // The panel is gone by now, and with it any callback that was handed to `mutate`.
    async onSuccess(_order, { ipoId }) {
      await new Promise((resolve) => setTimeout(resolve, SETTLING_MS));
      await Promise.all([
        invalidate(ipoKeys.preOrders(service.assetClass)),
        invalidate(ipoKeys.preOrder(service.assetClass, ipoId)),
      ]);
      announceCancelled(t('EQUITIES.IPO.PRE_ORDER_CANCEL_SUCCESS_TOAST'));
    },
    async onError(error, { ipoId }) {
      void invalidate(ipoKeys.list(service.assetClass));
      void invalidate(ipoKeys.preOrders(service.assetClass));
      if (isRefusal(error)) {
        void invalidate(ipoKeys.preOrder(service.assetClass, ipoId));
        announceNotCancelled();
        return;
      }
      // If only the answer was lost, the pre-order itself shows it.
      const isLive = await queryClient
        .fetchQuery({
          ...service.getUserIpoPreOrderQueryOptions(ipoId),
          queryKey: ipoKeys.preOrder(service.assetClass, ipoId),
          staleTime: 0,
          networkMode: 'always',
        })
        .then((order) => order !== null && filterActiveIpoPreOrders([order]).length > 0)
        .catch(() => true);
      if (isLive) announceUnknown();
      else announceCancelled(t('EQUITIES.IPO.PRE_ORDER_CANCEL_SUCCESS_TOAST'));
    },
  });
}
