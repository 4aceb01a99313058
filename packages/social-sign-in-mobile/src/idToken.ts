import { decodeJwtPayload } from '@frontend/guards/jwt';
import { base64urlnopad } from '@scure/base';
import { getRandomValues } from 'expo-crypto';

const NONCE_BYTES = 32;

export const createUrlSafeNonce = () =>
  base64urlnopad.encode(getRandomValues(new Uint8Array(NONCE_BYTES)));

/** Only to be shown: the backend is the one to check the token. */
export function getEmailFromIdToken(idToken: string): string | undefined {
  try {
    const { email } = decodeJwtPayload(idToken);
    return typeof email === 'string' ? email : undefined;
  } catch {
    return undefined;
  }
}
