/*
 * Wraps the passkey library so that creating and signing share one path: check for support, ask,
 * and turn the credential into JSON text.
 */
import type { PasskeyCreation, PasskeyRequest } from '@frontend/zweb-internal-handlers';
import { create, get, isSupported } from 'react-native-passkeys';
import { PasskeyError, PasskeyErrorCode, toPasskeyError } from './passkeyErrors';

async function prompt(ask: () => Promise<object | null>): Promise<string> {
  if (!isSupported()) throw new PasskeyError(PasskeyErrorCode.NotSupported);
  // Converted here so that callers can rely on `code` whatever shape the platform's own error has.
  const credential = await ask().catch((error) => Promise.reject(toPasskeyError(error)));
  // A prompt may also end without an error and without a credential, which counts as cancelled.
  if (!credential) throw new PasskeyError(PasskeyErrorCode.UserCancelled);
  return JSON.stringify(credential);
}

/** The device's passkey prompts. Each gives the text that the backend verifies, or a `PasskeyError`. */
export const PasskeysMobileNative = {
  isSupported: () => isSupported(),
  create: (challenge: PasskeyCreation) => prompt(() => create(challenge)),
  authenticate: (challenge: PasskeyRequest) => prompt(() => get(challenge)),
};

export const PasskeysMobile = PasskeysMobileNative;
