import type {
  PasskeyCreation,
  StepUpProof,
  StepUpToken,
  TfaConfirmation,
} from '@frontend/zweb-internal-handlers';
import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import {
  confirmAccountTfa,
  createAccountTfa,
  createStepUpToken,
  getAccountSecretKeyInfo,
  listTwoFactorConfigurationsCacheKeys,
  removeTwoFactorConfigurationV2,
  useGetTwoFactorConfigurations,
  useReadSettings,
} from './operations';
import { requestOptions as options } from './requestOptions';

/** For a mutation that carries a code, a password or a token: the cache forgets it with its screen. */
export const SECRET_MUTATION = { gcTime: 0 } as const;

export type MutationCallbacks<Result, Variables> = Pick<
  UseMutationOptions<Result, Error, Variables>,
  'onSuccess' | 'onError'
>;

export const useAreSettingsLocked = (): boolean =>
  useReadSettings({
    params: { options },
    // Only a lock is asked about once more: it may have been lifted since, and most have none.
    options: { refetchOnMount: ({ state }) => state.data?.data.result.settings_lock === true },
  }).data?.settings_lock ?? false;

interface Confirmation extends Omit<TfaConfirmation, 'step_up'> {
  /** The sign-in slot unless given. */
  slot?: string;
}

export const useConfirmAccountTfa = (stepUpCode: string) =>
  useMutation({
    ...SECRET_MUTATION,
    mutationKey: ['account', 'confirmAccountTfa', stepUpCode],
    mutationFn: ({ slot = 'main', ...confirmation }: Confirmation) =>
      confirmAccountTfa({
        path: { id: slot },
        payload: { step_up: stepUpCode, ...confirmation },
        options,
      }),
  });

interface StepUp {
  scope: string;
  payload: StepUpProof;
}

export const useCreateStepUpToken = (callbacks: MutationCallbacks<StepUpToken, StepUp> = {}) =>
  useMutation({
    ...SECRET_MUTATION,
    ...callbacks,
    mutationFn: async ({ scope, payload }: StepUp) =>
      (await createStepUpToken({ path: { scope }, payload, options })).data.result,
  });

export function useGetAccountSecretKeyInfo() {
  const mutation = useMutation({
    ...SECRET_MUTATION,
    mutationFn: async (code: string) =>
      (await getAccountSecretKeyInfo({ headers: {}, payload: { code }, options })).data.result,
  });
  return {
    ...mutation,
    secretInfo: mutation.data,
    getAccountSecretKeyInfo: (code: string): void => mutation.mutate(code),
  };
}

/** A challenge can be answered once: fetch another after each attempt. */
export const useGetWebauthnStepUpChallenge = (
  id: string,
  { fetchOnlyOnce = false, enabled = true } = {},
) =>
  useGetTwoFactorConfigurations({
    params: { path: { id }, options },
    options: {
      enabled,
      refetchOnMount: true,
      ...(fetchOnlyOnce && { refetchOnReconnect: false, refetchOnWindowFocus: false }),
      select: ({ data }) => data.result.challenge,
    },
  });

interface PasskeySetup {
  stepUpToken: string;
  name: string;
  replaces?: string;
  /** Has the device make the passkey, and gives its attestation. */
  attest: (challenge: PasskeyCreation) => Promise<string>;
}

export const useSetupPasskey = () =>
  useMutation({
    ...SECRET_MUTATION,
    mutationFn: async ({ stepUpToken: step_up, attest, ...details }: PasskeySetup) => {
      const path = { id: 'main' };
      const begun = await createAccountTfa({
        path,
        payload: { step_up, type: 'webauthn' },
        options,
      });
      const { challenge } = begun.data.result;
      if (!challenge) throw new Error('The backend gave no challenge');
      const code = await attest(challenge);
      return confirmAccountTfa({ path, payload: { step_up, code, ...details }, options });
    },
  });

interface Removal {
  id: string;
  stepUpToken: string;
}

export function useRemoveTwoFactorConfiguration(
  callbacks: MutationCallbacks<unknown, Removal> = {},
) {
  const queryClient = useQueryClient();
  return useMutation({
    ...SECRET_MUTATION,
    ...callbacks,
    mutationFn: ({ id, stepUpToken }: Removal) =>
      removeTwoFactorConfigurationV2({ path: { id }, payload: { step_up: stepUpToken }, options }),
    // Exact, since the same words begin the keys of the slots and their one-time challenges.
    onSettled: () => {
      void queryClient.invalidateQueries({
        queryKey: listTwoFactorConfigurationsCacheKeys(),
        exact: true,
      });
    },
  });
}
