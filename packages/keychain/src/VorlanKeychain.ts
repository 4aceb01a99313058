import { getLogger } from '@frontend/logger';
import { HybridVorlanKeychain, type SignedToken } from './hybridKeychain';
import {
  getSecureItem,
  getSupportedBiometryType,
  removeSecureItem,
  type SecureItem,
  setSecureItem,
} from './secureStore';

const signLogger = getLogger('signJWT');

interface GenericPassword {
  username: string;
  password: string;
  service: string;
}

async function getGenericPassword(item: SecureItem): Promise<GenericPassword | false> {
  const stored = await getSecureItem(item);
  return stored === null ? false : JSON.parse(stored);
}

/** Signs a payload with the device identifier that the maker's Android apps share. */
export async function signJWT(payload: Record<string, unknown>): Promise<SignedToken> {
  let deviceId: string;
  try {
    deviceId = await HybridVorlanKeychain.getAndroidSharedDeviceId();
  } catch (error) {
    signLogger.error('Could not get a dev cookie.', { error: String(error) });
    return { data: null, error: 'Failed to get a dev cookie' };
  }
  return HybridVorlanKeychain.signJWTAndroid(payload, deviceId);
}

export const VorlanKeychain = {
  setGenericPassword: (username: string, password: string, item: SecureItem) =>
    setSecureItem(item, JSON.stringify({ username, password, service: item.service })),
  getGenericPassword,
  resetGenericPassword: removeSecureItem,
  getSupportedBiometryType,
  getCookieFromApp: HybridVorlanKeychain.getCookieFromApp,
  getCurrentAppCookies: HybridVorlanKeychain.getCurrentAppCookies,
  setCurrentAppCookies: HybridVorlanKeychain.setCurrentAppCookies,
  setCookieInApp: HybridVorlanKeychain.setCookieInApp,
  signJWT,
};
