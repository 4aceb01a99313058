import { useMutation, useQueryClient } from '@tanstack/react-query';
import { dexTradingQueryKeys } from '../queryKeys';
import { acceptQuote, createOrder } from './placeOrder';

/** Offline, a step fails at once: it must not start by itself when the network is back. */
const networkMode = 'always';

export const useDexAcceptQuoteMutation = () =>
  useMutation({
    networkMode,
    mutationFn: async (input: Parameters<typeof acceptQuote>[0]) => ({
      result: { swapRequest: await acceptQuote(input) },
    }),
  });

export function useDexCreateOrderFromQuoteMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    networkMode,
    mutationFn: createOrder,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: dexTradingQueryKeys.all }),
  });
}
