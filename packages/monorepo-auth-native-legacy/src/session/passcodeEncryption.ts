import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomValues } from 'expo-crypto';
import { seal, unseal } from './aesGcm';
import { stretchPasscode } from './stretchPasscode';

const SALT_BYTES = 16;
const NONCE_BYTES = 12;
/**
 * In how many rounds each version derives its key. Many slow down whoever guesses a passcode, but
 * also each start of the app, and a random one can't be guessed.
 */
const KEY_ROUNDS = { v1: 10_000, v2: 1 };

type Version = keyof typeof KEY_ROUNDS;

const isKnown = (version: string | undefined): version is Version =>
  version !== undefined && Object.hasOwn(KEY_ROUNDS, version);

// The platform's `getRandomBytes` falls back to `Math.random` in development builds.
const randomBytes = (length: number) => getRandomValues(new Uint8Array(length));

interface DerivedKey {
  version: Version;
  passcode: string;
  salt: string;
  key: Promise<Uint8Array>;
}

/** The last derived key, so that each write does not pay for the derivation again. */
let cached: DerivedKey | undefined;

function deriveKey(version: Version, passcode: string, salt?: string): DerivedKey {
  const isCached = cached?.passcode === passcode && cached.version === version;
  if (cached && isCached && (salt === undefined || cached.salt === salt)) return cached;
  const saltBytes = salt === undefined ? randomBytes(SALT_BYTES) : hexToBytes(salt);
  cached = {
    version,
    passcode,
    salt: bytesToHex(saltBytes),
    key: stretchPasscode(utf8ToBytes(passcode), saltBytes, KEY_ROUNDS[version]),
  };
  return cached;
}

export const forgetDerivedKey = () => {
  cached = undefined;
};

export async function encryptWithPasscode(
  text: string,
  passcode: string,
  { isRandom = false } = {},
): Promise<string> {
  const version = isRandom ? 'v2' : 'v1';
  const { salt, key } = deriveKey(version, passcode);
  const nonce = randomBytes(NONCE_BYTES);
  const sealed = await seal(await key, nonce, utf8ToBytes(text));
  return [version, salt, bytesToHex(nonce), bytesToHex(sealed)].join('.');
}

/** Rejects when the passcode is wrong or the text was changed. */
export async function decryptWithPasscode(encrypted: string, passcode: string): Promise<string> {
  const [version, salt, nonce, sealed] = encrypted.split('.');
  if (!isKnown(version) || !salt || !nonce || !sealed) throw new Error('Unknown encrypted form');
  const key = await deriveKey(version, passcode, salt).key;
  return new TextDecoder().decode(await unseal(key, hexToBytes(nonce), hexToBytes(sealed)));
}

export const isEncryptedWithPasscode = (text: string) => /^v\d\./.test(text);
