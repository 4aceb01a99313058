/*
 * Wraps the two steps of placing an order as mutations. Accepting a quote gives the request to
 * sign; creating the order with that signature then hands the root key over for invalidation.
 */
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { dexTradingQueryKeys } from '../queryKeys';
import { acceptQuote, createOrder } from './placeOrder';

export const useDexAcceptQuoteMutation = () =>
  useMutation({
    mutationFn: async (input: Parameters<typeof acceptQuote>[0]) => ({
      result: { swapRequest: await acceptQuote(input) },
    }),
  });

export function useDexCreateOrderFromQuoteMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: createOrder,
    onSuccess: () => invalidateOperations(queryClient, [dexTradingQueryKeys.all]),
  });
}
