import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { type QueryKey, useMutation, useQueryClient } from '@tanstack/react-query';
import * as rfqs from './operations/rfqs';

/** Lists what the action changes anew, also after a failure: it may have had an effect. */
function useOfferAction<Request, Answer>(
  mutationFn: (request: Request) => Promise<Answer>,
  queryKey: QueryKey,
) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (request: Request) => mutationFn(request),
    onSettled: () => invalidateOperations(queryClient, [queryKey]),
  });
}

export const useCancelOffer = () => useOfferAction(rfqs.cancelOffer, rfqs.getOpenRfqsCacheKeys());
export const usePlaceOffer = () => useOfferAction(rfqs.placeOffer, rfqs.getOpenOffersCacheKeys());
export const useAcceptOfferOnUserRfq = () =>
  useOfferAction(rfqs.acceptOfferOnUserRfq, rfqs.getOpenRfqsCacheKeys());
export const useCancelUserRfq = () =>
  useOfferAction(rfqs.cancelUserRfq, rfqs.getOpenRfqsCacheKeys());
