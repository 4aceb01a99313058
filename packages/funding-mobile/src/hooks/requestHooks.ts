import { getCommonAssetName } from '@frontend/formatting-core';
import { getApiErrorCode, getApiErrors } from '@frontend/monorepo-api-legacy';
import {
  cancelPeerToPeerTransfer,
  getWithdrawalMethodsCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';

export const useCancelPeerToPeerTransaction = () =>
  useMutation({
    mutationKey: ['cancelp2p'],
    mutationFn: (id: string) => cancelPeerToPeerTransfer({ path: { id } }),
  });

export function useInvalidateAssetWithdrawalMethods(asset?: string) {
  const queryClient = useQueryClient();
  return () => {
    if (!asset) return;
    const queryKey = getWithdrawalMethodsCacheKeys({ query: { asset: getCommonAssetName(asset) } });
    void queryClient.invalidateQueries({ queryKey });
  };
}

export const useParseZwebError = (error?: unknown) =>
  error ? { error: getApiErrorCode(error), errors: getApiErrors(error) } : {};
