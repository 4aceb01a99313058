import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import {
  listTwoFactorConfigurationsCacheKeys,
  removeTwoFactorConfigurationV2,
  useReadSettings,
} from './operations';
import { requestOptions } from './requestOptions';

export const useAreSettingsLocked = (): boolean =>
  useReadSettings({ params: { options: requestOptions } }).data?.settings_lock ?? false;

interface Removal {
  id: string;
  stepUpToken: string;
}

type RemovalCallbacks = Pick<UseMutationOptions<unknown, Error, Removal>, 'onSuccess' | 'onError'>;

export function useRemoveTwoFactorConfiguration(callbacks: RemovalCallbacks = {}) {
  const queryClient = useQueryClient();
  return useMutation({
    ...callbacks,
    mutationFn: ({ id, stepUpToken }: Removal) =>
      removeTwoFactorConfigurationV2({
        path: { id },
        payload: { step_up: stepUpToken },
        options: requestOptions,
      }),
    // Exact, since the same words begin the keys of the slots and their one-time challenges.
    onSettled: () => {
      void queryClient.invalidateQueries({
        queryKey: listTwoFactorConfigurationsCacheKeys(),
        exact: true,
      });
    },
  });
}
