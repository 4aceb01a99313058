import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomValues } from 'expo-crypto';
import { seal, unseal } from './aesGcm';

const VERSION = 'v1';
const SALT_BYTES = 16;
const NONCE_BYTES = 12;
/** Slow enough against guessed passcodes, quick enough for a phone's script engine at start. */
const KEY_ROUNDS = 10_000;

// The platform's `getRandomBytes` falls back to `Math.random` in development builds.
const randomBytes = (length: number) => getRandomValues(new Uint8Array(length));

interface DerivedKey {
  passcode: string;
  salt: string;
  key: Promise<Uint8Array>;
}

/** The last derived key, so that each write does not pay for the derivation again. */
let cached: DerivedKey | undefined;

function deriveKey(passcode: string, salt?: string): DerivedKey {
  if (cached?.passcode === passcode && (salt === undefined || cached.salt === salt)) return cached;
  const saltBytes = salt === undefined ? randomBytes(SALT_BYTES) : hexToBytes(salt);
  cached = {
    passcode,
    salt: bytesToHex(saltBytes),
    key: pbkdf2Async(sha256, utf8ToBytes(passcode), saltBytes, { c: KEY_ROUNDS, dkLen: 32 }),
  };
  return cached;
}

export const forgetDerivedKey = () => {
  cached = undefined;
};

export async function encryptWithPasscode(text: string, passcode: string): Promise<string> {
  const { salt, key } = deriveKey(passcode);
  const nonce = randomBytes(NONCE_BYTES);
  const sealed = await seal(await key, nonce, utf8ToBytes(text));
  return [VERSION, salt, bytesToHex(nonce), bytesToHex(sealed)].join('.');
}

/** Rejects when the passcode is wrong or the text was changed. */
export async function decryptWithPasscode(encrypted: string, passcode: string): Promise<string> {
  const [version, salt, nonce, sealed] = encrypted.split('.');
  if (version !== VERSION || !salt || !nonce || !sealed) throw new Error('Unknown encrypted form');
  const key = await deriveKey(passcode, salt).key;
  return new TextDecoder().decode(await unseal(key, hexToBytes(nonce), hexToBytes(sealed)));
}

export const isEncryptedWithPasscode = (text: string) => text.startsWith(`${VERSION}.`);
