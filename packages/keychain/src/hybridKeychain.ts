import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { keychain } from './keychain';

export interface CookieAnswer {
  data?: string;
}

export interface SignedToken {
  data: string | null;
  error?: string;
}

export const toBase64Url = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

const encodePart = (part: object) => toBase64Url(utf8ToBytes(JSON.stringify(part)));

/** Only a native content provider, guarded by the maker's signature, could do this safely. */
const cannotReach = (packageName: string) =>
  Promise.reject(new Error(`Cannot reach ${packageName}: sharing between apps needs native code`));

/**
 * The device's identity. It has one cookie, which is the same for every target, and is the secret
 * that both this device and the backend know.
 */
export const HybridVorlanKeychain = {
  async getAndroidSharedDeviceId(): Promise<string> {
    const cookie = await keychain.getDeviceCookie();
    if (!cookie) throw new Error('This device has no cookie yet');
    return cookie;
  },

  async signJWTAndroid(payload: object, deviceId: string): Promise<SignedToken> {
    const content = `${encodePart({ alg: 'HS256', typ: 'JWT' })}.${encodePart(payload)}`;
    const signature = hmac(sha256, utf8ToBytes(deviceId), utf8ToBytes(content));
    return { data: `${content}.${toBase64Url(signature)}` };
  },

  getCurrentAppCookies: async (_target: string): Promise<CookieAnswer> => ({
    data: (await keychain.getDeviceCookie()) ?? undefined,
  }),
  setCurrentAppCookies: (_target: string, cookie: string) => keychain.saveDeviceCookie(cookie),
  getCookieFromApp: (packageName: string, _target: string): Promise<CookieAnswer> =>
    cannotReach(packageName),
  setCookieInApp: (packageName: string, _target: string, _cookie: string): Promise<void> =>
    cannotReach(packageName),
};
