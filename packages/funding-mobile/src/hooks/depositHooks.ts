import { createZwebMutationOptions } from '@frontend/funding-sdk';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { canDepositFiatSelector } from '@frontend/onboarding-mobile';
import { useGetDepositsLimits } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useSelector } from 'react-redux';

export function useDepositAddressCreationMutation() {
  const { mutate, isPending, error, reset, isSuccess } = useMutation(
    createZwebMutationOptions.createDepositAddress(useQueryClient()),
  );
  return {
    generateAddressMutate: mutate,
    isCreatingAddress: isPending,
    depositAddressCreationError: error,
    depositAddressCreationErrorCode: error ? getApiErrorCode(error) : undefined,
    resetAddressGenerationState: reset,
    addressGeneratedSuccessfully: isSuccess,
  };
}

export function useEncodeDepositRequestMutation() {
  const { mutate, mutateAsync, isPending, data, reset, error } = useMutation(
    createZwebMutationOptions.encodeDepositRequest(useQueryClient()),
  );
  return {
    mutate,
    mutateAsync,
    isPending,
    depositRequest: data?.data.result.deposit_request,
    reset,
    error: error ? getApiErrorCode(error) : undefined,
  };
}

export function useGetDepositsLimitsOfAsset(asset: string) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const canDepositFiat = useSelector(canDepositFiatSelector);
  return useGetDepositsLimits({
    params: { query: { asset, full_precision: true } },
    options: { enabled: isAuthenticated && canDepositFiat },
  });
}
