/*
 * Joins the device's passkey prompts to the backend calls around them. Creating needs a step-up
 * token and hands the prompt to `useSetupPasskey` as `attest`; signing takes a challenge and gives
 * back the credential as text.
 */
import { SECRET_MUTATION, useSetupPasskey } from '@frontend/accounts-sdk';
import type { PasskeyRequest } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { getDeviceName } from '../deviceName';
import { requestOptions } from '../initiator';
import { getPasskeyChallenge } from '../operations';
import { PasskeysMobile } from './PasskeysMobileNative';

export const isPasskeySupported = () => PasskeysMobile.isSupported();

/** Makes a passkey on this device and registers it. `replaces` is a method that then goes. */
export function useCreatePasskey() {
  const { mutateAsync } = useSetupPasskey();
  return (stepUpToken: string, replaces?: string) =>
    mutateAsync({
      stepUpToken,
      replaces,
      name: getDeviceName('Web browser'),
      attest: PasskeysMobile.create,
    });
}

/** Signs a challenge with a passkey. */
export const useAuthenticatePasskey = () =>
  useMutation({
    ...SECRET_MUTATION,
    // The challenge comes from the caller here, whereas `signInChallengeWithPasskey` fetches its
    // own.
    mutationFn: (challenge: PasskeyRequest) => PasskeysMobile.authenticate(challenge),
  });

/**
 * Asks for a new challenge on each call, then opens the prompt. A prompt that fails or is
 * cancelled rejects with a `PasskeyError`.
 */
export async function signInChallengeWithPasskey(): Promise<string> {
  const { data } = await getPasskeyChallenge({ options: requestOptions });
  return PasskeysMobile.authenticate(data.result);
}
