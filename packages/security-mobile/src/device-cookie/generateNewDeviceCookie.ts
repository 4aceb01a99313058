import { keychain, toBase64Url } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomValues } from 'expo-crypto';

const SECRET_BYTES = 32;

/** Whoever knows it can pass for this phone, so it is not the id that analytics are given. */
async function getDeviceSecret(): Promise<string> {
  const stored = await keychain.getDeviceSecret();
  if (stored) return stored;
  const secret = bytesToHex(getRandomValues(new Uint8Array(SECRET_BYTES)));
  await keychain.saveDeviceSecret(secret);
  return secret;
}

/** The same on one phone, every time. */
export async function generateNewDeviceCookie(): Promise<string> {
  getLogger('generateNewDeviceCookie').info('starting generateNewDeviceCookie');
  return toBase64Url(sha256(utf8ToBytes(await getDeviceSecret())));
}
