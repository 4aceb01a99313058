import { getRandomValues } from 'expo-crypto';
import { subtle } from './subtle';

/** Phones' script engines have no Web Cryptography. */
export function installWebCrypto(): void {
  const { crypto } = globalThis;
  if (typeof crypto?.subtle?.importKey === 'function') return;
  const value = { ...crypto, getRandomValues, subtle };
  Object.defineProperty(globalThis, 'crypto', { configurable: true, value });
}
